/*
 * Lays out the island and the escort pass as full pages. Island and Escort choose the colours,
 * art, lanes and row factory, and Page puts them together, storing the controls in the popup
 * script through out arguments. Row builds one level and ties each cell to its claim. Headings,
 * bands and cells all get their place from Lane, which keeps the columns in line.
 */
namespace Screens;

/// <summary>The island and the escort pass: levels down a rail, and a lane of rewards for each track.</summary>
static class PassDialogs
{
    const float RowHeight = 220, CellSize = 196, HeadingHeight = 96, BarHeight = 124;

    /// <summary>The share of the width that the rail has.</summary>
    const float RailShare = 0.16f;

    static readonly Swatch Lagoon = new(0x30BCF2, 0x1F4FA8), Canyon = new(0xF08A3A, 0x8C2F3C);
    /// <summary>
    /// The order counts: a lane's index picks its column, its place in Cells and its claim action.
    /// </summary>
    static readonly PassLane[] IslandLanes = [PassLane.Free, PassLane.Golden, PassLane.Epic], EscortLanes = [PassLane.Free, PassLane.Golden];

    /// <summary>
    /// The row is passed as a factory, so each call makes a new element with cells of its own.
    /// </summary>
    public static SceneObject Island() => Page(PopupType.IslandPassPopup, "pass.island", new IslandPassPopup(), Lagoon,
        Archipelago(), "icons/trophy", IslandLanes, static () => Row(new IslandPassElement(), IslandLanes,
            row => row.OnFreeRewardClaimed(), row => row.OnGoldenRewardClaimed(), row => row.OnEpicRewardClaimed()));

    public static SceneObject Escort() => Page(PopupType.EscortPassPopup, "pass.escort", new EscortPassPopup(), Canyon,
        PosterPage.Emblem("icons/shield"), "icons/flag", EscortLanes, static () => Row(new EscortPassElement(), EscortLanes,
            row => row.OnFreeRewardClaimed(), row => row.OnPassRewardClaimed()));

    static SceneObject Page(PopupType type, string term, PassPopup script, Swatch colours, SceneObject art, string measure,
        PassLane[] lanes, Func<SceneObject> row)
    {
        // Both texts fill the same button, and the one for an owned pass starts inactive so that
        // they don't overlap.
        var offer = Ui.Button(Theme.Yellow, Theme.Radius,
                Ui.Text("pass.unlock", Theme.ButtonText).Stretched(Theme.Gap).As(out script.PassOfferText),
                Ui.Text("pass.owned", Theme.ButtonText).Stretched(Theme.Gap).Inactive().As(out script.PassBoughtText))
            .Named("Unlock").Sized(PosterPage.LineWidth, 132).As(out script.PassOfferButton)
            .Calls<PassPopup>(popup => popup.OnShowPassOffer());
        var lines = Ui.Column(
            PassWidgets.Standing(measure, out script.LevelText, out script.ProgressSlider, out script.ProgressText),
            PosterPage.Sentence($"{term}.about"),
            offer);

        // The bottom inset is the height of the bar plus a gap, which keeps the list clear of the
        // tabs placed there below.
        var list = Ui.Image(Plates.Well(Theme.Radius)).Named("Lanes").Stretched(0, 0, 0, BarHeight + Theme.Gap);
        foreach (var (index, lane) in lanes.Index())
            list.Holding(Lane(index, lanes.Length).Holding(
                PassWidgets.Band(lane).Stretched(Theme.Gap / 2),
                PassWidgets.Heading(lane).Across(Alignment.Top, HeadingHeight, -Theme.Gap / 2, Theme.Gap / 2)));
        // Added after the bands and headings, and inset at the top by the heading height so that
        // rows start below the headings. Half of RailShare is 0.08, the middle of the rail.
        list.Holding(Ui.Track(row, RowHeight, RailShare / 2).Stretched(0, 0, HeadingHeight + Theme.Gap / 2, Theme.Gap / 2).As(out script.Track));

        var rewards = Ui.Box().Holding(list, BottomBar(type).Across(Alignment.Bottom, BarHeight));
        return Ui.Page(type, term, PosterPage.Build(colours, art, lines, rewards), script, Theme.Orange).Toned(colours);
    }

    static SceneObject Archipelago() => Ui.Box().Holding(
        Ui.Icon("lands/desert/island", 260).Pinned(Alignment.Centre, -150, 130),
        Ui.Icon("lands/arctic/island", 260).Pinned(Alignment.Centre, 150, 150),
        PosterPage.Emblem("lands/forest/island", 390).Pinned(Alignment.Centre, y: -60));

    /// <summary>
    /// Needs at least one claim for each lane, in the same order; with fewer, the index into claims
    /// throws.
    /// </summary>
    static SceneObject Row<T>(T view, PassLane[] lanes, params Action<T>[] claims) where T : PassElement
    {
        var row = Ui.Box("Row").Holding(
            Strip(0, RailShare).Holding(PassWidgets.LevelBadge(out view.LevelText, out view.ReachedMark)));
        // Has to exist before the loop, which writes each cell straight into its slot through an
        // out argument.
        view.Cells = new PassCell[lanes.Length];
        foreach (var (index, lane) in lanes.Index())
            row.Holding(Lane(index, lanes.Length).Holding(PassWidgets.Cell(lane, CellSize).As(out view.Cells[index]).Calls(claims[index])));
        return row.With(view);
    }

    static SceneObject Lane(int index, int count)
    {
        // The lanes share equally what the rail leaves. With three, each has 0.84 / 3 = 0.28, so
        // they run from 0.16 to 0.44, 0.72 and 1; with two, each has 0.42 and they meet at 0.58.
        float share = (1 - RailShare) / count;
        return Strip(RailShare + index * share, RailShare + (index + 1) * share);
    }

    /// <summary>As high as its parent, between two shares of its width.</summary>
    static SceneObject Strip(float from, float to)
    {
        var strip = Ui.Box("Strip").Stretched();
        strip.UiRect.SetAnchors(new(from, 0), new(to, 1));
        // Zero offsets put the edges exactly on the anchors, so neighbouring strips touch without
        // a gap.
        strip.UiRect.SetOffsets(Vector2.Zero, Vector2.Zero);
        return strip;
    }

    static SceneObject BottomBar(PopupType shown)
    {
        // One instance serves two owners: it sits on the escort tab and is also handed to
        // PassBottomBar as its EscortButton.
        var unlockable = new UnlockablePassButton();
        var island = Tab("pass.island", PopupType.IslandPassPopup, "icons/map").Calls<PassBottomBar>(bar => bar.OnIslandButtonPressed());
        // Unlike the island tab it gets no call of its own here; its button goes to the
        // unlockable, which stands between the press and the switch.
        var escort = Tab("pass.escort", PopupType.EscortPassPopup, "icons/shield").As(out unlockable.EventButton);
        escort.Find("Face")!.Holding(Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Ink.WithAlpha(0.5f)).Stretched().Inactive()
            .Holding(Ui.Icon("icons/lock", 64).Pinned(Alignment.TopRight, -Theme.Margin, -Theme.Lift)).As(out unlockable.Dimed));
        return Ui.Row(island, escort.With(unlockable)).Named("Passes").With(new PassBottomBar { EscortButton = unlockable });

        SceneObject Tab(string term, PopupType pass, string icon) =>
            Ui.Button(term, pass == shown ? Theme.Blue : Theme.Night, Ui.Icon(icon), Theme.LabelText).Named($"{pass}")
                .Sized(0, BarHeight).Flexible();
    }
}
