namespace Engine;

/// <summary>
/// Movements of named children, each counted from the pose that the child was built in. Times inside a clip go from 0 to 1.
/// <code>
/// AnimationClip.Loop("Walk", 0.6f)
///     .Turn("LegL", Beat.Sway, x: 30).Turn("LegR", Beat.Sway, x: -30)
///     .Move("Body", Beat.Hop.Times(2), y: 0.06f)
///     .Event(0, "Step", 0).Event(0.5f, "Step", 1)
/// </code>
/// </summary>
[Shared]
public sealed class AnimationClip
{
    /// <summary>A clip is sampled once, so that playing it costs the same however it was written.</summary>
    const int SamplesPerSecond = 120, FewestSamples = 60, MostSamples = 600;

    /// <summary>Seconds in which a clip takes over, unless it says otherwise; an action must not lose its first jerk.</summary>
    const float LoopBlend = 0.15f, ActionBlend = 0.04f;

    readonly List<(string Bone, BoneChannels Channel, Func<float, BonePose> At)> movements = [];

    AnimationClip(string name, float seconds, bool loops)
    {
        if (seconds <= 0) throw new ContentException($"Clip \"{name}\": expected a length above 0, found {seconds}.");
        Name = name;
        Seconds = seconds;
        Loops = loops;
        Blend = loops ? LoopBlend : ActionBlend;
    }

    /// <summary>Also the name of its state in a graph.</summary>
    public string Name { get; }

    public float Seconds { get; }
    public bool Loops { get; }

    internal float Blend { get; private set; }
    internal (string Parameter, float Usual)? Pace { get; private set; }

    /// <summary>By rising time.</summary>
    internal List<(float Time, string Name, object? Argument)> Events { get; } = [];

    internal IEnumerable<(string Name, BoneChannels Channels)> Bones => movements
        .GroupBy(movement => movement.Bone)
        .Select(bone => (bone.Key, bone.Aggregate(BoneChannels.None, (all, movement) => all | movement.Channel)));

    public static AnimationClip Loop(string name, float seconds) => new(name, seconds, loops: true);

    /// <summary>Stays in its last pose until another clip takes over.</summary>
    public static AnimationClip Once(string name, float seconds) => new(name, seconds, loops: false);

    /// <summary>By these units, along the axes of the bone's parent.</summary>
    public AnimationClip Move(string bone, Beat beat, float x = 0, float y = 0, float z = 0) => Move(bone, Paced(beat, new(x, y, z)));

    /// <summary>By these degrees, about the bone's own axes.</summary>
    public AnimationClip Turn(string bone, Beat beat, float x = 0, float y = 0, float z = 0) => Turn(bone, Paced(beat, new(x, y, z)));

    /// <summary>By these shares of its size: 0.2 is a fifth larger, -1 is gone.</summary>
    public AnimationClip Grow(string bone, Beat beat, float all = 0, float x = 0, float y = 0, float z = 0) =>
        Grow(bone, Paced(beat, new(all + x, all + y, all + z)));

    /// <summary>Lower by that share and wider to make up for it; below 0 it stretches.</summary>
    public AnimationClip Squash(string bone, Beat beat, float share) => Grow(bone, beat, x: share / 2, y: -share, z: share / 2);

    /// <summary>By a formula, which must depend on the time alone.</summary>
    public AnimationClip Move(string bone, Func<float, Vector3> offset) =>
        Add(bone, BoneChannels.Position, t => BonePose.Unmoved with { Position = offset(t) });

    /// <inheritdoc cref="Move(string, Func{float, Vector3})"/>
    public AnimationClip Turn(string bone, Func<float, Vector3> degrees) =>
        Add(bone, BoneChannels.Rotation, t => BonePose.Unmoved with { Rotation = Quaternion.FromEuler(degrees(t)) });

    /// <inheritdoc cref="Move(string, Func{float, Vector3})"/>
    public AnimationClip Grow(string bone, Func<float, Vector3> shares) =>
        Add(bone, BoneChannels.Scale, t => BonePose.Unmoved with { Scale = Vector3.One + shares(t) });

    /// <summary>Calls what was wired with <see cref="Animator.On(string, Action)"/> whenever the clip passes that time.</summary>
    public AnimationClip Event(float time, string name, object? argument = null)
    {
        if (time is < 0 or > 1)
            throw new ContentException($"Clip \"{Name}\", event \"{name}\": expected a time from 0 to 1, found {time}.");
        Events.Insert(Events.FindLastIndex(other => other.Time <= time) + 1, (time, name, argument));
        return this;
    }

    /// <summary>Runs faster and slower with a parameter, and at its own length while that has the usual value.</summary>
    public AnimationClip PacedBy(string parameter, float usual = 1)
    {
        Pace = (parameter, usual);
        return this;
    }

    public AnimationClip BlendedIn(float seconds)
    {
        Blend = seconds;
        return this;
    }

    /// <summary>The poses of one bone at equal steps from 0 to 1, with all its movements added up.</summary>
    internal BonePose[] Sample(string bone)
    {
        var samples = new BonePose[Math.Clamp(Maths.CeilToInt(Seconds * SamplesPerSecond), FewestSamples, MostSamples) + 1];
        Array.Fill(samples, BonePose.Unmoved);
        foreach (var movement in movements.Where(movement => movement.Bone == bone))
            for (int i = 0; i < samples.Length; i++) samples[i] = samples[i].With(movement.At(i / (samples.Length - 1f)));
        return samples;
    }

    static Func<float, Vector3> Paced(Beat beat, Vector3 amount) => t => amount * beat.At(t);

    AnimationClip Add(string bone, BoneChannels channel, Func<float, BonePose> at)
    {
        movements.Add((bone, channel, at));
        return this;
    }
}
