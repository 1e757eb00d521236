namespace Screens;

/// <summary>Offers boosters as cards. The one that is granted flies to the robot in the middle of the window.</summary>
public sealed class BoosterChoiceView : GUIPopup, IBoosterChoice
{
    /// <summary>Seconds in which a card grows, and between one card and the next.</summary>
    const float GrowSeconds = 0.3f, SecondsApart = 0.1f;

    /// <summary>Seconds for which the cards ignore the player, whose hands are still fighting.</summary>
    const float DeafSeconds = 0.35f;

    /// <summary>How far the chosen card stands out while its advertisement is awaited, and the seconds in which it grows.</summary>
    const float PickedScale = 1.1f, PickSeconds = 0.15f;

    [Term(placeholders: 1)] public string BoostersLeftKey = "";
    public Label BoostersLeftText = null!;

    /// <summary>Holds the cards.</summary>
    public LayoutGroup BoosterCardLayout = null!;
    public UiGroup Controls = null!;

    /// <summary>Carries a <see cref="BoosterCardUIElement"/>.</summary>
    public Template BoosterCardTemplate = null!;
    public List<BoosterPalette> BoosterPalettes = [];

    /// <summary>Where the chosen card goes, and the seconds that it takes.</summary>
    public Transform ScreenCenter = null!;
    public float ScaleDuration = 0.5f;
    public AssetRef<AudioClip> GrantSound;

    readonly List<BoosterCardUIElement> cards = [];
    BoosterCardUIElement? selected;
    Sequence? appearing;

    public event Action<string>? OnBoosterSelected;

    public void Initialize(BoosterViewContext context)
    {
        BoostersLeftText.Text = Texts.Format(BoostersLeftKey, context.BoostersLeft);
        Controls.Interactable = false;
        appearing = Tweens.Sequence().Unscaled().BindTo(this).Insert(DeafSeconds, () => Controls.Interactable = true);
        foreach (var (place, booster) in context.BoostersToSelect.Index())
        {
            var card = Objects.Create<BoosterCardUIElement>(BoosterCardTemplate, BoosterCardLayout.Object);
            var palette = BoosterPalettes.Find(colours => colours.Type == booster.MetaData.Palette)
                ?? throw new ContentException($"{nameof(BoosterPalettes)}: expected one for {booster.MetaData.Palette}.");
            card.SetupCardVisual(booster, palette, context.IsAdOfferActive, digit: place + 1);
            card.OnCardSelected += SelectCard;
            card.Transform.LocalScale = Vector3.Zero;
            appearing.Insert(place * SecondsApart, card.Transform.TweenScale(1, GrowSeconds).Eased(Ease.OutBack));
            cards.Add(card);
        }
        Get<FocusScope>()?.First = cards.FirstOrDefault()?.Button;
    }

    public void AnimateSelectedCard()
    {
        if (IsHidden) return;
        appearing?.Complete();
        BoosterCardLayout.Enabled = Controls.Interactable = false;
        foreach (var card in cards) card.Object.Active = card == selected;
        if (selected is null)
        {
            Hide();
            return;
        }
        Audio.Play(GrantSound);
        Tweens.Sequence().Unscaled().BindTo(this)
            .Append(selected.Transform.TweenPosition(ScreenCenter.Position, ScaleDuration).Eased(Ease.InBack))
            .Join(selected.Transform.TweenScale(0, ScaleDuration).Eased(Ease.InQuad))
            .Call(() => Hide());
    }

    /// <summary>Not under an advertisement: the battle would go on beneath it.</summary>
    public override void CloseButton_OnClick()
    {
        if (!AdErrand.IsRunning) Hide();
    }

    void SelectCard(BoosterCardUIElement card)
    {
        if (AdErrand.IsRunning) return;
        selected?.Transform.LocalScale = Vector3.One;
        selected = card;
        card.Transform.TweenScale(PickedScale, PickSeconds).Eased(Ease.OutBack).Unscaled();
        OnBoosterSelected?.Invoke(card.Id);
    }
}

/// <summary>The colours of some of the cards.</summary>
public sealed record BoosterPalette(BoosterColorPaletteType Type, Sprite CardBackground, Sprite IconBackground);
