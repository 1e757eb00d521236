/*
 * Lays out the siege's own displays beside those that ExcursionHud adds. The excursion's
 * SpawnContext must be set beforehand, since the clock is built from it, and DefeatSplash is
 * filled in here for Excursion.Lose to show.
 */
using Content;
using ActionKit;
using static Screens.BattleSetup;

namespace Screens;

/// <summary>What a siege shows besides the usual: the shield, the time to hold out, and the crystals to spend.</summary>
static class BaseHud
{
    public static void Add(ExcursionSetup setup, SphereBase sphere)
    {
        var banner = AlertView.Build(below: ShieldStatus.Height + Theme.Gap).As(out AlertView alert);
        ExcursionHud.Add(setup, ShieldStatus.Build(sphere, alert), Ui.Row(
                LevelTimerController.BuildClock(setup.Excursion.SpawnContext!),
                TopBar.Pill(Theme.Gap, Theme.Margin, Ui.Icon("icons/crystal", 56), Ui.Label("0").As(out Label crystals)))
            .Named("Siege").Anchored(Alignment.TopLeft, x: Theme.Margin, y: -Theme.Margin));
        Place(new CrystalManager { CoinsCounter = crystals });
        setup.Hud.Elements.Add(Ui.Canvas("Banners", BattleHud.BannerOrder, navigable: false).Widescreen().Holding(
            GUILevelGoal.Build("hud.base.goal", "hud.base.goal"), banner));
        // Kept out of Hud.Elements, whose visibility Excursion.Show turns off just before it
        // activates the splash.
        Ui.Canvas("Defeat", BattleHud.SplashOrder, navigable: false).Widescreen().Holding(
            LostBanner.Build("hud.base.fallen").As(out setup.Excursion.DefeatSplash));
    }
}
