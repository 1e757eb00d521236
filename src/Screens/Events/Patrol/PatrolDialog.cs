/*
 * Assembles the patrol's page: the radar screen, the sentences and yields, and the hold with its
 * timer and buttons. Build creates the popup script first, because the layout calls fill its
 * fields through out parameters as they make the parts. The finished content and the script then
 * go together into Ui.Page, where the buttons call back into the script. Nothing here reads the
 * state of the patrol; bar, labels and grid start without values.
 */
namespace Screens;

/// <summary>The patrol: a robot on a radar screen, and the hold that fills with its finds.</summary>
static class PatrolDialog
{
    /// <summary>
    /// The hold is inset by these heights, so a change to either moves its edges too.
    /// </summary>
    const float TileSize = 300, TimerHeight = 96, ButtonsHeight = 148;

    static readonly Swatch Radar = new(0x22A8A0, 0x143E5C);

    public static SceneObject Build()
    {
        // The template wraps the Find factory below, so a tile is built only when the template is
        // used, not here.
        var script = new AutoModePopup { RewardTemplate = new(Find) };
        var lines = Ui.Column(
            PosterPage.Sentence("patrol.about", 160),
            Yield("icons/coins", out script.CountRewardOfGold),
            Yield("icons/card", out script.CountRewardOfCards));
        var timer = Ui.Bar(Theme.Cyan, value: 0, TimerHeight).Across(Alignment.Top, TimerHeight).As(out script.TimerBar)
            .Holding(Ui.Label().Stretched(Theme.Gap, Theme.Gap, 0, 0).As(out script.TimerText));
        // Leaves 96 units above for the timer and 148 below for the buttons, plus a gap each. At a
        // scale of 0.78 three tiles of 300 come to 702 units, gaps aside.
        var hold = Ui.Image(Plates.Well(Theme.Radius)).Stretched(0, 0, TimerHeight + Theme.Gap, ButtonsHeight + Theme.Gap).Holding(
            Ui.Grid(4, default, Theme.Gap).As(out script.GridRoot)
                .Placed(new(default, new(TileSize), Columns: 3, Scale: 0.78f), new(default, new(TileSize), Columns: 4, Scale: 1.2f)),
            EmptyHold().As(out script.EmptyNote));
        // The widths of 580 and 420 add up to 1000 before the gap, so widening one button means
        // narrowing the other to keep the row's length.
        var buttons = Ui.Row(
            Ui.Button("patrol.quick", Theme.Blue, Ui.Amount("icons/energy", $"{AutoModePopup.QuickPatrolEnergy}"), Theme.LabelText)
                .Sized(580, ButtonsHeight).Calls<AutoModePopup>(popup => popup.CollectRewardFor2Hours()).As(out script.EnergyRootButton),
            Ui.Button(PriceButton.TakeTerm, Theme.Green).Sized(420, ButtonsHeight).Sounding("sounds/reward")
                .Calls<AutoModePopup>(popup => popup.CollectReward()).As(out script.CollectButton));
        var content = PosterPage.Build(Radar, Screen(), lines, Ui.Box().Holding(timer, hold, buttons.Across(Alignment.Bottom, ButtonsHeight)));
        return Ui.Page(PopupType.AutoModePopup, "lobby.patrol", content, script, Theme.Cyan, [Currency.Energy, Currency.Coins])
            .Toned(Radar).Focusing(script.CollectButton.Require<Button>());
    }

    /// <summary>The shadows of what the patrol will bring.</summary>
    static SceneObject EmptyHold()
    {
        return Ui.Column(gap: Theme.Margin,
                Ui.Row(Shadow("icons/coins"), Shadow("icons/card"), Shadow("robots/rocky")),
                Ui.Paragraph("patrol.empty", Theme.ButtonText).Tinted(Colour.White).Wide(900));

        static SceneObject Shadow(string picture) => Ui.Image(Plates.Well()).Sized(TileSize * 0.9f)
            .Holding(Ui.Icon(picture, TileSize * 0.65f).Tinted(Theme.Sky.WithAlpha(0.45f)));
    }

    static SceneObject Screen()
    {
        // The other measures follow from this one: the rings are 515 and 381 units across. The
        // blips have fixed offsets, though, and must be moved by hand if the size changes.
        const float Size = 560;
        return Ui.Image(Plates.Well(Size / 2)).Sized(Size).Holding(
            Ring(Size * 0.92f), Ring(Size * 0.68f), Ui.Image(Lights.Glow).Tinted(Theme.Good).Sized(Size),
            Blip("icons/coin", -190, 140), Blip("icons/card", 200, 110), Blip("icons/coin", 150, -190),
            PosterPage.Emblem("robots/rocky", 340));

        static SceneObject Ring(float size) => Ui.Image(Plates.Outline(size / 2)).Tinted(Theme.Good.WithAlpha(0.5f)).Sized(size);
        static SceneObject Blip(string icon, float x, float y) => Ui.Icon(icon, 84).Pinned(Alignment.Centre, x, y).With(new Beckon());
    }

    static SceneObject Yield(string icon, out Label text) => Ui.Image(Plates.Well()).Sized(600, 104).Holding(
        Ui.Icon(icon, 116).Pinned(Alignment.Left, Theme.Margin),
        Ui.Label(size: Theme.LabelText + 4).Stretched(100, Theme.Gap, 0, 0).As(out text));

    /// <summary>
    /// The tile is given to the AutoModeRewardUIElement on the same object, so that the element can
    /// reach it without a search.
    /// </summary>
    static SceneObject Find() => Ui.PrizeTile(TileSize).As(out PrizeTile tile).With(new AutoModeRewardUIElement { Tile = tile });
}
