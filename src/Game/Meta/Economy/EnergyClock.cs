using System.Collections;

namespace Game;

/// <summary>Brings energy back with time, also for the hours in which the game did not run.</summary>
public sealed class EnergyClock : Script, IPostInitializable
{
    /// <summary>In real time: the player may rest in a stopped battle, and wants to see then what has come back.</summary>
    static readonly Wait tick = Wait.RealSeconds(1);

    static EnergyModelController Energy => Till.Energy;

    public Task PostInitializeAsync()
    {
        if (Energy.LastUpdateTime == DateTime.MinValue) Energy.LastUpdateTime = Clock.Utc;
        Run(Restore());
        return Task.CompletedTask;
    }

    static IEnumerator Restore()
    {
        while (true)
        {
            AddWhatIsDue();
            yield return tick;
        }
    }

    // The clock stands while the energy is full, so that time counts as soon as some is spent.
    static void AddWhatIsDue()
    {
        var now = Clock.Utc;
        int steps = (int)((now - Energy.LastUpdateTime).TotalMinutes / EnergyData.EnergyRestoreTimeMinutes);
        int amount = Math.Min(steps, Energy.GetRemainingToAddEnergy());
        if (amount <= 0) return;

        // First, so that those who hear of the energy count down from the new time.
        Energy.LastUpdateTime = now;
        Energy.AddEnergy(amount);
    }
}
