namespace Screens;

/// <summary>What a dungeon shows besides the usual: its goal, the rooms that are done, and the boss.</summary>
static class DungeonHud
{
    public static void Add(ExcursionStage stage, RogueLikeEntryPoint dungeon)
    {
        ExcursionHud.Add(stage,
            DungeonProgress.Build(dungeon).As(out DungeonProgress progress),
            BossBar.Build(ExcursionHud.SecondLine).As(out BossBar bossBar));
        stage.Hud.Elements.Add(Ui.Canvas("Banners", BattleHud.BannerOrder, navigable: false).Widescreen().Holding(
            GUILevelGoal.Build("hud.dungeon.goal", "hud.dungeon.goal"), AlertView.Build().As(out progress.Alert),
            BossCurtain.Build().As(out bossBar.Curtain)));
        dungeon.BossBar = bossBar;
        dungeon.BossSpawnFeedback!.Effects.Add(new InvokeFeedback(_ => bossBar.Curtain.ShowCurtain()));
    }
}
