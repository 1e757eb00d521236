/*
 * Builds the battle on one shared LandStage, adding the HUD between the robot and the pace.
 */
namespace Content;

/// <summary>The battle on a walled field.</summary>
static class ArcadeScene
{
    public static void Build()
    {
        var stage = new LandStage();
        stage.AddBoot();
        stage.AddEnemies();
        stage.AddRobotWithCards();
        BattleHud.Add(stage);
        stage.AddPaceAndReports();
    }
}
