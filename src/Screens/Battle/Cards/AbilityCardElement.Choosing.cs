namespace Screens;

// How a card answers: when it is taken, by the player or the automatic pick, and when another one is.
public sealed partial class AbilityCardElement
{
    /// <summary>How far the chosen card gives.</summary>
    const float PressedScale = 0.95f;

    /// <summary>Down, and again up.</summary>
    const float PressSeconds = 0.1f;

    /// <summary>How small a card that was passed over gets.</summary>
    const float PassedScale = 0.9f;

    /// <summary>In which such a card fades.</summary>
    const float PassSeconds = 0.25f;

    UiGroup group = null!;
    FeedbackPlayer chosen = null!, sparkle = null!;
    Tween? motion, remoteSelect;

    /// <summary>With the card's id.</summary>
    public Signal<string> OnAbilitySelected { get; } = new();

    public void SelectAbilityAnimated()
    {
        StopRemoteSelect();
        PlaySelectAnimations();
        SelectAbility();
    }

    /// <summary>Is pressed, sparkles for those real seconds, then selects itself.</summary>
    public void SelectAbilityRemote(float duration)
    {
        StopRemoteSelect();
        sparkle.Play();
        PlaySelectAnimations();
        remoteSelect = Tweens.After(duration, SelectAbility).Unscaled().BindTo(this);
    }

    public void StopRemoteSelect()
    {
        if (remoteSelect is not null) chosen.Reset();
        remoteSelect?.Kill();
        remoteSelect = null;
        sparkle.Reset();
    }

    /// <summary>Another card was chosen.</summary>
    public void Deactivate()
    {
        StopRemoteSelect();
        Move().Append(Transform.TweenScale(PassedScale * Size, PassSeconds)).Join(group.TweenAlpha(0, PassSeconds));
    }

    protected override void OnCreated() => Button.Clicked.AddFixed(SelectAbilityAnimated);

    protected override void OnDeactivated()
    {
        motion?.Kill();
        StopRemoteSelect();
        chosen.Reset();
    }

    void SelectAbility()
    {
        if (showsUpgrade && Indicator.IsRunning) Indicator.ShowUpgraded();
        StopRemoteSelect();
        fusion.Play();
        OnAbilitySelected.Raise(Id);
    }

    void PlaySelectAnimations()
    {
        chosen.Play();
        Move().Append(Transform.TweenScale(PressedScale * Size, PressSeconds))
            .Append(Transform.TweenScale(Size, PressSeconds).Eased(Ease.OutBack));
    }

    Sequence Move()
    {
        motion?.Kill();
        var sequence = Tweens.Sequence().Unscaled().BindTo(this);
        motion = sequence;
        return sequence;
    }

    /// <summary>A golden rim that stays, and a flash of the whole card that fades.</summary>
    static SceneObject Halo(string name, Colour flashColour, out FeedbackPlayer player, params Feedback[] more)
    {
        var rim = Ui.Image(Plates.Outline(Theme.Radius + Theme.Lift)).Tinted(Theme.Gold).Stretched(-Theme.Lift)
            .Holding(Ui.Image(Plates.Outline(Theme.Radius + Theme.Border)).Tinted(Theme.Gold).Stretched(Theme.Border - 1))
            .With(new UiGroup { Alpha = 0 }).As(out UiGroup lasting);
        var flash = Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(flashColour.WithAlpha(0.6f)).Stretched()
            .With(new UiGroup { Alpha = 0 }).As(out UiGroup fading);
        player = new([
            new AlphaFeedback { Target = lasting, From = 0, To = 1, Seconds = 0.1f },
            new AlphaFeedback { Target = fading, From = 1, To = 0, Seconds = 0.35f },
            .. more])
        { Unscaled = true };
        return Ui.Box(name).Stretched().Holding(flash, rim).With(player);
    }
}
