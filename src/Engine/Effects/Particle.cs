namespace Engine;

/// <summary>A particle as it is to be drawn, in world space (canvas units under a canvas).</summary>
/// <param name="Position">Its centre.</param>
/// <param name="Velocity">Units a second.</param>
/// <param name="Size">Its diameter.</param>
/// <param name="Angle">Degrees about the line of sight, about up when flat, about <paramref name="Axis"/> for a chunk.</param>
/// <param name="Axis">A direction of its own, the same all its life.</param>
/// <param name="Colour">With its alpha.</param>
public readonly record struct Particle(Vector3 Position, Vector3 Velocity, float Size, float Angle, Vector3 Axis, Colour Colour);

/// <summary>What is drawn for each particle.</summary>
public enum ParticleLook
{
    /// <summary>Soft light that adds to what lies behind.</summary>
    Glow,

    /// <summary>A hard disc, longer along its velocity by <see cref="ParticleEffect.Stretch"/>.</summary>
    Spark,

    /// <summary>The rim of a circle.</summary>
    Ring,

    /// <summary>A puff that covers what lies behind.</summary>
    Smoke,

    /// <summary>A solid, lit, tumbling piece.</summary>
    Chunk,
    /// <summary>A jagged flash with a white heart. Not under a canvas, where it is a glow.</summary>
    Star,

    /// <summary>A solid ball with an ink line that half shines by itself: a lump of fire. Under a canvas a glow.</summary>
    Ball,

    /// <summary>A blot on the ground, under all other particles, whatever its own height. Under a canvas a glow.</summary>
    Stain,

    /// <summary>A tongue of fire that points the way it flies, and is stretched like a spark. Under a canvas a glow.</summary>
    Flame,
}

/// <summary>How an effect keeps within <see cref="ParticleEffect.MostParticles"/>.</summary>
public enum ParticleLimit
{
    /// <summary>When it is full, no more are born.</summary>
    DropNew,

    /// <summary>Bursts shrink as it fills, so that the last of a hundred deaths is still seen.</summary>
    ThinOut,

    /// <summary>The oldest make room.</summary>
    ReplaceOldest,
}

/// <summary>Where particles begin and which way they fly. Under a canvas all three lie in the picture, and the cone points up.</summary>
public enum EmitterShape
{
    /// <summary>From within the radius, in all directions.</summary>
    Sphere,

    /// <summary>From a disc, forwards within the cone angle.</summary>
    Cone,

    /// <summary>From the rim of a level circle, outwards.</summary>
    Ring,

    /// <summary>From all over a level disc, forwards within the cone angle.</summary>
    Sheet,
}

/// <summary>Several particles at once, so many seconds into the effect.</summary>
public record struct ParticleBurst(float Time, int Count);
