/*
 * Moves the living motes and turns them into particles to draw. A step flies the old motes first
 * and only then lets EmitFor add new ones, so a newborn neither ages nor moves in the step of its
 * birth. Fly and Spawn keep the motes packed at the front of the array in order of birth, with
 * Count as the border, and Particles reads up to there.
 */
namespace Engine;

// How particles move and what they look like meanwhile.
public sealed partial class ParticleEffect : IMover
{
    static readonly Gradient FadingOut = Gradient.Through((0.4f, Colour.White), (1, Colour.White.WithAlpha(0)));

    Mote[] motes = [];
    Particle[] drawn = [];

    /// <summary>Living particles, without those of its children.</summary>
    public int Count { get; private set; }

    /// <summary>The living particles, oldest first. Worked out at each reading: read it once a frame.</summary>
    public ReadOnlySpan<Particle> Particles
    {
        get
        {
            // The array is used again by the next reading, which overwrites a span kept from
            // before unless the array had to grow.
            if (drawn.Length < Count) drawn = new Particle[motes.Length];
            var space = LocalSpace ? Pose : EmitterPose.World;
            var colours = ColourOverLife ?? (Look is ParticleLook.Chunk or ParticleLook.Ball ? null : FadingOut);
            for (int i = 0; i < Count; i++)
            {
                ref var mote = ref motes[i];
                float age = Maths.InverseLerp(0, mote.Life, mote.Age);
                drawn[i] = new Particle(
                    space.ToWorld(mote.Position),
                    space.Rotation * mote.Velocity * space.Scale,
                    mote.Size * space.Scale * (SizeOverLife?.Evaluate(age) ?? 1),
                    mote.Angle,
                    mote.Axis,
                    mote.Colour * (colours?.Evaluate(age) ?? Colour.White));
            }
            return drawn.AsSpan(0, Count);
        }
    }

    bool IMover.IsListed { get; set; }
    bool IMover.IsBusy => IsPlaying;

    void IMover.Step()
    {
        float dt = IsOnCanvas ? Clock.RealDelta : Clock.Delta;
        if (dt == 0) return;
        Fly(dt);
        if (inRound) EmitFor(dt);
    }

    void Fly(float dt)
    {
        // Exponential, so that the frame rate does not matter: two steps of 0.01 s slow a mote as
        // much as one of 0.02 s.
        float slowing = MathF.Exp(-Drag * dt);
        // The ground is world height 0. Motes in local space need it as seen from the emitter: one
        // that stands level at height 3 with scale 2 finds it at -1.5.
        float ground = LocalSpace && Bounce is not null ? EmitterPose.World.Within(Pose).Position.Y : 0;
        int kept = 0;
        foreach (ref var mote in motes.AsSpan(0, Count))
        {
            mote.Age += dt;
            if (mote.Age >= mote.Life) continue;

            mote.Velocity = mote.Velocity * slowing + Vector3.Down * (Gravity * mote.Scale * dt);
            mote.Position += mote.Velocity * dt;
            mote.Angle += mote.Spin * dt;
            if (Bounce is { } share) mote.BounceOn(ground, share);
            // The write index never runs ahead of the mote being read, so packing in place loses
            // no survivor and keeps the order of birth.
            motes[kept++] = mote;
        }
        Count = kept;
    }

    /// <summary>A particle as it is simulated: in the emitter's space if it moves along, else in the world's.</summary>
    struct Mote
    {
        public Vector3 Position, Velocity, Axis;
        public Colour Colour;
        public float Size, Scale, Age, Life, Angle, Spin;

        public void BounceOn(float ground, float share)
        {
            float resting = ground + Size / 2;
            if (Position.Y >= resting) return;
            Position.Y = resting;
            // One that already rises is only lifted out of the ground; turning its velocity round
            // would send it down again.
            if (Velocity.Y >= 0) return;
            Velocity *= new Vector3(share, -share, share);
            Spin *= share;
        }
    }
}
