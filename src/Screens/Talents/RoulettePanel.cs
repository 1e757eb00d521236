/*
 * Builds the scene of the talent roulette and ties it to the scripts that run it. Build makes the
 * popup script and its column scripts first, because Reel and Rerolls then write the buttons,
 * strips and marks they create into those scripts' fields. Presses go back to the scripts through
 * Calls. No rolling is done here: the code only lays out parts, for a tall and for a wide window.
 */
namespace Screens;

/// <summary>The talent roulette: a cabinet of three reels, and under it the ways to spin again.</summary>
static class RoulettePanel
{
    /// <summary>
    /// Visible outside because the guide of the talents page leaves a hole of just this size in its
    /// shades. Cabinet and hole stay matched as long as both read these.
    /// </summary>
    public static readonly Vector2 TallCabinet = new(1032, 1040), WideCabinet = new(1620, 860);

    const int Reels = 3, Lamps = 9;
    const float TileHeight = 380, ButtonWidth = 324, ButtonHeight = 124;

    public static SceneObject Build()
    {
        var script = new TalentsRoulettePopup
        {
            RouletteColumns = [.. Enumerable.Range(0, Reels).Select(_ => new TalentsRouletteColumn())],
            SpinFeedback = new(new SoundFeedback("sounds/whoosh")),
        };
        // Reel runs once for each column script, with its index. Three reels of 320 take 960 of
        // the tall cabinet's 1032, and three of 500 take 1500 of the wide one's 1620; the gaps
        // must fit in the rest.
        var reels = Ui.Grid(Reels, default, Theme.Gap / 2, script.RouletteColumns.Select(Reel))
            .Placed(tall: new(default, new(320, 880), Columns: Reels), wide: new(default, new(500, 700), Columns: Reels));
        var cabinet = Ui.Panel(Theme.Purple).Named("Cabinet")
            .Placed(tall: new(new(0, 60), TallCabinet), wide: new(new(0, 56), WideCabinet))
            .Holding(reels, LampRow(Alignment.Top, -44), LampRow(Alignment.Bottom, 44));
        var title = Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).As(out script.TitleText)
            .Placed(tall: new(new(0, 680), new(1000, 100)), wide: new(new(0, 556), new(1600, 100)));
        var again = Ui.Column(gap: Theme.Gap / 2, Ui.Text("talents.reroll", Theme.BodyText).Tinted(Theme.Sky), Rerolls(script))
            .ByShape((it, wide) => it.Pinned(Alignment.Centre, y: wide ? -496 : -610));
        var light = Ui.Image(Lights.Glow).Tinted(Theme.Purple.Bottom).Stretched();
        return Ui.Box("Roulette").Stretched().Holding(light, cabinet, title, again).With(script.SpinFeedback).With(script);
    }

    static SceneObject Reel(TalentsRouletteColumn column, int index)
    {
        // The step from one tile to the next: the height of a tile and one gap. It has to follow
        // TileHeight, which the template below uses too.
        column.Pitch = TileHeight + Theme.Gap;
        column.TickFeedback = new(new SoundFeedback("sounds/tick"));
        // A template and not a tile: each run makes a tile with a view of its own, so no two tiles
        // share their state.
        column.TileTemplate = new(() => TalentTile.Build(new RouletteTalentView())
            .Across(Alignment.Centre, TileHeight, margin: Theme.Gap - 4));
        // Taller than a tile by one gap, so it frames the centred tile with half a gap above and
        // below. It begins hidden.
        column.SelectableMark = Ui.Image(Plates.Outline(Theme.Radius)).Tinted(Theme.Gold)
            .Across(Alignment.Centre, TileHeight + Theme.Gap, margin: Theme.Lift).Inactive();
        // The shades come after the strip, to lie over its tiles, and the mask cuts off what runs
        // out of the window.
        var window = Ui.Box("Window").Stretched(0, 0, Theme.Border, Theme.Border).With(new Mask())
            .Holding(Ui.Box("Strip").Stretched().As(out column.Strip), Shade(Alignment.Top), Shade(Alignment.Bottom));
        return Ui.Pressable(Ui.Image(Plates.Well()).Stretched(), window, column.SelectableMark).Named($"Reel{index + 1}")
            .As(out column.SelectButton).With(column.TickFeedback).With(column)
            .Calls<TalentsRouletteColumn>(it => it.InvokeOnTalentSelected());
    }

    /// <summary>Darkens the tiles that are not the result.</summary>
    static SceneObject Shade(Alignment end)
    {
        // A reel is 880 high in a tall window and 700 in a wide one. The centred tile of 380
        // leaves 250 or 160 at either end, so the shades stop a little short of it. Change these
        // along with the reel sizes in Build.
        const float WideHeight = 142, TallHeight = 232;
        Colour deep = Theme.Ink, thin = Theme.Ink.WithAlpha(0.55f);
        // The two colours swap places with the end, so the solid one is at the outer edge and the
        // thin one beside the result.
        var shade = Ui.Image(Plates.Wash(end == Alignment.Top ? new(deep, thin) : new(thin, deep))).Named("Shade");
        return shade.ByShape((it, wide) => it.Across(end, wide ? WideHeight : TallHeight, margin: Theme.Lift));
    }

    static SceneObject LampRow(Alignment edge, float y) =>
        Ui.Row(gap: 64, Enumerable.Range(0, Lamps).Select(_ => Ui.Icon("icons/star", 44))).Pinned(edge, y: y);

    /// <summary>
    /// Besides returning the row, it fills the script's four button fields and its Rerolls group,
    /// so it must run before the script needs them.
    /// </summary>
    static SceneObject Rerolls(TalentsRoulettePopup script) => Ui.Row(
            Ui.PriceButton(ButtonWidth, ButtonHeight).Named("RerollForGems").As(out script.UpdateButton)
                .Calls<TalentsRoulettePopup>(it => it.OnUpdateButtonClicked()),
            Ui.PriceButton(ButtonWidth, ButtonHeight).Named("RerollForAd").As(out script.AdUpdateButton)
                .Calls<TalentsRoulettePopup>(it => it.OnAdUpdateButtonClicked()),
            Ui.PriceButton(ButtonWidth, ButtonHeight).Named("RerollFree").As(out script.NoAdUpdateButton)
                .Calls<TalentsRoulettePopup>(it => it.OnNoAdUpdateButtonClicked()),
            Ui.IconButton("icons/no-ads", Theme.Slate, ButtonHeight).Named("NoAds").As(out script.NoAdOfferButton)
                .Calls<TalentsRoulettePopup>(it => it.OnOfferAdsButtonPressed()))
        .With(script.Rerolls = new UiGroup());
}
