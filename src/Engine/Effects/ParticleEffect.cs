namespace Engine;

/// <summary>Emits particles of one look; a richer effect is a tree of these. An idle one costs nothing.</summary>
public sealed partial class ParticleEffect : Component
{
    public ParticleLook Look;

    /// <summary>Lies level, as on the ground, instead of facing the camera.</summary>
    public bool Flat;

    /// <summary>A spark is longer by the way it flies in this many seconds.</summary>
    public float Stretch;

    /// <summary>Chunks and balls have the dark edge of all things.</summary>
    public bool Outlined = true;

    /// <summary>Plays, with its children, whenever its object becomes active.</summary>
    public bool PlaysWhenActivated;

    /// <summary>Seconds of emitting; particles may live longer.</summary>
    public float Duration = 1;

    /// <summary>Emits round after round until it is stopped.</summary>
    public bool Loops;

    /// <summary>Seconds between <see cref="Play"/> and the first round.</summary>
    public float StartDelay;

    /// <summary>Switched off, it plays on but makes no new particles.</summary>
    public bool Emitting = true;

    /// <summary>Particles at the start of each round.</summary>
    public int BurstCount;

    public ParticleBurst[] LaterBursts = [];

    /// <summary>Particles a second.</summary>
    public float Rate;

    /// <summary>No more than these are alive at a time.</summary>
    public int MostParticles = 1000;

    public ParticleLimit Limit;

    public EmitterShape Shape;

    /// <summary>The radius of the shape.</summary>
    public float Radius;

    /// <summary>Degrees between the cone's axis and its side.</summary>
    public float ConeAngle = 25;

    /// <summary>Particles move along with the object instead of staying behind in the world.</summary>
    public bool LocalSpace;

    /// <summary>Sizes and speeds follow the scale of its parents too, not only its own.</summary>
    public bool ScalesWithHierarchy = true;

    /// <summary>Seconds that a particle lives.</summary>
    public Spread Life = 0.5f;

    /// <summary>A diameter.</summary>
    public Spread StartSize = 0.3f;

    /// <summary>Units a second, the way the shape sends it.</summary>
    public Spread StartSpeed;

    /// <summary>Units a second upwards, on top of that.</summary>
    public Spread Lift;

    /// <summary>Degrees a second, either way round.</summary>
    public Spread Spin;

    public Colour Colour = Colour.White;

    /// <summary>Units a second gained downwards each second; below 0 particles rise.</summary>
    public float Gravity;

    /// <summary>How quickly they slow down: after 1 / drag seconds about a third of the speed is left.</summary>
    public float Drag;

    /// <summary>The share of its speed that a particle keeps when it meets the ground; unset, it falls through.</summary>
    public float? Bounce;

    /// <summary>Multiplies the size, over a life from 0 to 1.</summary>
    public Curve? SizeOverLife;

    /// <summary>Multiplies the colour; unset, all but solids fade out.</summary>
    public Gradient? ColourOverLife;

    static readonly Movers<ParticleEffect> running = new();

    /// <summary>The effects that may have particles to draw.</summary>
    public static IReadOnlyList<ParticleEffect> Running => running.All;

    /// <summary>It runs in real time and canvas units, and belongs to the picture of the UI.</summary>
    public bool IsOnCanvas { get; private set; }

    /// <summary>On a canvas and on the layer "UI" it leaves its place in the tree, and lies above the canvases up to this order.</summary>
    [field: Authored]
    public int SortingOrder { get; set; }

    [field: Authored]
    public string SortingLayer { get; set => field = SortingLayers.Checked(value); } = SortingLayers.Default;

    /// <summary>It is still to emit, or some of its particles live.</summary>
    public bool IsPlaying => inRound || Count > 0;

    /// <summary>From the start, with its children; particles that live stay.</summary>
    public void Play() => ForTree(Object, 0, static (effect, _) => effect.Begin());

    /// <summary>Makes no more particles, nor do its children; those that live play out.</summary>
    public void Stop() => ForTree(Object, 0, static (effect, _) => effect.inRound = false);

    /// <summary>Removes its particles and those of its children.</summary>
    public void Clear() => ForTree(Object, 0, static (effect, _) => effect.Count = 0);

    /// <summary>
    /// Fires its first burst and those of its children at once, anywhere: one effect serves every hit and death of a battle.
    /// The tint multiplies their colours; cones point along the direction.
    /// </summary>
    public void Emit(Vector3 position, Colour? tint = null, Vector3? direction = null, float scale = 1)
    {
        if (!Wake()) return;
        var turn = direction is { } aim ? Aimed(aim) * Quaternion.Conjugate(Transform.Rotation) : Quaternion.Identity;
        var shot = (From: Transform.Position, To: position, Turn: turn, Scale: scale, Tint: tint ?? Colour.White);
        ForTree(Object, shot, static (effect, shot) =>
        {
            if (!effect.Wake()) return;
            var own = effect.Pose;
            var place = shot.To + shot.Turn * (own.Position - shot.From) * shot.Scale;
            effect.Spawn(effect.BurstCount, new EmitterPose(place, shot.Turn * own.Rotation, own.Scale * shot.Scale), shot.Tint);
        });
    }

    internal static void StepAll() => running.Step();

    internal static void Reset()
    {
        running.Clear();
        chance = new Random(0);
    }

    protected override void OnActivated()
    {
        if (PlaysWhenActivated) Play();
    }

    protected override void OnDeactivated() => (inRound, Count) = (false, 0);

    static void ForTree<T>(SceneObject root, T argument, Action<ParticleEffect, T> action)
    {
        foreach (var component in root.ComponentList)
            if (component is ParticleEffect effect) action(effect, argument);
        foreach (var child in root.ChildList) ForTree(child, argument, action);
    }

    Quaternion Aimed(Vector3 direction) => IsOnCanvas
        ? Quaternion.Around(Vector3.Forward, -direction.XY.OnGround.Yaw)
        : Quaternion.LookRotation(direction);

    bool Wake()
    {
        if (!Enabled || Ending || !Object.ActiveInScene) return false;
        IsOnCanvas = Object.InParents<Canvas>() is not null;
        running.Join(this);
        return true;
    }
}
