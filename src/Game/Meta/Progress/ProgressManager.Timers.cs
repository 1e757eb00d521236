using System.Collections;

namespace Game;

// What the passing of time brings: energy, the next robot offers, the key of the day, the end of a discount.
public sealed partial class ProgressManager
{
    /// <summary>In real time: the player may rest in a stopped battle, and wants to see then what has come back.</summary>
    static readonly Wait tick = Wait.RealSeconds(1);

    /// <summary>Raised for each robot's offer when their common timer has run out.</summary>
    public static Signal<RobotNameType> OnRobotTimerExpired { get; } = new();

    /// <summary>Raised every second for each robot's offer, with the time that is left.</summary>
    public static Signal<RobotNameType, TimeSpan> OnRobotTimerUpdated { get; } = new();

    static EnergyModelController Energy => Till.Energy;

    public void InitializeEnergyTimer()
    {
        if (Energy.LastUpdateTime == DateTime.MinValue) Energy.LastUpdateTime = Clock.Utc;
        CheckAndUpdateEnergy();
    }

    /// <summary>The restore clock stands while the energy is full, so that time counts as soon as some is spent.</summary>
    public void CheckAndUpdateEnergy()
    {
        if (Energy.LastUpdateTime == DateTime.MinValue) return;
        var now = Clock.Utc;
        int steps = (int)((now - Energy.LastUpdateTime).TotalMinutes / EnergyData.EnergyRestoreTimeMinutes);
        int amount = Math.Min(steps, Energy.GetRemainingToAddEnergy());
        if (amount <= 0) return;

        // First, so that those who hear of the energy count down from the new time.
        Energy.LastUpdateTime = now;
        Energy.AddEnergy(amount);
    }

    public void UpdateRobotTimers()
    {
        var offers = OffersManager.RobotChains;
        if (!offers.IsGlobalTimerInitialized()) offers.StartGlobalTimer();

        // Listeners may add offers.
        var records = offers.GetRobotOffers();
        var remaining = offers.GetGlobalRemainingTime();
        for (int i = 0, count = records.Count; i < count; i++)
        {
            if (remaining > TimeSpan.Zero) OnRobotTimerUpdated.Raise(records[i].RobotType, remaining);
            else OnRobotTimerExpired.Raise(records[i].RobotType);
        }
        if (remaining <= TimeSpan.Zero) offers.StartGlobalTimer();
    }

    public void CheckAndResetDiscountCounter()
    {
        var data = Ads.GetAdData();
        if (data.NoAdsPopupCloseCount > 0 && data.DiscountExpiryTime != DateTime.MinValue && !Ads.IsDiscountActive())
            Ads.ResetDiscountCounter();
    }

    IEnumerator TimerUpdateRoutine()
    {
        while (true)
        {
            // A listener's fault must not end the routine, or no energy would come for the rest of the session.
            Guard.Run(static progress => progress.UpdateRobotTimers(), this, context: this);
            Guard.Run(static progress => progress.CheckAndUpdateEnergy(), this, context: this);
            Guard.Run(static progress => progress.CheckAndGiveDailySilverChestKeyForUnlimitedNoAds(), this, context: this);
            CheckAndResetDiscountCounter();
            yield return tick;
        }
    }
}
