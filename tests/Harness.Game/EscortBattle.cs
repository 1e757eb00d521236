using ActionKit;
using Game;

namespace Harness;

/// <summary>A real escort mission, played by a robot of the level at which the event opens.</summary>
public sealed class EscortBattle : BattleTest
{
    /// <summary>The land whose opening opens the event.</summary>
    const string Opener = "graveyard-2";

    /// <param name="mission">From 0.</param>
    public EscortBattle(int mission = 0, Func<EngineOptions, EngineOptions>? change = null) : base(enter: false)
    {
        try
        {
            if (change is not null) RestartGame(change: change);
            LandLevels.Reach(Opener);
            CurrentRun.Totals.BattleCount = LandLevels.ByLocation.Count;
            Manager<EscortModeManager>().SelectedMissionIndex = mission;
            EnterBattle(Manager<EscortModeManager>().GetMission(mission).LocationId);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public static CargoHolder Holder => Objects.First<CargoHolder>()!;
    public static CargoObject Cargo => Holder.Cargo;
    public static Health CargoHealth => Cargo.Health;

    /// <summary>The cargo stands at the end of a leg.</summary>
    public static bool IsAtStop => NextPoint is null or { IsStop: false } && Spawns.CurrentStageIndex >= 0;
    /// <summary>It is ready for the next leg, and the robot is away.</summary>
    public static bool IsWaiting => NextPoint is { IsStop: false, HasCalled: true };

    static CargoElement? NextPoint => Spawns.RemainingSpawnElements.OfType<CargoElement>().FirstOrDefault();
}
