/*
 * Assembles the level-up choice of a battle and wires it together. Add loads the card, land and
 * reroll tables, places the controller with a view made by View, and then attaches the evolution
 * moment to that controller. View builds the whole table in one expression from the private
 * builders below, and the widgets they create are written into the fields of the view or of a
 * component through out arguments while the tree grows. A part that is left out of the tree
 * therefore leaves its field unset.
 */
namespace Screens;

/// <summary>The level-up choice of a battle scene.</summary>
public static class CardChoice
{
    /// <summary>Its canvas lies above the battle's displays and below its popups.</summary>
    const int Order = GuiLayers.PopupOrder - 20;

    const float CardGap = 40, ButtonWidth = 500;

    public static CardsChoiceController Add(GameplayStatesManager states)
    {
        // View() runs inside this initializer, so the canvas and its widgets exist before the
        // controller is placed.
        var choice = BattleStage.Place(new CardsChoiceController
        {
            GameplayStatesManager = states,
            View = View(),
            CardConfig = Assets.Load<CardAbilityConfig>(GameTables.Cards),
            LandsConfig = Assets.Load<LandsConfig>(GameTables.Lands),
            RerollCost = Assets.Load<CardsRerollCost>(GameTables.RerollCost),
        });
        EvolutionMoment.Add(choice);
        return choice;
    }

    /// <summary>Stands hidden on a canvas of its own.</summary>
    public static CardChoiceView View()
    {
        // The view is created before its widgets because the tree below writes into its fields; it
        // joins the tree itself only with the overlay.
        var view = new CardChoiceView
        {
            AbilityCardElementTemplate = new(OfferedCard.Build),
            DelayedTime = 0.55f,
            AutoSelectDelayedTime = 0.4f,
            AutoSelectDuration = 0.5f,
            DealSound = "sounds/whoosh",
            OpeningSound = "sounds/level-up",
            EvolutionSound = "sounds/evolution",
        };
        // Each part has one place for a tall window and one for a wide one. In the wide layout the
        // reroll button and the automatic pick share a line at x -420 and 420; both are 500 wide,
        // which leaves 340 between them.
        var table = Ui.Box("Table").Stretched().With(new UiGroup()).As(out view.Controls).Holding(
            Heading(view).At(tall: new(0, 770), wide: new(0, 630)),
            Ui.Grid(columns: 1, OfferedCard.Lying, CardGap).Named("Offer").As(out view.SpawnRoot)
                .Placed(new(new(0, 80), OfferedCard.Lying, Columns: 1), new(new(0, 40), OfferedCard.Upright, Columns: 3)),
            Ui.Row(Theme.Margin,
                HeldCards.Row(CardType.Weapon).As(out view.WeaponAbilities),
                HeldCards.Row(CardType.Supply).As(out view.SupplyAbilities)).Named("Held").At(tall: new(0, -500), wide: new(0, -476)),
            Reroll().As(out view.RerollButton).At(tall: new(0, -700), wide: new(-420, -644)),
            Ui.IconButton("icons/no-ads", Theme.Purple).Named("NoAds").As(out view.NoAdsOfferButton)
                .Calls<CardChoiceView>(choice => choice.OnOfferAdsButtonPressed()).At(tall: new(-350, -700), wide: new(-770, -644)),
            AutomaticPick().As(out view.TimerView).At(tall: new(0, -852), wide: new(420, -644)));

        // The overlay starts inactive and carries the view, so showing the choice means activating
        // this object, not the canvas around it.
        var overlay = Ui.Overlay(table).Inactive().With(new ExistingPopup()).With(view);
        overlay.Require<FocusScope>().IsOpenChoice = true;
        Ui.Canvas(nameof(CardChoice), Order, navigable: false).Widescreen().Holding(overlay);
        return view;
    }

    /// <summary>
    /// Places a part by its offset from the centre, X then Y, and picks the offset anew by the
    /// shape of the window.
    /// </summary>
    static SceneObject At(this SceneObject part, Vector2 tall, Vector2 wide) =>
        part.ByShape(it => it.Pinned(Alignment.Centre, tall.X, tall.Y), it => it.Pinned(Alignment.Centre, wide.X, wide.Y));

