namespace Game;

/// <summary>The stage on which the lobby shows one robot at a time. The garage manager passes every request on to it.</summary>
public interface IGarageView
{
    int ActiveVehicleIndex { get; }
    GarageVehicle? CurrentActiveVehicle { get; }

    /// <summary>Shows that robot, or the first when it has no model.</summary>
    void UpdateGarageVehicle(RobotNameType type);

    void PlayRobotGlowParticle();
    void PlayStarUpgradeParticles();

    /// <summary>Frames the robot at a point of the screen (0 to 1), from the camera's usual place plus the offset.</summary>
    void SetCameraScreen(float screenX, float screenY, Vector3 offset);

    void UpdateGameState(GameState previous, GameState state);
}
