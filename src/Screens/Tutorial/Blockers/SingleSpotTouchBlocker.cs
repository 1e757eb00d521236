namespace Screens;

/// <summary>Leaves the player one button to press.</summary>
public sealed class SingleSpotTouchBlocker : SpotTouchBlocker
{
    public TranslatingButton InvisibleButton = null!;
    public FeedbackPlayer HideFeedback = null!;

    /// <summary>May be set by the template already.</summary>
    public Button? ActualButton;

    Vector2? desiredSize;

    protected override float Interval => 1.11f;
    protected override IReadOnlyList<TranslatingButton> InvisibleButtons => [InvisibleButton];
    protected override IReadOnlyList<Button?> ActualButtons => [ActualButton];
    protected override Vector2? DesiredSize => desiredSize;

    /// <param name="additionalAction">Runs after the real button has been pressed.</param>
    /// <param name="desiredSize">Of the spot that can be pressed; that of the real button unless told.</param>
    public void SetButton(Button actualButton, Action? additionalAction = null, Vector2? desiredSize = null)
    {
        StopFollowing();
        HideFeedback.Reset();
        InvisibleButton.Clicked.RemoveAll();
        if (additionalAction is not null) InvisibleButton.Clicked.Add(additionalAction);
        (ActualButton, this.desiredSize) = (actualButton, desiredSize);

        // A key that is drawn on the real button goes on working.
        InvisibleButton.Get<ButtonKeys>()?.Keys = actualButton.Get<ButtonKeys>()?.Keys ?? [];
    }

    /// <summary>Ends the guiding. The screen is the player's again when the mark has gone.</summary>
    public void Hide()
    {
        FinishFollowing();
        HideFeedback.Play();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        HideFeedback.Completed.Add(() => Object.Active = false);
    }
}
