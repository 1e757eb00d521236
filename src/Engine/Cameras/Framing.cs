namespace Engine;

/// <summary>Keeps the <see cref="VirtualCamera"/> beside it a distance behind its target, along the way it looks.</summary>
public sealed class Framing : Component
{
    /// <summary>From the camera to the target.</summary>
    public float Distance = 20;

    /// <summary>From the target's feet to the point that is kept in the middle.</summary>
    public Vector3 Offset;
}
