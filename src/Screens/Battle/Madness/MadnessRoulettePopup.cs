namespace Screens;

/// <summary>Spins a strip of modifiers before a wave of madness. It cannot be closed until it has said which one comes.</summary>
public sealed class MadnessRoulettePopup : GUIPopup, IMadnessRoulette
{
    /// <summary>Real seconds before the spin, of the spin, and in which the description grows.</summary>
    const float SpinDelay = 0.13f, RowSpinDuration = 2, DescriptionSeconds = 0.3f;

    public MadnessRouletteRow RouletteRoot = null!;
    /// <summary>Inactive at first, as is the close button.</summary>
    public Label DescriptionText = null!;
    /// <summary>Holds the modifiers of earlier waves; the panel round it is hidden while there are none.</summary>
    public SceneObject ExistingModifiersRoot = null!, ExistingModifiersPanel = null!;
    public Template ViewItemTemplate = null!;
    public FeedbackPlayer? SpinFeedbacks, ResultFeedbacks;

    public event Action<IMadnessRoulette, MadnessModifier>? OnModifierSelected;

    public void Initialize(IReadOnlyList<MadnessModifier> available, IReadOnlyList<MadnessModifier> applied)
    {
        RouletteRoot.FillModifiers(available, LifeToken);
        ExistingModifiersPanel.Active = applied.Count > 0;
        foreach (var modifier in applied)
            Objects.Create<MadnessViewItem>(ViewItemTemplate, ExistingModifiersRoot).Initialize(modifier, LifeToken);

        RouletteRoot.ResetGroupPosition();
        Tweens.Sequence().Wait(SpinDelay).Call(Spin).Wait(RowSpinDuration).Call(RouletteRoot.InvokeOnSpinFinish).Unscaled().BindTo(this);
    }

    public override void CloseButton_OnClick()
    {
        RouletteRoot.KillAnimations();
        Hide(isNeedUnscaledDeltaTime: true);
    }

    protected override void OnCreated() => RouletteRoot.OnModifierSelected += OnModifierThrowback;
    protected override void OnDestroyed() => RouletteRoot.OnModifierSelected -= OnModifierThrowback;

    void Spin()
    {
        SpinFeedbacks?.Play();
        RouletteRoot.Spin(RowSpinDuration);
    }

    void OnModifierThrowback(MadnessModifier modifier)
    {
        CloseButton?.Object.Active = true;
        DescriptionText.Text = Texts.Translate(ServiceLocator.GetManager<MadnessManager>().GetModifierData(modifier).DescriptionKey);
        DescriptionText.Object.Active = true;
        DescriptionText.Transform.LocalScale = Vector3.Zero;
        DescriptionText.Transform.TweenScale(1, DescriptionSeconds).Eased(Ease.OutBack).Unscaled();
        ResultFeedbacks?.Play();
        OnModifierSelected?.Invoke(this, modifier);
    }
}
