using Game;

namespace Content;

/// <summary>The battle on a walled field.</summary>
static class ArcadeScene
{
    public static void Build()
    {
        Objects.New("Camera").With(new Camera()).With(new AudioListener());
        Objects.New("LocationRoot");
        Objects.New("Boot").With(new GameSceneBoot { ManagersContainer = GameManagers.Battle.Container });
    }
}
