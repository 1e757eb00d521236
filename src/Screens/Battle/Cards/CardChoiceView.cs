/*
 * Shows an offer of cards, takes one choice from it and reports the card's id. SetCards deals an
 * offer at once and RollCards does so after clearing the table for a moment; a tap or the
 * countdown then ends in SelectAbility, which closes the table and raises OnCardSelected after a
 * delay. A press on reroll is only passed on through RerollPressed, and new cards come when the
 * owner calls back. The deferred deal and the deferred report share the field pending, and
 * ClearTable cancels whichever is waiting, so neither outlives its offer.
 */
using ActionKit;

namespace Screens;

/// <summary>The level-up choice as the player sees it: the offer, the cards held and the reroll. It moves in real time.</summary>
public sealed partial class CardChoiceView : Script
{
    /// <summary>Seconds in which a chosen card answers before it is reported: after a tap, and while the automatic pick is on.</summary>
    const float DelayedTime = 0.55f, AutoSelectDelayedTime = 0.4f;

    /// <summary>For which an evolution's new picture is looked at.</summary>
    const float RestSeconds = 0.2f;

    /// <summary>Its canvas lies above the battle's displays and below its popups.</summary>
    const int CanvasOrder = GuiLayers.PopupOrder - 20;

    const float CardGap = 40;

    /// <summary>The scales of an evolution's card and of those beside it.</summary>
    const float GreatSize = 1.05f, LesserSize = 0.9f;

    /// <summary>A wide window has the room to show the held cards larger.</summary>
    const float WideHeldScale = 1.35f;

    static readonly Template CardTemplate = new(AbilityCardElement.Build);
    static readonly Key[] PauseKeys = ButtonKeys.Pause().Keys;

    public RerollButtonUIElement RerollButton = null!;
    public SceneObject NoAdsOfferButton = null!;
    public Label ShowCountText = null!;

    /// <summary>One of them stands over the table: the latter while an evolution lies on it, which also sounds different.</summary>
    public SceneObject UsualHeadline = null!, EvolutionHeadline = null!;

    FreshOffer fresh = null!;
    SceneObject table = null!;
    AppliedCardsContainer supplies = null!, weapons = null!;

    /// <summary>
    /// Grows to the largest offer so far and never shrinks. An element's index is its place on the
    /// table, and those beyond the current offer are merely inactive.
    /// </summary>
    readonly List<AbilityCardElement> elements = [];
    /// <summary>
    /// Set on activation, so the view must be active before SetRerollButton is called with active
    /// true, which reads it through OffersNoAds.
    /// </summary>
    AdModelController ads = null!;
    /// <summary>
    /// Null until the first SetCards; the countdown and the delay of a chosen card read it.
    /// </summary>
    CardSelectContext? context;
    Tween? pending;
    int levelsPerClick = 1;
    /// <summary>
    /// True from the first deal after activation until deactivation, so that a reroll does not
    /// sound like another level-up.
    /// </summary>
    bool isOpen;

    /// <summary>With the card's id.</summary>
    public Signal<string> OnCardSelected { get; } = new();

    public Signal RerollPressed { get; } = new();

    /// <summary>A card of this offer is taken, though perhaps not yet reported.</summary>
    public bool HasChosen { get; private set; }

    /// <summary>The cards on screen, in the order of the offer.</summary>
    public IReadOnlyList<AbilityCardElement> Elements => elements.FindAll(element => element.Object.Active);

    bool OffersNoAds => ads.HasAds() && !PlayerProgress.IsTutorial;

    /// <summary>Stands hidden on a canvas of its own.</summary>
    public static CardChoiceView Add()
    {
        var view = new CardChoiceView();
        var table = Ui.Box("Table").Stretched().With(new UiGroup()).As(out UiGroup controls).Holding(
            At(view.Heading(), tall: new(0, 770), wide: new(0, 630)),
            Ui.Grid(columns: 1, AbilityCardElement.Lying, CardGap).Named("Offer").As(out view.table).Placed(
                new(new(0, 80), AbilityCardElement.Lying, Columns: 1), new(new(0, 80), AbilityCardElement.Upright, Columns: 3)),
            At(Ui.Row(Theme.Margin,
                    AppliedCardsContainer.Build(CardType.Weapon).As(out view.weapons),
                    AppliedCardsContainer.Build(CardType.Supply).As(out view.supplies)).Named("Held"),
                tall: new(0, -500), wide: new(0, -422))
                .ByShape((it, wide) => it.Scaled(wide ? WideHeldScale : 1)),
            At(RerollButtonUIElement.Build().As(out view.RerollButton), tall: new(0, -700), wide: new(0, -632)),
            At(Ui.IconButton("icons/no-ads", Theme.Slate, captionTerm: "ui.result.noAds").Named("NoAds").As(out view.NoAdsOfferButton)
                .Calls<CardChoiceView>(it => it.OnOfferAdsButtonPressed()), tall: new(-350, -700), wide: new(-350, -622)),
            At(UIConditionalTimer.Build().As(out view.timer), tall: new(0, -852), wide: new(810, -632)));

        // Added after the tree is complete, because the group it needs is handed out only by the
        // expression above.
        table.With(view.fresh = new FreshOffer { Controls = controls });
        var overlay = Ui.Overlay(table).Inactive().With(new ExistingPopup()).With(view);
        overlay.Require<FocusScope>().IsOpenChoice = true;
        Ui.Canvas("CardChoice", CanvasOrder, navigable: false).Widescreen().Holding(overlay);
        return view;
    }

