using ActionKit;

namespace Game;

/// <summary>Lets a pooled object fade when its lifetime is over, instead of vanishing. Disabled, it vanishes.</summary>
public sealed class LifeTimeModifiersApplier : Script
{
    /// <summary>Seconds of fading.</summary>
    public float Duration = 0.5f;

    /// <summary>Driven in each frame of it.</summary>
    public List<ILifeTimeModifier> LifeTimeModifiers = [];

    /// <summary>Driven once, when it begins.</summary>
    public List<ILifeTimeModifier> SingleUseModifiers = [];

    float? fadingFor;

    PooledObject Life => field ??= Require<PooledObject>();

    protected override void OnCreated() => Life.LifeEnded.Add(BeginFading);

    protected override void OnActivated()
    {
        fadingFor = null;
        foreach (var modifier in LifeTimeModifiers) modifier.Reset();
    }

    protected override void OnFrame(float dt)
    {
        if (fadingFor is not { } elapsed) return;
        fadingFor = elapsed += dt;
        foreach (var modifier in LifeTimeModifiers)
        {
            float delay = modifier.GetDelay();
            if (elapsed >= delay) modifier.Update(elapsed >= Duration ? 1 : (elapsed - delay) / (Duration - delay));
        }
        if (elapsed >= Duration) Object.Active = false;
    }

    void BeginFading()
    {
        if (!IsRunning) return;
        Life.CancelLifetime();
        if (fadingFor is not null) return;
        fadingFor = 0;
        foreach (var modifier in SingleUseModifiers) modifier.Update(0);
    }
}

/// <summary>One part of a fading, such as shrinking.</summary>
public interface ILifeTimeModifier
{
    /// <summary>Seconds of the fading that pass before it begins.</summary>
    float GetDelay();

    /// <summary>Restores the look of a new life.</summary>
    void Reset();

    /// <param name="progress">From 0 to 1.</param>
    void Update(float progress);
}
