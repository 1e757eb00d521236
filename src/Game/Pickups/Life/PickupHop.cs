using ActionKit;

namespace Game;

/// <summary>Throws a dropped item's figure out to its place, the way the item faces. The figure itself keeps facing the camera.</summary>
public sealed class PickupHop : Script
{
    const float Seconds = 0.4f;

    public Transform Figure = null!;

    /// <summary>Units ahead of the item's pivot.</summary>
    public float Reach = 0.6f;

    float age;

    protected override void OnCreated() => Require<PooledObject>().SpawnCompleted.Add(Begin);

    protected override void OnFrame(float dt)
    {
        age += dt;
        Figure.LocalPosition = Vector3.Forward * (Reach * MathF.Min(1, age / Seconds));
        Enabled = age < Seconds;
    }

    void Begin()
    {
        (age, Enabled) = (0, true);
        (Figure.LocalPosition, Figure.Rotation) = (Vector3.Zero, Quaternion.Identity);
        Figure.Object.Get<Animator>()?.SetTrigger("Drop");
    }
}
