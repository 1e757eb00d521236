namespace Screens;

/// <summary>The battle round a cargo on its way.</summary>
static class EscortScene
{
    public static void Build()
    {
        var setup = new EscortSetup();
        setup.AddBoot();
        setup.AddEnemies();
        setup.AddRobotWithCards();
        BattleHud.Add(setup);
        CargoRefillIndicatorHandler.Add(setup);
        setup.AddReports();
    }
}
