namespace Engine;

public static class CameraOnCanvas
{
    /// <summary>The UI position that lies over a point of the world: for bars and tips above objects.</summary>
    public static Vector2 WorldToCanvas(this Camera camera, Vector3 point, Canvas canvas) =>
        canvas.FromScreen(camera.WorldToScreen(point).XY);
}
