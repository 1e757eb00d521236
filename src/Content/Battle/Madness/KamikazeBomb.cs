using ActionKit;
using Game;

namespace Content;

/// <summary>What enemies leave in the madness of that name. A touch lights its fuse; who walks on is clear in time.</summary>
static class KamikazeBomb
{
    const float Radius = 2.1f, FuseSeconds = 0.75f;

    /// <summary>Seconds for which one lies there untouched. Without an end a horde would mine the whole field.</summary>
    const float LieSeconds = 7;

    static readonly AnimationGraph Graph = new AnimationGraph().On("Fuse", AnimationClip.Once("Fuse", FuseSeconds + 0.2f)
        .Grow("Shape", Beat.Roll, all: 0.7f).Squash("Shape", Beat.Sway.Times(6), 0.18f));

    public static Template Explosion { get; } = new(() =>
    {
        var shell = Rig.Part("Shape", PickupModels.HostileShell, new() { Halo = Shots.Hostile }).At(0, 0.6f);
        var bomb = Hazards.Standing(Objects.New("Kamikaze").With(new Animator { Graph = Graph }).Holding(shell));
        bomb.Require<Character>().Model!.At(0, KamikazePickable.ExplosionDepth);
        var zone = bomb.Zone("Blast", Radius, push: 12);
        var blast = bomb.Blast(zone, Radius, FuseSeconds, Traps.Explosion(Radius));
        return bomb.With(new PooledObject()).Hurting(MadnessModifier.Kamikaze, zone)
            .Once([new(new AlwaysDecision(), Hazards.Arm()), .. blast, Hazards.Leave()]);
    });

    /// <summary>Lets the pickup shrink away when its time is up.</summary>
    public static SceneObject Expiring(SceneObject pickup)
    {
        pickup.Require<PooledObject>().Lifetime = LieSeconds;
        return pickup.With(new LifeTimeModifiersApplier
        {
            Duration = 0.4f,
            LifeTimeModifiers = [new ScaleLifeTimeModifier { ScaleTarget = pickup.Find("Figure")!.Transform, EndScale = new(0.01f) }],
        });
    }
}
