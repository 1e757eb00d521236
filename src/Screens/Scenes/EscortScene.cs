namespace Screens;

/// <summary>The battle round a cargo on its way.</summary>
static class EscortScene
{
    public static void Build()
    {
        var stage = new EscortStage();
        stage.AddBoot();
        stage.AddEnemies();
        stage.AddRobotWithCards();
        BattleHud.Add(stage);
        CargoRefillIndicatorHandler.Add(stage);
        stage.AddReports();
    }
}
