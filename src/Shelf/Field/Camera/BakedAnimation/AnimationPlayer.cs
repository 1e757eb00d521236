namespace Game;

/// <summary>Plays baked poses straight onto bones, at most one an update: far cheaper than an animator, for crowds.</summary>
public sealed class AnimationPlayer : UpdatedScript
{
    /// <summary>While it is out of view the animation goes on, but no bone is written.</summary>
    public bool IsVisible = true;

    /// <summary>The first plays whenever it is enabled.</summary>
    public AnimatedBones Animations = new();

    /// <summary>The bones are this and all below it; unset, its own object.</summary>
    public Transform? RootBone;

    readonly Dictionary<int, Transform> bones = [];
    AnimatedBones.Animation? current;
    float elapsed;
    int shownFrame;

    /// <summary>From its start, even if it is playing.</summary>
    public void SetCurrentAnimation(AnimatedBones.Animation animation) => (current, elapsed, shownFrame) = (animation, 0, -1);

    /// <summary>Does nothing if that one is playing, or unknown.</summary>
    public void ChangeCurrentAnimation(string name)
    {
        foreach (var animation in Animations.Animations)
            if (animation.Name == name && current?.Name != name) SetCurrentAnimation(animation);
    }

    public override void CustomUpdate(float deltaTime)
    {
        if (current is not { Frames: [var first, ..] frames }) return;

        elapsed += current.Speed * deltaTime;
        int next = shownFrame + 1;
        if (next == frames.Count)
        {
            float period = first.Time + frames[^1].Time;
            if (!current.IsLoop || elapsed < period) return;
            (elapsed, next) = (elapsed - period, 0);
        }
        else if (elapsed < frames[next].Time)
        {
            return;
        }

        if (next == shownFrame) return;
        shownFrame = next;
        if (IsVisible) Show(frames[next]);
    }

    protected override void OnCreated() => Collect(RootBone?.Object ?? Object);

    protected override void OnActivated()
    {
        if (Animations.Animations is [var first, ..]) SetCurrentAnimation(first);
        base.OnActivated();
    }

    void Collect(SceneObject bone)
    {
        bones.TryAdd(StableHash.Of(bone.Name), bone.Transform);
        foreach (var child in bone.Children) Collect(child);
    }

    void Show(AnimatedBones.Frame frame)
    {
        foreach (var pose in frame.Bones)
        {
            if (!bones.TryGetValue(pose.NameHash, out var bone))
                throw new ContentException($"Animation \"{current?.Name}\" on \"{Object}\": expected a bone named \"{pose.Name}\".");
            (bone.LocalPosition, bone.LocalRotation) = (pose.Position, pose.Rotation);
        }
    }
}

public sealed class AnimationPlayerComponent(AnimationPlayer player) : IAnimationComponent
{
    public void SetVisible(bool visible) => player.IsVisible = visible;
}
