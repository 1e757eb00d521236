namespace Screens;

/// <summary>Spins a strip of modifiers before a wave of madness. It cannot be closed until it has said which one comes.</summary>
public sealed class MadnessRoulettePopup : GUIPopup, IMadnessRoulette
{
    /// <summary>In real seconds.</summary>
    const float SpinDelay = 0.13f, RowSpinDuration = 2;

    /// <summary>In which the description grows.</summary>
    const float DescriptionSeconds = 0.3f;

    const float WindowHeight = 400, Width = 1000;

    /// <summary>Room is kept for what comes with the result, so that the frame does not jump.</summary>
    const float DescriptionHeight = 130, ButtonHeight = 140;

    /// <summary>Enough to hide the banner of the wave, which stands right behind the title.</summary>
    const float Dimming = 0.92f;

    public MadnessRouletteRow RouletteRoot = null!;

    /// <summary>Inactive at first, as is the close button.</summary>
    public Label DescriptionText = null!;

    /// <summary>The modifiers of earlier waves; the panel round them is hidden while there are none.</summary>
    MadnessSigns earlier = null!;

    SceneObject earlierPanel = null!;

    TranslatedText earlierTitle = null!;

    public Signal<IMadnessRoulette, MadnessModifier> OnModifierSelected { get; } = new();

    public static SceneObject Build()
    {
        var popup = new MadnessRoulettePopup();
        var go = Ui.Button("madness.go", Theme.Yellow).Named("BringItOn").Wide(560).OnSpace().As(out popup.CloseButton).Inactive();
        var content = Ui.Column(
            popup.Wheel(),
            Ui.Box().High(DescriptionHeight).Filling()
                .Holding(Ui.Paragraph(size: Theme.LabelText).Tinted(Colour.White).Stretched().As(out popup.DescriptionText).Inactive()),
            Ui.Column(gap: Theme.Lift,
                    Ui.Text("madness.active", Theme.SmallText).Tinted(Theme.Gold).As(out popup.earlierTitle),
                    MadnessSigns.Build().As(out popup.earlier))
                .As(out popup.earlierPanel),
            Ui.Box().High(ButtonHeight).Filling().Holding(go));
        return Ui.Popup(PopupType.MadnessRoulettePopup, "madness.roulette", content, popup, Theme.Purple, closable: false, Width)
            .Dimming(Dimming).Focusing(go.Require<Button>());
    }

    public MadnessModifier Initialize(IReadOnlyList<MadnessModifier> available, IReadOnlyList<MadnessModifier> applied)
    {
        RouletteRoot.FillModifiers(available, LifeToken);
        earlierPanel.Active = applied.Count > 0;
        var location = ServiceLocator.GetManager<LocationManager>().GetLocation(CurrentRun.Record.LocationId, isMadness: true);
        earlierTitle.Term = location?.WaveMode == MadnessWaveMode.Iterative ? "madness.over" : "madness.active";
        earlier.Show(applied, LifeToken);

        RouletteRoot.ResetGroupPosition();
        Tweens.Sequence().Wait(SpinDelay).Call(Spin).Wait(RowSpinDuration).Call(RouletteRoot.InvokeOnSpinFinish).Unscaled().BindTo(this);
        return RouletteRoot.Result.Type;
    }

    public override void CloseButton_OnClick()
    {
        RouletteRoot.KillAnimations();
        Hide(isNeedUnscaledDeltaTime: true);
    }

    protected override void OnCreated() => RouletteRoot.OnModifierSelected.Add(OnModifierThrowback);
    protected override void OnDestroyed() => RouletteRoot.OnModifierSelected.Remove(OnModifierThrowback);

    void Spin()
    {
        Audio.Play("sounds/roulette-spin");
        RouletteRoot.Spin(RowSpinDuration);
    }

    void OnModifierThrowback(MadnessModifier modifier)
    {
        CloseButton?.Object.Active = true;
        DescriptionText.Text = Texts.Translate(ServiceLocator.GetManager<MadnessManager>().GetModifierData(modifier).DescriptionKey);
        DescriptionText.Object.Active = true;
        DescriptionText.Transform.LocalScale = Vector3.Zero;
        DescriptionText.Transform.TweenScale(1, DescriptionSeconds).Eased(Ease.OutBack).Unscaled();
        Audio.Play("sounds/roulette-result");
        OnModifierSelected.Raise(this, modifier);
    }

    SceneObject Wheel()
    {
        // The strip's origin is where the left edge of its result comes to rest, less the overshoot.
        var origin = Ui.Box("Origin").Sized(0).Pinned(Alignment.Centre, -MadnessViewItem.Width * (0.5f + MadnessRouletteRow.Overshoot))
            .Holding(MadnessRouletteRow.Build().As(out RouletteRoot));
        return Ui.Box("Wheel").High(WindowHeight).Filling().Backed(Plates.Well()).Holding(
            Ui.Box("Window").Stretched(Theme.Border).With(new Mask()).Holding(origin),
            Pointer().Pinned(Alignment.Top), Pointer().Pinned(Alignment.Bottom));
    }

    static SceneObject Pointer() => Ui.Image(Plates.Tile(Theme.Yellow, radius: 10)).Sized(52).Turned(0, 0, 45);
}
