using ActionKit;

namespace Game;

/// <summary>
/// What has lain about for a while gets smaller and dull, without a shadow or an ink line, so that hundreds of them do not outshine the
/// fight. Called, it shines again.
/// </summary>
public sealed class PickupAging : Script
{
    /// <summary>Seconds until it begins to shrink, and in which it does.</summary>
    public const float FreshSeconds = 3, ShrinkSeconds = 1;

    /// <summary>What is left of its size.</summary>
    public const float OldSize = 0.65f;

    public required SceneObject Figure;

    /// <summary>Multiplies the colours of an old one.</summary>
    public Colour Dullness = Colour.White;

    List<MeshView> parts = [];
    float age;

    protected override void OnCreated()
    {
        parts = Figure.AllInChildren<MeshView>(inactiveToo: true);
        Require<PooledObject>().SpawnCompleted.Add(Begin);
        Get<PickableObjectMover>()?.Called.Add(Shine);
    }

    protected override void OnFrame(float dt)
    {
        age += dt;
        float share = Maths.Clamp01((age - FreshSeconds) / ShrinkSeconds);
        if (share <= 0) return;
        Figure.Transform.LocalScale = new(float.Lerp(1, OldSize, share));
        Paint(Colour.Lerp(Colour.White, Dullness, share));
        if (share >= 1) StandOut(false);
        Enabled = share < 1;
    }

    void Begin()
    {
        (age, Enabled) = (0, true);
        Figure.Transform.LocalScale = Vector3.One;
        Paint(Colour.White);
        StandOut(true);
    }

    void Shine()
    {
        Enabled = false;
        Paint(Colour.White);
    }

    void Paint(Colour tint)
    {
        foreach (var part in parts) part.Material.Tint = tint;
    }

    void StandOut(bool does)
    {
        foreach (var part in parts) part.Material.CastsShadow = part.Material.Outline = does;
    }
}
