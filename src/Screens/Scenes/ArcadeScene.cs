namespace Screens;

/// <summary>A battle of waves: on a walled field, or on the endless map.</summary>
static class ArcadeScene
{
    public static void Build(BattleStage stage)
    {
        stage.AddBoot();
        stage.AddEnemies();
        stage.AddRobotWithCards();
        BattleHud.Add(stage);
        stage.AddHunt();
        stage.AddReports();
    }
}
