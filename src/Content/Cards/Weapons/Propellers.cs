using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Livery;
using static Content.Rig;
using static Content.SpotParts;

namespace Content;

/// <summary>Steel scythes round a brass hub, which circle the robot.</summary>
static class Propellers
{
    public const string BladeAddress = "weapons/propellers/blade";

    const float Height = 0.7f, Radius = 0.7f;

    static readonly Vector2[] Scythe =
        [new(-0.16f, 0.1f), new(-0.3f, 0.45f), new(-0.14f, 0.74f), new(0.36f, 0.82f), new(0.1f, 0.52f), new(0.16f, 0.1f)];

    static readonly Mesh Rotor = Mesh(m => m
        .Round(3, () => m.Extrude(0xEEF2FA, Vector3.Zero, Scythe, 0.08f, Forwards))
        .Cylinder(Blue, new(0, 0.04f, 0), new(0.52f, 0.2f, 0.52f), segments: 8)
        .Ball(Paint.Glowing(Sprays.Yellow), new(0, 0.16f, 0), new(0.26f), segments: 6));

    static readonly AnimationGraph Whirling = Turning(0.35f);

    public static SceneObject Ring() => Objects.New("Propellers")
        .With(new SimplePool()).As(out SimplePool pool)
        .With(new SpinningWeapon { Pooler = pool, SpinningObjectTemplate = BladeAddress });

    public static SceneObject Blade()
    {
        var look = Objects.New("Look").At(0, Height).Holding(Part("Rotor", Rotor))
            .With(new Animator { Graph = Whirling })
            .With(new Trail { Colour = Colour.White.WithAlpha(0.6f), Width = 1.1f, Life = 0.22f, Glows = false });
        var touch = new TouchDamage { TargetLayers = GameLayers.Prey, Knockback = KnockbackStyle.AddForce, KnockbackForce = new(0, 0, 9) };
        var blade = Objects.New("Propeller").OnLayer(GameLayers.PlayerShot).Holding(look)
            .With(new SphereCollider { IsTrigger = true, Radius = Radius, Centre = Vector3.Up * Height })
            .With(new PooledObject())
            .With(touch)
            .With(new SpinningObject { DamageOnTouch = touch })
            .With(new FeedbackPlayer(Grows(look), Sound("propeller")) { PlaysWhenActivated = true });
        look.Playing(Sound("slice"), Burst(BattleEffects.Glint, Shots.Yellow));
        return blade.Wire(root =>
        {
            var cut = root.Find("Look")!.Require<FeedbackPlayer>();
            root.Require<TouchDamage>().HitDamageable.AddFixed(_ => cut.Play());
        });
    }
}
