namespace Screens;

/// <summary>
/// Counts down to the end of the robot offers' day, and starts the next one, unseen while no other robot would take its turn then. It asks
/// once a second only: in a zone with an earlier day, every question moves the offers' time on.
/// </summary>
public sealed class OfferDayTimer : Script
{
    Label label = null!;
    UiGroup view = null!;
    float accTime;
    int endedInFrame = -1;

    /// <summary>Once for each end of a day; the next day runs already.</summary>
    public Signal DayEnded { get; } = new();

    public static SceneObject Build(out OfferDayTimer timer)
    {
        timer = new();
        return Ui.Row(gap: Theme.Gap / 2, Ui.Paragraph("chain.nextRobots"), Ui.Amount("icons/clock", size: 40).Having(out timer.label))
            .Named("DayTimer").With(timer.view = new()).With(timer);
    }

    /// <summary>A timer that was never started counts as one that has run out.</summary>
    public void UpdateTimerState()
    {
        var left = RobotChains.Records.GetGlobalRemainingTime();
        if (left > TimeSpan.Zero) UpdateTimer(left);
        else OnTimerExpired();
    }

    protected override void OnActivated()
    {
        Listen(OffersManager.OnRobotTimerExpired, (RobotNameType _) => OnTimerExpired());
        Listen(OffersManager.OnRobotTimerUpdated, (RobotNameType _, TimeSpan left) => UpdateTimer(left));
    }

    protected override void OnFrame(float dt)
    {
        accTime += dt;
        if (accTime < 1) return;
        accTime -= 1;
        UpdateTimerState();
    }

    static string ToText(TimeSpan left) => left.Days > 0 ? TimeLeft.ToText(left) : left.ToHHMMSS();

    void UpdateTimer(TimeSpan left)
    {
        label.Text = ToText(left);
        view.Alpha = RobotChains.GetActiveRobots().Count > 1 ? 1 : 0;
    }

    // The offers' manager tells of one expiry once for every robot.
    void OnTimerExpired()
    {
        if (endedInFrame == Clock.Frame) return;
        endedInFrame = Clock.Frame;
        RobotChains.Records.StartGlobalTimer();
        UpdateTimer(RobotChains.Records.GetGlobalRemainingTime());
        DayEnded.Raise();
    }
}