    /// <summary>
    /// The box has no height, so its position is the line round which both headlines are centred;
    /// the prompt with the counter hangs 112 below it.
    /// </summary>
    static SceneObject Heading(CardChoiceView view) => Ui.Box("Heading").Sized(Theme.PhoneWidth, 0).Holding(
        Headline("cards.levelUp", Theme.Orange.Top.WithAlpha(0.55f), fromScale: 1.8f).As(out view.UsualHeadline),
        Headline("cards.evolution.headline", Theme.Purple.Top, fromScale: 4).As(out view.EvolutionHeadline),
        Ui.Row(Ui.Text("cards.choose"), Ui.Label().Tinted(Theme.Sky).Named("Counter").As(out view.ShowCountText))
            .Pinned(Alignment.Centre, y: -112));

    /// <summary>
    /// Glow and rays come before the title, so they are drawn behind it. A larger fromScale makes
    /// the title shrink further as it lands, within the same 0.35 seconds: from 4 times its size
    /// for an evolution, from 1.8 for a usual level.
    /// </summary>
    static SceneObject Headline(string term, Colour glow, float fromScale) => Ui.Box(term).Sized(Theme.PhoneWidth, 0).Holding(
        Ui.Image(Lights.Glow).Tinted(glow).Sized(1060, 400),
        Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.4f)).Sized(720),
        Ui.Title(term, Theme.HeadlineText + 12).Sized(Theme.PhoneWidth - 2 * Theme.Margin, 150)
            .With(new Arrival { FromScale = fromScale, Seconds = 0.35f }));

    static SceneObject Reroll()
    {
        var reroll = new RerollButtonUIElement
        {
            PaidBackground = Plates.Face(Theme.Blue, Theme.Radius),
            UnpaidBackground = Plates.Face(Theme.Green, Theme.Radius),
        };
        // The button holds both prices at once, a video mark and an amount of gems; the two lists
        // below tell the component which objects belong to which way of paying.
        var price = Ui.Row(gap: 0,
            Ui.Row(Ui.Icon("icons/video", 76).As(out reroll.VideoMark)).As(out var video),
            Ui.Amount("icons/gem", size: Theme.ButtonText).Having(out reroll.PriceText).As(out var gems));
        // The gem balance hangs over the right edge of the button and is listed with the gem
        // price, so it belongs to that way of paying alone.
        var balance = Ui.Counter("icons/gem").As(out reroll.Balance).Wide(216).Pinned(Alignment.Right, x: 156);
        (reroll.AdActiveObjects, reroll.GemsActiveObjects) = ([video], [gems, balance]);
        return Ui.Button("cards.reroll", Theme.Blue, price).Wide(ButtonWidth).Holding(balance)
            .As(out reroll.Button).Having(out reroll.Background, "Face").With(reroll);
    }

    static SceneObject AutomaticPick()
    {
        const float BoxSize = 60;
        var timer = new UIConditionalTimer { TimerKey = "cards.auto.in" };
        // The tick and the caption are kept by name because they are the two faces of the switch
        // below: the tick for on, the caption for off.
        var line = Ui.Row(gap: 16,
            Ui.Image(Plates.Well(16)).Sized(BoxSize).Holding(Ui.Icon("icons/check", BoxSize).As(out var tick)),
            Ui.Text("cards.auto", Theme.BodyText).As(out var caption),
            Ui.Label(size: Theme.BodyText).Tinted(Theme.Gold).As(out timer.TimerText));
        return Ui.Card(Theme.Night, line).Named("cards.auto").Sized(ButtonWidth, 104)
            .With(new TwoStateActiveElement { Active = tick, Inactive = caption }).As(out timer.ToggleButton).With(timer)
            .Calls<UIConditionalTimer>(toggle => toggle.OnToggleButton());
    }
}
