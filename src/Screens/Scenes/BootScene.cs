namespace Screens;

/// <summary>What lives as long as the program does. It reads no table: a broken one must find the loading screen standing.</summary>
static class BootScene
{
    public static void Build() => Objects.New("Application")
        .With(new UpdateService())
        .With(new TimeManager())
        .With(new SoundManager())
        .With(new ReviewController())
        .With(new ApplicationManager
        {
            GuiSceneReference = GameScenes.Lobby,
            UnloadSceneReference = GameScenes.Empty,
            ManagersContainer = GameManagers.Persistent.Container,
            TutorialManagerReference = GameManagers.TutorialGate,
            NotificationsConfig = GameTables.Reminders,
            ScenesContainer = GameScenes.Battles,
            LoadScreen = LoadingCover.Build().Require<LoadingScreen>(),
        });
}
