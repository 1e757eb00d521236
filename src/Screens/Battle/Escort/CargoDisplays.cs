
/*
 * Builds two displays and connects their scripts to the pieces they drive. Gauge returns the
 * health bar for its caller to place, while AddRing puts the ring over the next stop on a canvas
 * of its own and adds that to the stage's HUD. In both, the script objects are created first,
 * because the building chain writes the finished parts into their fields before it attaches them.
 */
namespace Screens;

/// <summary>What the HUD shows of the cargo: its health, and over its next stop how long that lasts.</summary>
static class CargoDisplays
{
    /// <summary>Where the battles of lands show the wave.</summary>
    public static SceneObject Gauge(CargoHolder holder)
    {
        const float Height = 60, IconSize = 104;
        var cargo = new CargoBar
        {
            CargoHolder = holder, LostColour = Theme.Ink.WithAlpha(0.6f), StarTemplate = new(() => Ui.Icon("icons/star", 50)),
        };
        // Needed before the chain below, which stores the cargo icon in it. Both liquids share one
        // shape, so exchanging them changes only the colour.
        var alarm = new CargoAlarm { CargoHolder = holder, Well = Liquid(Theme.Cyan), Hurt = Liquid(Theme.Red) };
        return Ui.Gauge(Theme.Cyan, Height, trails: true).Named("CargoBar").As(out cargo.Bar)
            .ByShape(
                tall => tall.Wide(560).Pinned(Alignment.Top, x: IconSize / 4, y: -TopBar.SecondLine),
                wide => wide.Wide(620).Anchored(Alignment.TopLeft, x: TopBar.BesideLevel + 0.6f * IconSize, y: Height / 2 - TopBar.OnlyLine))
            .Holding(Ui.Icon("icons/cargo", IconSize).Pinned(Alignment.Left, x: -IconSize / 6).As(out alarm.Icon)).With(cargo).With(alarm);

        static Sprite Liquid(Swatch swatch) => Plates.Liquid(swatch, Height / 2 - Theme.Border);
    }

    public static void AddRing(BattleStage stage)
    {
        const float Size = 104, Rim = 12;
        // With these sizes the bright progress is inset by 6 and the dark face by 12, which leaves
        // a bright ring 6 wide inside a paler band of 6.
        var ring = new CargoRefillIndicator
        {
            NonLastBackgroundColour = Theme.Ink.WithAlpha(0.6f), LastBackgroundColour = Theme.Orange.Bottom.WithAlpha(0.75f),
        };
        // One image serves as both background and root. The face with the cargo icon comes after
        // the flag and covers it, so the flag shows only while that face is inactive.
        var clock = Ui.Image(Plates.Rounded(Size / 2)).Named("StopRing").Sized(Size).As(out ring.Background).As(out ring.RootRectTransform)
            .ByShape((it, wide) => it.Scaled(wide ? 1.5f : 1))
            .Holding(
                Ui.Image(Plates.Rounded(Size / 2)).Tinted(Theme.Gold.WithAlpha(0.35f)).Stretched().As(out ring.BackgroundProgress),
                Ui.Image(Plates.Rounded(Size / 2 - Rim / 2)).Tinted(Theme.Gold).Stretched(Rim / 2).As(out ring.ProgressImage),
                Ui.Image(Plates.Face(Theme.Night, Size / 2 - Rim, glossy: false)).Stretched(Rim),
                Ui.Icon("icons/flag", 58),
                Ui.Image(Plates.Face(Theme.Night, Size / 2 - Rim, glossy: false)).Stretched(Rim).As(out ring.CenterIcon)
                    .Holding(Ui.Icon("icons/cargo", 66)))
            .With(ring);
        // Both progress images need the round method, so that a fill between 0 and 1 sweeps around
        // the dial.
        ring.ProgressImage.FillMethod = ring.BackgroundProgress.FillMethod = FillMethod.Round;
        // One order below the HUD's displays, so the ring passes beneath them where they overlap.
        stage.Hud.Elements.Add(Ui.Canvas("OverCargo", BattleHud.DisplayOrder - 1, navigable: false).Holding(
            clock.With(new CargoRefillIndicatorHandler { SpawnContext = stage.Spawns, Indicator = ring, YOffset = 5.4f, Margin = new(100, 325) })));
    }
}
