namespace Game;

/// <summary>The way to the garage for every screen. While there is no garage, as in a battle, requests do nothing.</summary>
public sealed class GarageManager : Script
{
    /// <summary>With the index of the robot now shown.</summary>
    public static Signal<int> OnVehicleSwitched { get; } = new();

    /// <summary>The robot chosen for the next battle; before any choice Rocky.</summary>
    public static RobotNameType EquippedRobot =>
        CurrentRun.Record.Robot is not RobotNameType.None and var robot ? robot : RobotNameType.Rocky;

    public GarageVehicle? CurrentActiveVehicle => View?.CurrentActiveVehicle;

    /// <summary>The garage's music, which plays on through a change of scene until a battle's own begins.</summary>
    public Voice Theme { get; set; }

    /// <summary>This manager outlives the lobby's scene, and with it the view.</summary>
    internal IGarageView? View { get => field is Component component && !component.IsLive() ? null : field; private set; }

    public void SetGarage(IGarageView? garage) => View = garage;

    public void UpdateGarageVehicle(RobotNameType type)
    {
        if (View is not { } view) return;
        view.UpdateGarageVehicle(type);
        OnVehicleSwitched.Raise(view.ActiveVehicleIndex);
    }

    public void ShowRobotUpgrade() => View?.PlayRobotGlowParticle();
    public void ShowRobotStarUpgrade() => View?.PlayStarUpgradeParticles();

    /// <inheritdoc cref="IGarageView.SetCameraScreen"/>
    public void SetCameraScreen(float screenX, float screenY, Vector3 offset) => View?.SetCameraScreen(screenX, screenY, offset);

    protected override void OnActivated() =>
        Listen(ApplicationManager.OnGameStateChanged, Follow);

    protected override void OnDeactivated() => Theme.Stop();

    void Follow(GameState previous, GameState state) => View?.UpdateGameState(previous, state);
}
