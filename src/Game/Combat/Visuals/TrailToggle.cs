/*
 * Gathers its trails and particles once, at the first switch, and from then on sets them all to
 * the same state. Creation itself switches them off, so an earlier call to Enable does not last
 * beyond it.
 */
namespace Game;

/// <summary>Switches trails and particles together. They begin switched off.</summary>
public sealed class TrailToggle : Script
{
    /// <summary>Left empty, a list takes all in and below the object.</summary>
    public List<Trail> TrailRenderers = [];

    public List<ParticleEffect> ParticleSystems = [];

    bool initialized;

    public void Enable() => Switch(on: true);

    public void Disable() => Switch(on: false);

    protected override void OnCreated() => Disable();

    void Switch(bool on)
    {
        if (!initialized) Collect();
        foreach (var trail in TrailRenderers)
        {
            // Cleared both ways, so that no streak joins the place where it was last on to the
            // present one.
            trail.Live()?.Clear();
            trail.Live()?.Enabled = on;
        }
        foreach (var particles in ParticleSystems)
            if (particles.IsLive()) Switch(particles, on);
    }

    static void Switch(ParticleEffect particles, bool on)
    {
        particles.Emitting = on;
        // Enabling twice does not restart particles that already play.
        if (on == particles.IsPlaying) return;
        if (on)
        {
            particles.Play();
            return;
        }
        particles.Stop();
        // Stopping only ends emission; this also removes the particles still in flight.
        particles.Clear();
    }

    void Collect()
    {
        initialized = true;
        if (TrailRenderers.Count == 0) TrailRenderers.AddRange(Object.AllInChildren<Trail>(inactiveToo: true));
        if (ParticleSystems.Count == 0) ParticleSystems.AddRange(Object.AllInChildren<ParticleEffect>(inactiveToo: true));
    }
}
