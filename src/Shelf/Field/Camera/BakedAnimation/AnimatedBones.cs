namespace Game;

/// <summary>Bone animations baked into poses, which an <see cref="AnimationPlayer"/> shows without blending.</summary>
[Shared]
public sealed class AnimatedBones
{
    /// <summary>The rate at which they were baked; playing goes by the times of the frames.</summary>
    public int AnimationFPS;

    public List<Animation> Animations = [];

    [Shared]
    public sealed class Animation
    {
        public string Name = "";
        public bool IsLoop;
        public float Speed = 1;
        /// <summary>In the order of time.</summary>
        public List<Frame> Frames = [];
    }

    /// <param name="Time">Seconds.</param>
    public sealed record Frame(float Time, List<Bone> Bones);

    /// <summary>The local pose of the object of that name.</summary>
    public sealed record Bone(string Name, Vector3 Position, Quaternion Rotation)
    {
        public int NameHash { get; } = StableHash.Of(Name);
    }
}
