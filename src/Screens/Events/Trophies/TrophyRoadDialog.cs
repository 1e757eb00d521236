/*
 * Assembles the trophy road page in two variants: Build for the whole road and ForNewPlayer for
 * the tutorial. Both hand Page a popup script that already has its RowTemplate, and Page stores
 * the list, hint, cover, summary and wallet in that script's fields while building them. Layouts
 * come in pairs, tall shape first and wide second: the summary is a strip above the list or a
 * column to its left.
 */
namespace Screens;

/// <summary>The trophy road: a great cup with the player's standing, and beside or under it the list of steps.</summary>
static class TrophyRoadDialog
{
    const float SummaryWidth = 820, SummaryHeight = 300, ReturnSize = 116;

    static readonly Swatch Velvet = new(0x8A50E6, 0x3A2A8C);

    public static SceneObject Build()
    {
        // The template holds a function, so a row built from it gets a script of its own.
        var script = new TrophyPopup { RowTemplate = new(() => TrophyRoadRow.Build(new PathToFrameUIElement())) };
        var up = Return("Up", Alignment.TopLeft, -Theme.Gap).Calls<TrophyPopup>(popup => popup.ScrollRight()).As(out script.ButtonRight);
        var down = Return("Down", Alignment.BottomLeft, Theme.Gap).Calls<TrophyPopup>(popup => popup.ScrollLeft()).As(out script.ButtonLeft);
        // Both buttons are made with the same upward icon; half a turn makes this one point down.
        down.Find("Icon")!.Transform.Rotate(new(0, 0, 180));
        return Page(PopupType.SquadPopup, script, [Currency.Energy, Currency.Coins, Currency.Gems], up, down);
    }

    /// <summary>
    /// LeadsDown tells the rows that the step before lies above them, so their rails fill from the
    /// top. No return buttons are passed.
    /// </summary>
    public static SceneObject ForNewPlayer() => Page(PopupType.None,
        new TutorialTrophyPopup { RowTemplate = new(() => TrophyRoadRow.Build(new TutorialTrophyUIElement { LeadsDown = true })) },
        [Currency.Coins, Currency.Gems]);

    static SceneObject Page(PopupType type, TrophyRoadPopup script, Currency[] counters, params SceneObject[] overList)
    {
        // Starts hidden, and its group lets touches through to what lies beneath.
        var hint = Ui.Panel(Theme.Red).Sized(860, 120).Pinned(Alignment.Centre).Inactive().As(out UiRect bubble)
            .With(new UiGroup { TakesTouches = false })
            .Holding(Ui.Label().Stretched(Theme.Gap, Theme.Gap, 0, Theme.Lift).As(out script.InfoMessageToUnlock));
        script.InfoMessage = bubble;
        // The return buttons, the touch cover and the hint are added after the list, in that
        // order, to lie over it. The margins leave free what Summary takes: 300 plus a gap at the
        // top, or 820 plus a margin at the left.
        var road = Ui.Image(Plates.Well(Theme.Radius)).Named("Road")
            .Holding(Ui.List(gap: 0).Stretched(Theme.Border).As(out script.ScrollRect))
            .Holding(overList)
            .Holding(Ui.TouchCover().As(out script.BlockRoot), hint)
            .ByShape(tall => tall.Stretched(0, 0, SummaryHeight + Theme.Gap, 0), wide => wide.Stretched(SummaryWidth + Theme.Margin, 0, 0, 0));
        var content = Ui.Box().Holding(Summary().As(out script.Summary), road);
        return Ui.Page(type, "trophyRoad.title", content, script, Theme.Purple, counters).Toned(Velvet).Having(out script.Wallet);
    }

    static SceneObject Return(string name, Alignment corner, float y) =>
        Ui.IconButton("icons/up", Theme.Blue, ReturnSize).Named(name).Anchored(corner, Theme.Gap, y).Inactive();

    static SceneObject Summary()
    {
        var view = new TrophyRoadSummary();
        // In the tall shape the cup shrinks to 480 * 0.42 = 201.6, which fits the strip of 300.
        var cup = Ui.Box("Cup").Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.7f)).Sized(800),
                Ui.Image(Lights.Glow).Tinted(Theme.Gold).Sized(640),
                Ui.Icon("icons/trophy", 480).With(new Beckon { FirstBeat = 0.04f, SecondBeat = 0.02f }))
            .Placed(new(new(-350, 0), new(480), Scale: 0.42f), new(new(0, 220), new(480), Scale: 1));
        // The paragraph at the bottom exists in both shapes, but its alpha is 0 in the tall one.
        return Ui.Panel(Velvet).Named("Summary").With(view)
            .Holding(
                cup,
                Ui.Label(size: 130).Tinted(Theme.Gold).As(out view.TrophiesText)
                    .Placed(new(new(150, 76), new(640, 130)), new(new(0, -130), new(740, 170))),
                Ui.Label(size: 60).As(out view.LevelText).Placed(new(new(150, -20), new(640, 70)), new(new(0, -260), new(740, 80))),
                Ui.Image(Plates.Well()).Placed(new(new(150, -94), new(660, 68)), new(new(0, -390), new(740, 110)))
                    .Holding(Ui.Label(size: 42).Tinted(Theme.Sky).Stretched(Theme.Gap, Theme.Gap, 0, 0).As(out view.NewsText)),
                Ui.Paragraph("trophyRoad.about", 40).Tinted(Colour.White).Across(Alignment.Bottom, 110, Theme.Gap, Theme.Margin)
                    .With(new UiGroup()).ByShape((it, wide) => it.Require<UiGroup>().Alpha = wide ? 1 : 0))
            .ByShape(tall => tall.Across(Alignment.Top, SummaryHeight), wide =>
            {
                // Anchored to the left edge over the full height; the offsets then give the column
                // its width of 820.
                wide.UiRect.SetAnchors(Vector2.Zero, Vector2.UnitY);
                wide.UiRect.SetOffsets(Vector2.Zero, new(SummaryWidth, 0));
            });
    }
}
