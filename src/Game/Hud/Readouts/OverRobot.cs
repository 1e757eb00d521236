using ActionKit;

namespace Game;

/// <summary>Keeps its object on the health bar that floats over the robot, and hides it whenever that is hidden.</summary>
public sealed class OverRobot : Script
{
    protected override void OnLateFrame(float dt)
    {
        var marker = LevelManager.Player?.Get<HealthBarMarker>();
        GetOrAdd<UiGroup>().Alpha = marker?.Bar is { IsShown: true } ? 1 : 0;
        if (marker is null || Camera.Main is not { } camera || UiRect.Canvas is not { } canvas) return;
        Transform.Position = new(camera.WorldToCanvas((marker.Anchor ?? marker.Transform).Position + marker.Offset, canvas), 0);
    }
}
