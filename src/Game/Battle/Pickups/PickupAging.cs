using ActionKit;

namespace Game;

/// <summary>What has lain about for a while gets smaller and casts no shadow, so that hundreds of them do not hide the fight.</summary>
public sealed class PickupAging : Script
{
    /// <summary>Seconds until it begins to shrink, and in which it does.</summary>
    public const float FreshSeconds = 6, ShrinkSeconds = 1;

    /// <summary>What is left of its size.</summary>
    public const float OldSize = 0.65f;

    public required SceneObject Figure;

    float age;

    protected override void OnCreated() => Require<PooledObject>().SpawnCompleted.Add(Begin);

    protected override void OnFrame(float dt)
    {
        age += dt;
        float share = (age - FreshSeconds) / ShrinkSeconds;
        if (share <= 0) return;
        if (share >= 1) CastShadow(false);
        Figure.Transform.LocalScale = new(float.Lerp(1, OldSize, MathF.Min(1, share)));
        Enabled = share < 1;
    }

    void Begin()
    {
        (age, Enabled) = (0, true);
        Figure.Transform.LocalScale = Vector3.One;
        CastShadow(true);
    }

    void CastShadow(bool casts)
    {
        foreach (var part in Figure.AllInChildren<MeshView>()) part.Material.CastsShadow = casts;
    }
}
