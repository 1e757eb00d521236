using ActionKit;

namespace Game;

/// <summary>Whoever is on these layers stays outside of the sphere beside it, and can touch it.</summary>
public sealed class ForceField : Script
{
    /// <summary>Units a second at which a sphere that grows moves them out.</summary>
    const float Push = 14;

    /// <summary>A body reaches that far into the sphere.</summary>
    const float Touch = 0.05f;

    static readonly Collider[] inside = Scenes.Scratch<Collider>(512);

    public LayerSet KeepsOut;

    SphereCollider? sphere;

    /// <summary>After the whole crowd has moved.</summary>
    protected override int Order => FrameOrder.Crowd + 1;

    protected override void OnFrame(float dt)
    {
        sphere ??= Require<SphereCollider>();
        foreach (var body in inside.AsSpan(0, Physics.InSphere(Transform.Position, sphere.Radius, KeepsOut, inside, triggers: false)))
            body.Get<Character>()?.Controller?.LeaveBall(Transform.Position, sphere.Radius - Touch, static _ => Push, dt);
    }
}
