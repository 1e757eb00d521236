namespace Screens;

/// <summary>Leaves the player one button to press.</summary>
public sealed class SingleSpotTouchBlocker : SpotTouchBlocker
{
    const float HideSeconds = 0.2f;

    internal TranslatingButton InvisibleButton = null!;

    FeedbackPlayer hiding = null!;
    Vector2? desiredSize;

    internal Button? ActualButton { get; private set; }

    protected override float Interval => 1.11f;
    protected override IReadOnlyList<TranslatingButton> InvisibleButtons => [InvisibleButton];
    protected override IReadOnlyList<Button?> ActualButtons => [ActualButton];
    protected override Vector2? DesiredSize => desiredSize;

    /// <param name="target">None where code will point it at a button.</param>
    public static SceneObject Build(SceneObject spot, Button? target = null)
    {
        var blocker = new SingleSpotTouchBlocker { ActualButton = target };
        var root = Guiding.Blocking(spot.As(out blocker.InvisibleButton).With(new ButtonKeys())).With(new UiGroup()).As(out UiGroup group);
        var fading = new AlphaFeedback { Target = group, From = 1, To = 0, Seconds = HideSeconds };
        blocker.hiding = root.Add(new FeedbackPlayer(fading) { Unscaled = true });
        return root.With(blocker);
    }

    /// <inheritdoc cref="TapHint.Explain"/>
    public void Explain(string? term) => InvisibleButton.Get<TapHint>()?.Explain(term);

    /// <param name="additionalAction">Runs after the real button has been pressed.</param>
    /// <param name="desiredSize">Of the spot that can be pressed; that of the real button unless told.</param>
    public void SetButton(Button actualButton, Action? additionalAction = null, Vector2? desiredSize = null)
    {
        StopFollowing();
        hiding.Reset();
        InvisibleButton.Clicked.RemoveAll();
        if (additionalAction is not null) InvisibleButton.Clicked.Add(additionalAction);
        (ActualButton, this.desiredSize) = (actualButton, desiredSize);
        InvisibleButton.TakeKeysOf(actualButton);
    }

    /// <summary>Ends the guiding. The screen is the player's again when the mark has gone.</summary>
    public void Hide()
    {
        FinishFollowing();
        hiding.Play();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        hiding.Completed.Add(() => Object.Active = false);
    }
}
