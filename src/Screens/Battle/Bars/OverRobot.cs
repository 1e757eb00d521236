namespace Screens;

/// <summary>Keeps its object on the health bar that floats over the robot, and hides it whenever that is hidden.</summary>
public sealed class OverRobot : Script
{
    /// <summary>From the robot, in the world; none for the place of its health bar.</summary>
    public Vector3? Offset;

    protected override void OnLateFrame(float dt)
    {
        var marker = LevelManager.Player?.Get<HealthBarMarker>();
        marker?.Refresh();
        GetOrAdd<UiGroup>().Alpha = marker?.Bar is { IsShown: true } ? 1 : 0;
        if (marker?.Bar is not { } bar || Camera.Main is not { } camera || UiRect.Canvas is not { } canvas) return;
        Transform.Position = Offset is { } offset
            ? new(camera.WorldToCanvas(marker.Transform.Position + offset, canvas), 0)
            : bar.Transform.Position;
    }
}
