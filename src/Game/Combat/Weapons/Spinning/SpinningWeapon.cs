/*
 * Keeps a list of pooled blades and lays them out afresh for each ring. SpawnSpinningObjects sets
 * up the pool on first use, hides the old ring, then places and wakes as many blades as Count asks
 * for. From then on OnFrame turns the weapon's transform, and the blades with it, while Breathe
 * moves them in and out.
 */
using ActionKit;

namespace Game;

/// <summary>Turns a ring of damaging objects about itself.</summary>
public sealed class SpinningWeapon : Script
{
    const int PoolSize = 3;
    const float FullCircle = 360;

    /// <summary>On its object or below it, so that the objects turn with it.</summary>
    public required SimplePool Pooler;

    /// <summary>Carries a <see cref="SpinningObject"/>.</summary>
    public required AssetRef<Template> SpinningObjectTemplate;

    public SpinningWeaponData Data = new();

    readonly List<SpinningObject> ring = [];
    float angle, breathingFor;
    bool initialised;

    public void Initialize(SpinningWeaponData data)
    {
        angle = 0;
        Data = data;
        initialised = true;
        Pooler.Builder = AssetLoaderService.GetSceneObjectAsset(SpinningObjectTemplate);
        Pooler.NestUnderSelf = true;
        // Count may exceed PoolSize, and the spawn loop takes blades without a check for null.
        Pooler.MayGrow = true;
        Pooler.Size = PoolSize;
        Pooler.Fill();
    }

    /// <summary>Replaces the ring that is there.</summary>
    public void SpawnSpinningObjects(SpinningWeaponData data)
    {
        if (!initialised) Initialize(data);
        (Data, breathingFor) = (data, 0);
        HideRing();
        for (int i = 0; i < data.Count; i++)
        {
            // Blades stay in the list once taken, so the pool is asked only when a ring is larger
            // than all before it.
            if (i == ring.Count) ring.Add(Pooler.Take()!.Require<SpinningObject>());
            ring[i].Initialize(data);
            ring[i].SetOwner(Object);
            // With a Count of 2.5 the step is 144 degrees: three blades at 0, 144 and 288, and 72
            // left before the first.
            ring[i].Transform.Position = Transform.Position + Vector3.FromYaw(FullCircle / data.Count * i) * data.Radius;
            ring[i].Object.Active = true;
        }
    }

    // Left as they are, they would wake with it and turn beside the next ring.
    protected override void OnDeactivated() => HideRing();

    protected override void OnFrame(float dt)
    {
        breathingFor += dt;
        angle = (angle + Data.SpinningSpeed * dt) % FullCircle;
        Transform.Rotation = Quaternion.FromYaw(angle);
        if (Data.ApplyBreathing) Breathe(dt);
    }

    void Breathe(float dt)
    {
        var centre = Transform.Position;
        // With radii of 2 and 4 the goal is 2 at the start, 4 after about 1.57 seconds and 2 again
        // after 3.14.
        float radius = Data.Radius + (Data.MaxRadius - Data.Radius) * MathF.Abs(MathF.Sin(breathingFor));
        foreach (var item in ring)
        {
            var position = item.Transform.Position;
            var goal = centre + (position - centre).Normalized * radius;
            item.Transform.Position += (goal - position).Normalized * (Data.BreathingSpeed * dt);
        }
    }

    void HideRing()
    {
        foreach (var item in ring) item.Live()?.Object.Active = false;
    }
}
