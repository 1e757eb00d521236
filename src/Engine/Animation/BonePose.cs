namespace Engine;

/// <summary>The parts of a transform that clips move; the others are left to other code.</summary>
[Flags]
enum BoneChannels { None = 0, Position = 1, Rotation = 2, Scale = 4 }

/// <summary>A local pose, or the difference from one.</summary>
readonly record struct BonePose(Vector3 Position, Quaternion Rotation, Vector3 Scale)
{
    public static BonePose Unmoved => new(Vector3.Zero, Quaternion.Identity, Vector3.One);

    public static BonePose Of(Transform bone) => new(bone.LocalPosition, bone.LocalRotation, bone.LocalScale);

    public static BonePose Lerp(in BonePose from, in BonePose to, float t) => new(
        Vector3.Lerp(from.Position, to.Position, t),
        Quaternion.Lerp(from.Rotation, to.Rotation, t),
        Vector3.Lerp(from.Scale, to.Scale, t));

    public BonePose With(in BonePose change) => new(Position + change.Position, Rotation * change.Rotation, Scale * change.Scale);

    public void WriteTo(Transform bone, BoneChannels channels)
    {
        if ((channels & BoneChannels.Position) != 0) bone.LocalPosition = Position;
        if ((channels & BoneChannels.Rotation) != 0) bone.LocalRotation = Rotation;
        if ((channels & BoneChannels.Scale) != 0) bone.LocalScale = Scale;
    }
}
