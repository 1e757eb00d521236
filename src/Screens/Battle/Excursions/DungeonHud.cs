namespace Screens;

/// <summary>What a dungeon shows besides the usual: its goal, the rooms that are done, and the boss.</summary>
static class DungeonHud
{
    public static void Add(ExcursionStage stage, RogueLikeEntryPoint dungeon)
    {
        var progress = new DungeonProgress { Dungeon = dungeon, ClearedSound = "sounds/reward", UnlockedSound = "sounds/wave-start" };
        ExcursionHud.Add(stage, Rooms(progress), BossBar.Build(ExcursionHud.SecondLine).As(out BossBar bossBar));
        stage.Hud.Elements.Add(Ui.Canvas("Banners", BattleHud.BannerOrder, navigable: false).Widescreen().Holding(
            GUILevelGoal.Build("hud.dungeon.goal", "hud.dungeon.goal"), AlertView.Build().As(out progress.Alert),
            BossCurtain.Build().As(out bossBar.Curtain)));
        dungeon.BossBar = bossBar;
        dungeon.BossSpawnFeedback!.Effects.Add(new InvokeFeedback(_ => bossBar.Curtain.ShowCurtain()));
    }

    static SceneObject Rooms(DungeonProgress progress) =>
        TopBar.Pill(Theme.Margin, Theme.Margin, Ui.Label().As(out progress.Counter)).Named("Rooms")
            .Anchored(Alignment.TopLeft, x: Theme.Margin, y: -Theme.Margin).With(progress);
}
