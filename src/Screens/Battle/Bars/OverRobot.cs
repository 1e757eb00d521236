namespace Screens;

/// <summary>Keeps its object on the health bar that floats over the robot, and hides it whenever that is hidden.</summary>
public sealed class OverRobot : Script
{
    /// <summary>From the robot, in the world; none for the place of its health bar.</summary>
    public Vector3? Offset;

    protected override void OnLateFrame(float dt)
    {
        var marker = LevelManager.Player?.Get<HealthBarMarker>();
        GetOrAdd<UiGroup>().Alpha = marker?.Bar is { IsShown: true } ? 1 : 0;
        if (marker is null || Camera.Main is not { } camera || UiRect.Canvas is not { } canvas) return;
        var place = marker.Transform.Position + (Offset ?? marker.Offset);
        Transform.Position = new(camera.WorldToCanvas(place, canvas), 0);
    }
}
