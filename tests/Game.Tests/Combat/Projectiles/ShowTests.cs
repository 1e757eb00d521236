/*
 * Checks the visible side of projectiles: landing marks, a burst on impact and a blast model
 * scaled to its collider. Objects are built whole, with each component handed the others it works
 * with, and then spawned, struck or copied. Positions are compared within a margin, since a
 * landing or an impact is noticed on a frame and not at its exact moment.
 */
using ActionKit;

namespace Game.Tests;

/// <summary>What is seen of projectiles and hurts nobody.</summary>
public class ShowTests : ShootingRange
{
    [Fact]
    public void Each_throw_of_a_ring_is_marked_where_it_lands()
    {
        // The predictor is added last because it needs both the spawner and the marker pool, which
        // As has to fetch first.
        var ring = Mount<ProjectileAroundSpawner>(() => Objects.New("Ring")
            .With(new SimplePool { Builder = new(() => Bullet(new BallisticProjectile { LaunchForce = 6 })) }).As(out SimplePool throws)
            .With(new ProjectileAroundSpawner { ProjectilePooler = throws, Count = 3, VerticalAngle = 30 })
            .As(out ProjectileAroundSpawner spawner)
            .Holding(Objects.New("Markers")
                .With(new SimplePool { Builder = new(() => Objects.New("Marker").With(new ProjectileOnGroundTarget())) })
                .As(out SimplePool markers))
            .With(new SpawnAroundProjectilePredictor { Spawner = spawner, TargetPooler = markers }));

        ring.SpawnAround();
        // Taken straight after the spawn, since Flying is empty once the throws have landed.
        var (thrown, marks) = (Flying, Objects.All<ProjectileOnGroundTarget>());
        PlayUntil(() => Flying.Count == 0);

        // Only the place on the ground is compared; the height of the mark does not matter here.
        for (int i = 0; i < 3; i++) Near(thrown[i].Transform.Position.Flat, marks[i].Transform.Position.Flat, within: 0.15f);
    }

    [Fact]
    public void A_mark_may_outlast_the_landing()
    {
        var look = Objects.New("Look").Inactive();
        var mark = Objects.New("Mark").Add(new LingeringGroundTarget { TargetVisual = look, DelayedHide = true, HideDelay = 0.5f });
        var stone = Objects.Build(() => Bullet(new BallisticProjectile())).Require<Projectile>();
        mark.SetProjectile(stone);
        // Switching the stone off stands in for its landing. The mark and its look must then last
        // for the delay of 0.5 s, so they are there at 0.4 s and gone at 0.6 s.
        stone.Object.Active = false;

        Play(0.4f);
        Assert.Equal((true, true), (mark.Object.Active, look.Active));
        Play(0.2f);
        Assert.Equal((false, false), (mark.Object.Active, look.Active));
    }

    [Fact]
    public void A_shot_for_show_bursts_on_a_wall_and_tells_only_those_who_watch_its_layer()
    {
        Objects.Build(() => Objects.New("Wall").At(0, 1, 5).OnLayer(Cast.GroundLayer).With(new BoxCollider { Size = new(4, 6, 1) }));
        var burst = Address("burst", () => Objects.New("Burst").With(new ParticleEffect()));
        // The shot carries two detectors that differ only in their mask, one for the ground and
        // one for enemies.
        var shot = Objects.Build(() => Objects.New("Shot").At(0, 3)
            .With(new SphereCollider { Radius = 0.1f }).With(new Body { UsesGravity = false })
            .With(new CollisionDetection { Mask = LayerSet.Of(Cast.GroundLayer) }).With(new CollisionDetection { Mask = Cast.Enemies })
            .With(new ProjectileMove { Speed = 10, HitTemplate = burst }));
        List<LayerSet> told = [];
        // Each detector reports its own mask, so the list shows which of them was told and how
        // often.
        foreach (var watcher in shot.GetAll<CollisionDetection>()) watcher.CollisionEnterEvent.Add(() => told.Add(watcher.Mask));

        PlayUntil(() => !shot.IsLive(), mostSeconds: 1);

        Assert.Equal([LayerSet.Of(Cast.GroundLayer)], told);
        // The wall is 1 thick and centred on 5, so its near face, where the burst belongs, is at
        // 4.5.
        Near(new(0, 3, 4.5f), Objects.Named("Burst")!.Transform.Position, within: 0.15f);
    }

    [Fact]
    public void A_copy_of_a_blast_scales_its_own_model_to_its_own_sphere()
    {
        var blast = Objects.Build(() => Objects.New("Blast").With(new SphereCollider()).As(out SphereCollider area)
            .Holding(Objects.New("Look").As(out var look))
            .With(new ColliderRadiusToScale { Collider = area, Target = look.Transform, Ratio = 0.5f }));
        var copy = Objects.Copy(blast);
        // Only the copy's sphere changes, so the two blasts can be told apart by their models.
        copy.Require<SphereCollider>().Radius = 3;

        copy.Require<ColliderRadiusToScale>().ScaleTarget();

        // The original's look stays at 1, which requires the copy's component to point at the
        // copy's own sphere and model.
        Assert.Equal([Vector3.One, new(3)], new[] { blast, copy }.Select(one => one.Find("Look")!.Transform.LocalScale));
    }
}
