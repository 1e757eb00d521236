namespace Screens;

/// <summary>Offers boosters as cards. The one that is granted flies to the robot in the middle of the window.</summary>
public sealed class BoosterChoicePopup : GUIPopup, IBoosterChoice
{
    /// <summary>How far the chosen card stands out while its advertisement is awaited.</summary>
    const float PickedScale = 1.1f;

    /// <summary>In which the chosen card grows.</summary>
    const float PickSeconds = 0.15f;

    /// <summary>Seconds in which the chosen card flies to the robot.</summary>
    const float ScaleDuration = 0.5f;

    /// <summary>How much larger all of it is in a wide window, which has the room.</summary>
    const float WideScale = 1.5f;

    static readonly Template CardTemplate = new(BoosterCardUIElement.Build);

    Label boostersLeft = null!;
    LayoutGroup row = null!;
    FreshOffer fresh = null!;

    /// <summary>Where the chosen card goes.</summary>
    Transform centre = null!;

    readonly List<BoosterCardUIElement> cards = [];
    BoosterCardUIElement? selected;

    public Signal<string> OnBoosterSelected { get; } = new();

    public static SceneObject Build()
    {
        var view = new BoosterChoicePopup();
        var table = Ui.Box("Table").Pinned(Alignment.Centre).ByShape((it, wide) => it.Scaled(wide ? WideScale : 1)).Holding(
            Ui.Image(Lights.Glow).Tinted(Theme.Cyan.Bottom.WithAlpha(0.5f)).Sized(1300, 1000),
            Ui.Box("Centre").Pinned(Alignment.Centre).As(out view.centre),
            Ui.Title("boosters.title", Theme.HeadlineText).Sized(1000, 130).Pinned(Alignment.Centre, y: 510),
            Ui.Label().Tinted(Theme.Sky).Sized(1000, 60).Pinned(Alignment.Centre, y: 418).As(out view.boostersLeft),
            Ui.Row(Theme.Gap).High(BoosterCardUIElement.Height).As(out view.row),
            Ui.Button("hud.leave", Theme.Slate).Named(Ui.Close).Costing().OnEscape().Pinned(Alignment.Centre, y: -470))
            .With(new UiGroup()).As(out UiGroup controls).With(view.fresh = new FreshOffer { Controls = controls });
        return Ui.Overlay(PopupType.BoosterChoicePopup, Ui.Box().Stretched().Holding(table), view);
    }

    /// <summary>Places whoever offers the boosters of a battle.</summary>
    public static BoosterController Offer(GameplayStatesManager states)
    {
        var controller = BattleSetup.Place(new BoosterController
        {
            GameplayStatesManager = states, BoosterConfig = Assets.Load<BoostersConfig>(GameTables.Boosters),
        });
        controller.Object.With(new BoostersStateRestorer());
        return controller;
    }

    public void Initialize(BoosterViewContext context)
    {
        boostersLeft.Text = Texts.Format("boosters.left", context.BoostersLeft);
        foreach (var (place, booster) in context.BoostersToSelect.Index())
        {
            var card = Objects.Create<BoosterCardUIElement>(CardTemplate, row.Object);
            card.SetupCardVisual(booster, context.IsAdOfferActive, digit: place + 1);
            card.OnCardSelected.Add(SelectCard);
            cards.Add(card);
        }
        fresh.Deal(cards);
        if (Get<FocusScope>() is { } scope) (scope.First, scope.IsOpenChoice) = (cards.FirstOrDefault()?.Button, true);
    }

    public void AnimateSelectedCard()
    {
        if (IsHidden) return;
        fresh.Close();
        row.Enabled = false;
        foreach (var card in cards) card.Object.Active = card == selected;
        if (selected is null)
        {
            Hide();
            return;
        }
        Audio.Play("sounds/skill-ready");
        Tweens.Sequence().Unscaled().BindTo(this)
            .Append(selected.Transform.TweenPosition(centre.Position, ScaleDuration).Eased(Ease.InBack))
            .Join(selected.Transform.TweenScale(0, ScaleDuration).Eased(Ease.InQuad))
            .Call(() => Hide());
    }

    /// <summary>Not under an advertisement: the battle would go on beneath it.</summary>
    public override void CloseButton_OnClick()
    {
        if (!AdErrand.IsRunning) Hide();
    }

    /// <summary>The battle's goal would stand right behind the title.</summary>
    protected override void OnActivated()
    {
        base.OnActivated();
        HudManager.Instance?.SetElementsVisible(false);
    }

    protected override void OnDeactivated() => HudManager.Instance?.SetElementsVisible(true);

    void SelectCard(BoosterCardUIElement card)
    {
        if (AdErrand.IsRunning) return;
        selected?.Transform.LocalScale = Vector3.One;
        selected = card;
        card.Transform.TweenScale(PickedScale, PickSeconds).Eased(Ease.OutBack).Unscaled();
        OnBoosterSelected.Raise(card.Id);
    }
}
