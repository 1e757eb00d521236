namespace Engine;

/// <summary>Where an emitter stands, how it is turned and how large it is.</summary>
readonly record struct EmitterPose(Vector3 Position, Quaternion Rotation, float Scale)
{
    public static EmitterPose World => new(Vector3.Zero, Quaternion.Identity, 1);

    public Vector3 ToWorld(Vector3 local) => Position + Rotation * local * Scale;

    /// <summary>This pose as seen from another.</summary>
    public EmitterPose Within(EmitterPose outer)
    {
        var back = Quaternion.Conjugate(outer.Rotation);
        // An effect may begin while its popup is still scaled to nothing.
        return outer.Scale == 0 ? World : new(back * (Position - outer.Position) / outer.Scale, back * Rotation, Scale / outer.Scale);
    }
}
