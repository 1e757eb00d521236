namespace Screens;

/// <summary>The garage with the robot on its turntable. The screens in front of it come with the scene's managers.</summary>
static class LobbyScene
{
    public static void Build()
    {
        // The map and the album show cards, and would stutter if they had to read all those files as they open.
        Assets.Load<CardAbilityConfig>(GameTables.Cards);
        Objects.New("Boot").With(new GarageSceneBoot(Garage.Build()) { ManagersContainer = GameManagers.Lobby.Container });
    }
}