    /// <summary>
    /// Takes effect with the next SetCards; cards already on the table keep what they were given.
    /// </summary>
    public void SetLevelsPerClick(int levels) => levelsPerClick = levels;

    /// <summary>
    /// A single choice needs no counter, so it is hidden for a max of 1 or less; the second of
    /// three reads "2/3".
    /// </summary>
    public void SetViewsLeft(int current, int max)
    {
        ShowCountText.Text = max > 1 ? $"{current}/{max}" : "";
        ShowCountText.Object.Active = max > 1;
    }

    public void SetCards(CardSelectContext offer)
    {
        // Clearing comes first: it cancels what the last offer left waiting, resets HasChosen and
        // hides all elements, so that a smaller offer leaves no old card behind.
        ClearTable();
        context = offer;
        supplies.SetCards(offer.Held(CardType.Supply), offer.MaxAppliedAbilities, showLevels: true, offer.AllCards, LifeToken);
        weapons.SetCards(offer.Held(CardType.Weapon), offer.MaxAppliedAbilities, showLevels: true, offer.AllCards, LifeToken);

        // One evolution changes the whole table: with one among three cards the sizes are 1.05,
        // 0.9 and 0.9, while without any they are all 1.
        bool hasEvolution = offer.CardsToSelect.Any(card => card.IsEvolution);
        Announce(hasEvolution);
        foreach (var (place, card) in offer.CardsToSelect.Index())
        {
            var element = ElementAt(place);
            element.Object.Active = true;
            element.Size = !hasEvolution ? 1 : card.IsEvolution ? GreatSize : LesserSize;
            element.SetCard(card, offer, levelsPerClick, LifeToken);
        }
        // Must follow the loop, since Elements lists active cards only. The loop activates places
        // 0 up to the last without a gap, so an index into that list is also valid for elements.
        fresh.Deal(Elements, place => elements[place].Size);
        timer.Show();
        RestartAutoSelect();
    }

    /// <summary>The table is empty for a frame, then the new cards come.</summary>
    public void RollCards(CardSelectContext offer)
    {
        ClearTable();
        // The smallest positive delay puts the deal off to a later update of the tweens. Another
        // ClearTable before then cancels it.
        pending = Tweens.After(float.Epsilon, () => SetCards(offer)).Unscaled().BindTo(this);
    }

    public void SetRerollButton(bool active, bool isAd, int price)
    {
        // The no-ads button accompanies the reroll button and goes when that goes. With active
        // false the ads are not asked at all.
        NoAdsOfferButton.Active = active && OffersNoAds;
        if (!active)
        {
            RerollButton.Hide();
            return;
        }
        RerollButton.SetupPrice(isAd, price);
        RerollButton.Show();
    }

    public void OnOfferAdsButtonPressed() => BattleNotices.Open(this, PopupType.NoAdsOfferPopup);

    protected override void OnCreated()
    {
        RerollButton.OnRerollPressed.Add(() => RerollPressed.Raise());
        timer.OnToggle.Add(OnAutoSelectToggled);
    }

    protected override void OnActivated()
    {
        ads = AdErrand.Ads;
        Listen(ads.OnNoAdsStateChanged, OnNoAdsStateChanged);
    }

    // A pause asked for while the page leaves, when its button is still out of reach, follows it.
    protected override void OnFrame(float dt)
    {
        // Needs a card already taken and no popup open; before the choice this method does
        // nothing.
        if (HasChosen && Array.Exists(PauseKeys, Input.WasPressed) && GUIPopupManager.InstanceIfExist is not { HasAnyPopup: true })
            GameManager.Instance?.RequestPause();
    }

