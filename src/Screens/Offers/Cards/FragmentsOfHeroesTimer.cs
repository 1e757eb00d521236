/*
 * Measures what is left of a 24-hour period since a stored UTC time, shows it in a shop heading,
 * and calls back once nothing is left. Build creates the countdown that Initialize then starts, so
 * it has to come first.
 */
namespace Screens;

/// <summary>Counts down the 24 hours after which other robots' card packs are on offer.</summary>
public sealed class FragmentsOfHeroesTimer : Script
{
    static readonly TimeSpan Period = TimeSpan.FromHours(24);

    Countdown countdown = null!;

    Action? onTimerExpired;

    static FragmentsOfHeroesModelController RobotPacks => OffersManager.RobotPacks;

    public static SceneObject Build()
    {
        var timer = new FragmentsOfHeroesTimer();
        return ShopSection.Heading("fragments.renewal", Ui.Countdown(Theme.LabelText).Having(out timer.countdown)).With(timer);
    }

    public static bool ShouldUpdateOffers() => GetRemainingTime() == TimeSpan.Zero;

    public static void SaveLastUpdateTime() => RobotPacks.LastUpdateTime = Clock.Utc;

    /// <param name="onTimerExpired">Is called from here already when no time is left.</param>
    public void Initialize(Action onTimerExpired)
    {
        this.onTimerExpired = onTimerExpired;
        TellIfExpired();
        countdown.Follow(GetRemainingTime);
    }

    protected override void OnActivated() => Listen(countdown.Ended, TellIfExpired);

    static TimeSpan GetRemainingTime()
    {
        // An update 20 hours ago leaves 4 hours. One 30 hours ago gives minus 6, which the next
        // line raises to zero, so that ShouldUpdateOffers can test for exactly zero.
        var left = RobotPacks.LastUpdateTime - Clock.Utc + Period;
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    void TellIfExpired()
    {
        if (ShouldUpdateOffers()) onTimerExpired?.Invoke();
    }
}
