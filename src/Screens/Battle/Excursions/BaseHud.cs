/*
 * Assembles the siege's displays and hands their parts to the scripts that run them. A single
 * ShieldStatus links the pieces: it starts with the base and a sound, gets its bar and number from
 * Shield, and its alert from the banner canvas. The crystal label made in the top row goes to a
 * CrystalManager in the same way.
 */
using static Screens.BattleStage;

namespace Screens;

/// <summary>What a siege shows besides the usual: the shield, the time to hold out, and the crystals to spend.</summary>
static class BaseHud
{
    public static void Add(ExcursionStage stage, SphereBase sphere)
    {
        var shield = new ShieldStatus { Base = sphere, AlarmSound = "sounds/telegraph" };
        // The excursion must already have its spawn context, since the clock is built from it.
        // This call also creates the crystal label used below.
        ExcursionHud.Add(stage, Shield(shield), Ui.Row(
                LevelTimerController.BuildClock(stage.Excursion.SpawnContext!),
                TopBar.Pill(Theme.Gap, Theme.Margin, Ui.Icon("icons/crystal", 56), Ui.Label("0").As(out Label crystals)))
            .Named("Siege").Anchored(Alignment.TopLeft, x: Theme.Margin, y: -Theme.Margin));
        Place(new CrystalManager { CoinsCounter = crystals });
        stage.Hud.Elements.Add(Ui.Canvas("Banners", BattleHud.BannerOrder, navigable: false).Widescreen().Holding(
            GUILevelGoal.Build("hud.base.goal", "hud.base.goal"), AlertView.Build().As(out shield.Alert)));
        // Unlike the banners, this canvas is not added to the HUD's elements; the excursion gets
        // hold of the splash through DefeatSplash.
        Ui.Canvas("Defeat", BattleHud.SplashOrder, navigable: false).Widescreen().Holding(
            Banners.Defeat("hud.base.fallen").As(out stage.Excursion.DefeatSplash));
    }

    static SceneObject Shield(ShieldStatus status)
    {
        const float Height = 56;
        return Ui.Gauge(Theme.Cyan, Height, trails: true).Named("Shield").As(out status.Bar)
            .ByShape(
                tall => tall.Wide(720).Pinned(Alignment.Top, y: -ExcursionHud.SecondLine),
                wide => wide.Wide(620).Pinned(Alignment.Top, y: -TopBar.OnlyLine + 20))
            .Holding(
                Ui.Label(size: Theme.BodyText).Stretched(Height, Height, 0, 4).As(out status.Number),
                Ui.Icon("icons/shield", 88).Pinned(Alignment.Left, x: 8))
            .With(status);
    }
}
