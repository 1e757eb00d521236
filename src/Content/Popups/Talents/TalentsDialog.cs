/*
 * Builds the talents page: a grid of tiles and a desk on the board, a roulette that starts hidden,
 * and a guide laid over the page. One TalentsPopup script is passed through the helpers, which
 * both fill its fields and read what earlier steps have put there. The order therefore matters:
 * the desk makes the roll button and the content makes the roulette before the page and the guide
 * use them. Most places are given twice, for a tall and for a wide screen.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>The board of talents, and beside or under it the desk from which a roll is made.</summary>
static class TalentsDialog
{
    public static SceneObject Build()
    {
        var script = new TalentsPopup
        {
            TileTemplate = new(() => TalentTile.Build(new TalentView())),
            LevelFeedback = new(new SoundFeedback("sounds/level-up")),
        };
        // Three columns of tiles on a tall screen and five on a wide one, where the grid moves
        // left to leave room for the desk.
        script.TalentsRoot = Ui.Grid(5, default, Theme.Gap - 4).Placed(
            tall: new(new(0, 176), new(328, 238), Columns: 3),
            wide: new(new(-336, 0), new(344, 388), Columns: 5));
        // Desk has to run before the page is made, because it sets script.UnlockButton, which the
        // page takes as its focus.
        script.Board = Ui.Box("Board").Stretched().Holding(script.TalentsRoot, Desk(script));
        // The roulette is a sibling of the board and not its child, so the board can be hidden or
        // shown without it.
        var content = Ui.Box().Holding(script.Board, RoulettePanel.Build().As(out script.Roulette).Inactive())
            .With(script.LevelFeedback);
        var page = Ui.Page(PopupType.TalentsPopup, "tab.talents", content, script, Theme.Purple,
            [Currency.Energy, Currency.Coins, Currency.Gems]).Focusing(script.UnlockButton);
        // Added last, since Guide reads both the roll button and the roulette's columns. The page
        // must have a child named "Page"; without it this fails on null.
        page.Find("Page")!.Holding(Guide(script));
        return page;
    }

    /// <summary>
    /// Connects the TalentScreenFeatureController with the roll button, the roulette and its reels,
    /// and lays out two kinds of spotlight: a single one, held as TouchBlocker, and a set with a
    /// spot for each reel.
    /// </summary>
    static SceneObject Guide(TalentsPopup script)
    {
        // Keeps the order of the columns, so that reels and spots can be matched by index;
        // reels.Count / 2 below then picks the middle, which is index 1 of 3.
        List<Button> reels = [.. script.Roulette.RouletteColumns.Select(column => column.SelectButton)];
        var guide = new TalentScreenFeatureController { SpinButton = script.UnlockButton, RoulettePopup = script.Roulette, RouletteButtons = reels };
        var choice = Ui.Spotlights(reels.Count).As(out guide.MultipleSpotBlocker);

        // The reels light up by themselves, and the title over them says what to do.
        foreach (var spot in choice.Children) spot.Find("Pointer")!.Active = spot.Require<ButtonLook>().Face!.Object.Active = false;

        // The ways to spin again wait for the choice, and look like it. The middle reel is the middle of the cabinet.
        choice.Children[reels.Count / 2].Holding(
            Ui.Shades().Placed(tall: new(default, RoulettePanel.TallCabinet), wide: new(default, RoulettePanel.WideCabinet)));
        return Ui.Box("Guide").Stretched().With(guide).Holding(Ui.Spotlight().As(out guide.TouchBlocker), choice);
    }

    /// <summary>The roulette's wheel on its turning rays.</summary>
    public static SceneObject Emblem(float size) => Ui.Box("Emblem").Sized(size).Holding(
        Ui.Image(Lights.Glow).Tinted(Theme.Purple.Top).Sized(size * 1.5f),
        Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.5f)).Sized(size * 1.5f).With(new RotateObj { RotationSpeed = 12 }),
        Ui.Icon("talents/wheel", size));

    /// <summary>
    /// Makes the panel with both offers, the level, the info button, the poster and the roll
    /// button. It writes the offers' buttons and the level label into the script, so it must run
    /// once for each script.
    /// </summary>
    static SceneObject Desk(TalentsPopup script)
    {
        // Read as centres and sizes, the wide places of the two offers span 560 with 24 between
        // them, exactly the width of the roll button below. On a tall screen they stand to its
        // left and right, 22 away. Change one of these numbers and the others need to follow.
        script.TalentsSpinButton = Offer("talents.supply", "talents/wheel", Theme.Blue)
            .Placed(tall: new(new(-400, -52), new(196, 180)), wide: new(new(-146, -228), new(268, 200)))
            .Calls<TalentsPopup>(popup => popup.OnOfferOfFreeSpinButtonClicked());
        script.TalentsBoosterButton = Offer("talents.booster", "talents/booster", Theme.Orange)
            .Placed(tall: new(new(400, -52), new(196, 180)), wide: new(new(146, -228), new(268, 200)))
            .Calls<TalentsPopup>(popup => popup.OnOfferOfTalentsButtonClicked());
        var level = Ui.Row(Ui.Text("talents.level"), Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).As(out script.LevelText))
            .ByShape((it, wide) => it.Pinned(Alignment.Centre, y: wide ? 90 : 100));
        var info = Ui.InfoButton(InfoType.Talents, "icons/chip").Anchored(Alignment.TopRight, -Theme.Gap, -Theme.Gap);
        var emblem = Emblem(380).Pinned(Alignment.Centre, y: 350);
        var about = Ui.Paragraph("talents.about").Sized(560, 140).Pinned(Alignment.Centre, y: -36);

        // Under an upright board there is no room for the picture and the explanation.
        var poster = Ui.Box("Poster").Stretched().Holding(emblem, about).With(new UiGroup())
            .ByShape((it, wide) => it.Require<UiGroup>().Alpha = wide ? 1 : 0);
        return Ui.Panel(new(0x54489C, 0x2F2A66)).Named("Desk")
            .Placed(tall: new(new(0, -646), new(1032, 328)), wide: new(new(920, 0), new(632, 1204)))
            .Holding(poster, level, info, script.TalentsSpinButton, script.TalentsBoosterButton, RollButton(script));
    }

    /// <summary>
    /// Leaves the button in script.UnlockButton, which both the page's focus and the guide depend
    /// on.
    /// </summary>
    static SceneObject RollButton(TalentsPopup script)
    {
        // Both amounts have the same place on the button: the Active one shows the count of free
        // rolls, the Inactive one the price in coins. The looks must hold them before they are
        // placed in the button below.
        var looks = script.TwoStateFreeUnlockButton = new()
        {
            Active = Ui.Amount("talents/wheel").Having(out script.FreeCountText).Pinned(Alignment.Centre, y: -32),
            Inactive = Ui.Amount("icons/coin").Having(out script.UpgradeCostText).Pinned(Alignment.Centre, y: -32),
        };
        return Ui.Button(Theme.Yellow, Theme.Radius,
                Ui.Text("talents.roll", 60).Across(Alignment.Top, 76, y: -14, margin: Theme.Gap), looks.Active, looks.Inactive)
            .Named("Roll").With(looks).As(out script.UnlockButton)
            .Placed(tall: new(new(0, -48), new(560, 192)), wide: new(new(0, -464), new(560, 200)))
            .Calls<TalentsPopup>(popup => popup.OnUnlockButtonClicked());
    }

    /// <summary>
    /// The term serves as caption and as object name, so the two offers can be found under
    /// different names.
    /// </summary>
    static SceneObject Offer(string term, AssetRef<Sprite> icon, Swatch swatch) => Ui.Button(swatch, Theme.Radius,
            Ui.Icon(icon, 108).Pinned(Alignment.Centre, y: 26),
            Ui.Text(term, Theme.BodyText).Across(Alignment.Bottom, 44, y: 16, margin: 12))
        .Named(term);
}
