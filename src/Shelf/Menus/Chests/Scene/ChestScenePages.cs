/*
 * Builds the canvases over the chest scene and wires them to scripts made elsewhere. Each builder
 * receives a script, fills its fields through out arguments as the widgets are created, and leaves
 * most things that appear later inactive. Buttons name the component they call by its type, so
 * that component has to sit on the object tree above them. The small helpers at the end keep
 * headings, foot buttons, cards and descriptions alike on each page.
 */
namespace Content;

/// <summary>
/// What lies over the <see cref="ChestScene"/>: the cards of an opening, a single card's reveal, and the buttons to work a chest.
/// </summary>
static class ChestScenePages
{
    const float LargeCard = 1.5f, FootY = 150, PanelWidth = 640;

    /// <summary>
    /// Returns the page only; the caller attaches the script and the flight to the object that
    /// holds it, where the skip and claim buttons find the script.
    /// </summary>
    public static SceneObject Opening(UILootBoxSystemDemo script, CardThrow flight)
    {
        // Each summary card grows from nothing to full size in 0.2 seconds once its AnimateScale
        // is started.
        script.CardTemplate = new(() => FaceUp().With(new AnimateScale { ScaleCurve = Curve.Smooth((0, 0), (0.2f, 1)) }));
        var summary = Ui.Grid(columns: 3, CardUI.Size, Theme.Gap).As(out script.AchievedCardsUI)
            .InColumns(tall: 3, wide: 7);
        // The two skip buttons and the claim button share one place at the foot, so the script
        // shows them in turn.
        var chest = Ui.Box("Chest").Stretched().As(out script.ChestUIRoot).Holding(
            Heading("scene.welcome").As(out script.TextWelcome),
            Table(flight, out script.CardUI).Pinned(Alignment.Centre, y: 300),
            Description().Inactive().As(out script.DescriptionOfAbility)
                .ByShape((it, wide) => it.Pinned(Alignment.Centre, wide ? 700 : 0, wide ? 300 : 760)),
            summary.Pinned(Alignment.Centre, y: 60),
            Ui.Text("scene.continue").Pinned(Alignment.Bottom, y: FootY + 200).As(out script.TextPressContinue),
            Skip("scene.open").As(out script.ClickButton),
            Skip("robot.skip").As(out script.JumpButton),
            Claim().As(out script.ClaimButton));
        // This page has a claim button of its own, which is not handed to the script. Only the
        // chest page's button is hidden and grown by the opening.
        var robot = Ui.Box("Robot").Stretched().Inactive().As(out script.RobotoUIRoot).Holding(
            Heading("chest.yours").As(out script.TextYouGot), Claim().Holding(Ui.Badge().As(out script.Indicator)));
        return Page().Holding(chest, robot, Reveal().Inactive().As(out script.CardsRootUI));
    }

    public static SceneObject ByHand(UIChestSettingsPanel panel)
    {
        var turn = Ui.Slider(Theme.Cyan).Wide(PanelWidth).As(out panel.RotationSlider);
        // One full turn, since the panel uses the slider's value directly as degrees.
        panel.RotationSlider.Max = 360;
        // Eleven orders and one box make twelve cells, which fill four rows of three or two rows
        // of six. The box holds the play and close buttons on top of each other, and the panel
        // shows one at a time. Glow, room and menu are not kept in fields, because the panel never
        // locks or hides them.
        var moves = Ui.Grid(columns: 3, new(320, 92), Theme.Gap / 2,
            Order("open", it => it.OnClickOpens()).As(out panel.Opens),
            Order("close", it => it.OnClickCloses()).As(out panel.Closes),
            Order("peek", it => it.OnClickQuickOpens()).As(out panel.QuickOpens),
            Order("appear", it => it.OnClickAppears()).As(out panel.Appears),
            Order("vanish", it => it.OnClickDisappears()).As(out panel.Disappears),
            Order("drop", it => it.OnClickDrops()).As(out panel.Drops),
            Order("empty", it => it.OnClickEmpties()).As(out panel.Empties),
            Order("glow", it => it.ToggleGlows()),
            Order("sparks", it => it.ToggleVFX()).As(out panel.VfxToggle),
            Order("room", it => it.OnClickChangeBG()),
            Order("menu", it => it.ShowHideMenu()),
            Ui.Box().Holding(
                Round("icons/play", it => it.OnClickOpens()).As(out panel.ButtonPlay),
                Round("icons/close", it => it.OnClickCloses()).Inactive().As(out panel.ButtonClose)));
        var menu = Ui.Column(turn, moves.InColumns(tall: 3, wide: 6))
            .Padded(Theme.Gap).Backed(Plates.Panel(Theme.Night)).Anchored(Alignment.Bottom, y: Theme.Gap);
        // The panel goes on the menu itself and not on the page, because hiding the menu moves the
        // panel's own transform.
        return Page().Holding(menu.With(panel));

        // The name serves as the end of the text's key: "open" looks up "scene.open".
        static SceneObject Order(string name, Action<UIChestSettingsPanel> press) =>
            Ui.Button($"scene.{name}", Theme.Blue, textSize: Theme.BodyText).Calls(press);

        static SceneObject Round(AssetRef<Sprite> icon, Action<UIChestSettingsPanel> press) =>
            Ui.IconButton(icon, Theme.Green, 88).Calls(press);
    }

