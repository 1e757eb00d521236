using ActionKit;

namespace Game;

/// <summary>The protective sphere round a base.</summary>
public sealed class SphereShield : Script
{
    /// <summary>One unit wide at a scale of 1.</summary>
    public Transform? Model;

    public SphereCollider? Collider;

    /// <summary>The model grows over so many seconds, and not at once.</summary>
    [Dormant] public bool SmoothScale = true;

    public float ScaleDuration = 0.5f;

    /// <summary>Across.</summary>
    public float Size { get; private set; }

    public Health? Health { get => field ??= Get<Health>(); set; }

    public void UpdateSize(float size)
    {
        Size = size;
        if (SmoothScale) Model?.TweenScale(size, ScaleDuration);
        else Model?.LocalScale = new(size);
        Collider?.Radius = size / 2;
    }

    /// <summary>It never goes down. The share that is left stays.</summary>
    public void UpdateMaxHealth(float max)
    {
        if (Health is not { } health || max <= health.Maximum) return;
        health.Current *= max / health.Maximum;
        health.Maximum = max;
    }
}
