namespace Game;

/// <summary>The room behind the lobby's screens. The robot stands in it while a screen is about the robot.</summary>
public sealed class Garage : Script
{
    public SceneObject RobotRoot = null!;

    public void Initialize() => Show(ServiceLocator.GetManager<ApplicationManager>().CurrentGameState);

    protected override void OnActivated() => ApplicationManager.OnGameStateChanged += Follow;
    protected override void OnDeactivated() => ApplicationManager.OnGameStateChanged -= Follow;

    void Follow(GameState old, GameState state) => Show(state);

    void Show(GameState state) => RobotRoot.Active = state is GameState.Lobby or GameState.SelectVehicle or GameState.Equipment;
}