    /// <summary>One card, with the description of its item on its other side.</summary>
    static SceneObject Reveal()
    {
        // The three scripts are made first, so that the tree below can fill their fields, and are
        // attached to the finished object at the end.
        var (reveal, flight, flip) = (new CardsRootUI { CardTemplate = new(FaceUp) }, new CardThrow(), new CardEffect());
        // One description fills both fields of the reveal, so a change through either shows in the
        // same place.
        var back = Ui.Box("Back").Inactive().As(out flip.BackRoot)
            .Holding(Description().As(out reveal.DescriptionOfAbility).As(out reveal.EquipmentDescription));
        var front = Ui.Box("Front").As(out flip.FrontRoot).Holding(
            Table(flight, out reveal.CardUI),
            Ui.IconButton("icons/info", Theme.Blue).Named("Turn").Pinned(Alignment.Centre, 320, 220)
                .Calls<CardEffect>(card => card.FlipCard()));
        // It stands beside the two sides and not inside one, so switching a side on or off leaves
        // it alone.
        var turnBack = Ui.IconButton("icons/back", Theme.Blue).Named("TurnBack").Pinned(Alignment.Centre, 400).Inactive()
            .As(out flip.FlipBackSide).Calls<CardEffect>(card => card.AnimateBackSide());
        return Ui.Box("Reveal").Stretched()
            .Holding(Heading("chest.yours"), front, back, turnBack, Ui.Box("Kept").As(out reveal.AchievedCardsUI))
            .Holding(Claim().As(out reveal.ClaimButton))
            .With(flip).With(flight).With(reveal);
    }

    static SceneObject Page() => Ui.Canvas("Page", order: 1).Widescreen();

    static SceneObject Heading(string term) => Ui.Title(term, 84).Across(Alignment.Top, 110, y: -Theme.Margin);

    /// <summary>
    /// Buttons built here cover one another, so no two of them on the same page should be active
    /// together.
    /// </summary>
    static SceneObject Foot(SceneObject button) => button.Sized(520, 140).Pinned(Alignment.Bottom, y: FootY);

    /// <summary>
    /// Both skip buttons set the same flag in the opening, which decides by itself what is cut
    /// short.
    /// </summary>
    static SceneObject Skip(string term) =>
        Foot(Ui.Button(term, Theme.Blue)).Calls<UILootBoxSystemDemo>(opening => opening.OnSkipClick());

    static SceneObject Claim() => Foot(Ui.Button("chest.claim", Theme.Green, textSize: 60)).Named("Claim")
        .Calls<UILootBoxSystemDemo>(opening => opening.CloseScreen());

    /// <summary>
    /// A card ready to be read: its back, its glow and its trail are switched off. Summary cards
    /// and large cards both start from this.
    /// </summary>
    static SceneObject FaceUp()
    {
        var card = CardUI.Build();
        card.Require<CardTurn>().Back.Object.Active = card.Require<CardTurn>().Glow.Object.Active = false;
        card.Require<CardUI>().DeactivateTrail(false);
        return card;
    }

    /// <summary>The large card, and the two ends of its flight.</summary>
    static SceneObject Table(CardThrow flight, out CardUI face)
    {
        var card = FaceUp().As(out face);
        flight.Subject = card.Transform;
        // The card comes with a CardThrow of its own. The outer flight takes over its feedback and
        // its subject, and the inner one loses its subject, so that only one of them moves the
        // card.
        flight.SpawnCardFeedback = card.Require<CardThrow>().SpawnCardFeedback;
        card.Require<CardThrow>().Subject = null;
        return CardUI.Table(card, flight).Scaled(LargeCard);
    }

    /// <summary>
    /// Makes a new view on each call, so the opening and the reveal can show different items.
    /// </summary>
    static SceneObject Description()
    {
        var view = new DescriptionOfAbilityElement();
        return Ui.Column(gap: Theme.Lift,
                Ui.Label().Filling().As(out view.NameText),
                Ui.Label(size: Theme.BodyText).Tinted(Theme.Sky).As(out view.RarityNameText),
                Gain().As(out view.EquipmentStatsView),
                Gain().As(out view.StatusEffectsView))
            .Named("Description").Wide(PanelWidth).Padded(Theme.Margin).Backed(Plates.Panel(Theme.Night)).With(view);

        static SceneObject Gain()
        {
            // The line's icon, text and count go straight into the fields of the view that sits on
            // the same object.
            var gain = new EquipmentStatsView();
            return RobotWidgets.Line(Theme.BodyText, out gain.Icon, out gain.DescriptionText, out gain.CountText).With(gain);
        }
    }
}
