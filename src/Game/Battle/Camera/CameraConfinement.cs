using ActionKit;

namespace Game;

/// <summary>Keeps the robot's camera on the field, and on the arena while there is one.</summary>
public sealed class CameraConfinement : Script
{
    public TilemapLocation Location = null!;

    protected override void OnFrame(float dt) =>
        LevelManager.Instance.Live()?.PlayerCamera.Live()?.Get<Confiner>()?.Area = Location.OpenGround;
}
