namespace Game;

/// <summary>Keeps a cone of flame as wide and as long as a melee weapon's area.</summary>
public sealed class MeleeFlameParticlesScaler : MeleeAreaListener
{
    public required ParticleEffect Particles;

    /// <summary>Speed and size of the particles for each unit of length.</summary>
    public float LengthFactor = 1, ParticleScaleMult;

    public void HandleSizeChanged(Vector3 size)
    {
        SetRadius(size);
        SetLength(size.Z);
    }

    public void SetRadius(Vector3 size) => Particles.ConeAngle = MathF.Atan2(size.X / 2, size.Z) * Maths.ToDegrees;

    public void SetLength(float length) =>
        (Particles.StartSize, Particles.StartSpeed) = (ParticleScaleMult * length, LengthFactor * length);

    protected override void OnAreaChanged(Vector3 size) => HandleSizeChanged(size);
}
