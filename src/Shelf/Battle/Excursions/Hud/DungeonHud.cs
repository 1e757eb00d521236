/*
 * Builds the dungeon's displays and wires the boss's to the entry point: the bar is handed over as
 * BossBar, and the curtain joins the spawn feedback.
 */
using Content;
using ActionKit;

namespace Screens;

/// <summary>What a dungeon shows besides the usual: its goal, the rooms that are done, and the boss.</summary>
static class DungeonHud
{
    public static void Add(ExcursionSetup setup, RogueLikeEntryPoint dungeon)
    {
        var banner = AlertView.Build().As(out AlertView alert);
        var curtain = BossCurtain.Build().As(out BossCurtain bossCurtain);
        ExcursionHud.Add(setup,
            PointersController.Build(),
            DungeonProgress.Build(dungeon, alert),
            BossBar.Build(bossCurtain, ExcursionHud.SecondLine).As(out BossBar bossBar));
        setup.Hud.Elements.Add(Ui.Canvas("Banners", BattleHud.BannerOrder, navigable: false).Widescreen().Holding(
            GUILevelGoal.Build("hud.dungeon.goal", "hud.dungeon.goal"), banner, curtain));
        dungeon.BossBar = bossBar;
        // Needs BossSpawnFeedback to be assigned already, which DungeonScene does before it calls
        // Add; on null this throws.
        dungeon.BossSpawnFeedback!.Effects.Add(new InvokeFeedback(_ => bossCurtain.ShowCurtain()));
    }
}