    protected override void OnDeactivated()
    {
        isOpen = false;
        // Also cancels a report still waiting: a card taken just before the view is deactivated is
        // then not raised through OnCardSelected.
        ClearTable();
        HudManager.Instance?.SetElementsVisible(true);
    }

    void Announce(bool hasEvolution)
    {
        UsualHeadline.Active = !hasEvolution;
        EvolutionHeadline.Active = hasEvolution;
        // An evolution sounds at every deal that holds one, rerolls included; the level-up sound
        // comes only with the first deal since the view opened.
        if (hasEvolution || !isOpen) Audio.Play(hasEvolution ? "sounds/evolution" : "sounds/level-up");
        isOpen = true;
    }

    void OnNoAdsStateChanged()
    {
        // The state of the ads can change at any moment, so the reroll button is asked whether the
        // offer still stands, rather than showing the no-ads button regardless.
        NoAdsOfferButton.Active = RerollButton.Button.TakesTouches && OffersNoAds;
        RerollButton.Refresh();
    }

    /// <summary>
    /// Reuses the element of this place or appends a new one. Places must be asked for in rising
    /// order from 0, as SetCards does, or a new element would land at another index than its place.
    /// </summary>
    AbilityCardElement ElementAt(int place)
    {
        if (place < elements.Count) return elements[place];
        var element = Objects.Create<AbilityCardElement>(CardTemplate, table);
        // Added once, at creation; adding it at each deal would make a reused element call
        // SelectAbility several times.
        element.OnAbilitySelected.Add(SelectAbility);
        element.SetDigit(place + 1);
        elements.Add(element);
        if (place == 0) InParents<FocusScope>()?.First = element.Button;
        return element;
    }

    void ClearTable()
    {
        fresh.Clear();
        pending?.Kill();
        Stop(autoSelect);
        HasChosen = false;
        foreach (var element in elements) element.Object.Active = false;
    }

    void SelectAbility(string id)
    {
        // The first card wins: a second tap, or the automatic pick after a tap, changes nothing
        // until the table is cleared.
        if (HasChosen) return;
        fresh.Close();
        Stop(autoSelect);
        HasChosen = true;
        foreach (var element in Elements.Where(element => element.Id != id)) element.Deactivate();
        // Neither a reroll nor the switch for the automatic pick may be used between the choice
        // and its report.
        SetRerollButton(active: false, isAd: false, price: 0);
        timer.Hide();

        float delay = isAutomatic ? AutoSelectDelayedTime : DelayedTime;
        // An evolution overrides both usual delays, so that its fusion can play to the end and be
        // seen for 0.2 seconds more. Otherwise it is 0.4 seconds while the automatic pick is on,
        // even if the player tapped, and 0.55 when it is off.
        if (context!.CardsToSelect.Any(card => card.Id == id && card.IsEvolution)) delay = Fusion.Seconds + RestSeconds;
        // Unscaled, so the report comes even while the battle's time stands still.
        pending = Tweens.After(delay, () => OnCardSelected.Raise(id)).Unscaled().BindTo(this);
    }

    /// <summary>
    /// An instance method, unlike the builders below, because it writes the headlines and the
    /// counter into this view's fields.
    /// </summary>
    SceneObject Heading() => Ui.Box("Heading").Sized(Theme.PhoneWidth, 0).Holding(
        Headline("cards.levelUp", Theme.Orange.Top.WithAlpha(0.55f), fromScale: 1.8f).As(out UsualHeadline),
        Headline("cards.evolution.headline", Theme.Purple.Top, fromScale: 4).As(out EvolutionHeadline),
        Ui.Row(Ui.Text("cards.choose"), Ui.Label().Tinted(Theme.Sky).Named("Counter").As(out ShowCountText))
            .Pinned(Alignment.Centre, y: -112));

    static SceneObject Headline(string term, Colour glow, float fromScale) => Ui.Box(term).Sized(Theme.PhoneWidth, 0).Holding(
        Ui.Image(Lights.Glow).Tinted(glow).Sized(1060, 400),
        Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.4f)).Sized(720),
        Ui.Title(term, Theme.HeadlineText + 12).Sized(Theme.PhoneWidth - 2 * Theme.Margin, 150)
            .With(new Arrival { FromScale = fromScale, Seconds = 0.35f }));

    /// <summary>
    /// Both offsets count from the centre, X then Y; the shape of the window decides which of them
    /// holds.
    /// </summary>
    static SceneObject At(SceneObject part, Vector2 tall, Vector2 wide) =>
        part.ByShape(it => it.Pinned(Alignment.Centre, tall.X, tall.Y), it => it.Pinned(Alignment.Centre, wide.X, wide.Y));
}
