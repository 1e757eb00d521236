namespace Screens;

/// <summary>A battle of waves: on a walled field, or on the endless map.</summary>
static class ArcadeScene
{
    public static void Build(BattleSetup setup)
    {
        setup.AddBoot();
        setup.AddEnemies();
        setup.AddRobotWithCards();
        BattleHud.Add(setup);
        setup.AddHunt();
        setup.AddReports();
    }
}
