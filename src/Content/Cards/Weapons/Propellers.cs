/*
 * Builds the blades that circle the robot and the weapon that carries them. Ring gives a
 * SpinningWeapon a pool and the address under which CardWeapons registers Blade. Blade puts the
 * parts of all stages on one rotor, leaves the choice among them to WeaponGrowth, and ties each
 * hit to a sound and a glint. The meshes are static, so all blades share them.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Livery;
using static Content.Rig;
using static Content.SpotParts;

namespace Content;

/// <summary>Steel scythes round a dark hub, which circle the robot.</summary>
static class Propellers
{
    public const string BladeAddress = "weapons/propellers/blade";

    /// <summary>
    /// The height serves both the look and the collider, so that the hit sphere stays centred on
    /// what is drawn.
    /// </summary>
    const float Height = 0.7f, Radius = 0.7f;

    /// <summary>
    /// The outline starts and ends about 0.19 from the axis, inside the hub that Scythes adds,
    /// which covers the joint. The tip reaches about 0.9.
    /// </summary>
    static readonly Vector2[] Scythe =
        [new(-0.16f, 0.1f), new(-0.3f, 0.45f), new(-0.14f, 0.74f), new(0.36f, 0.82f), new(0.1f, 0.52f), new(0.16f, 0.1f)];

    static readonly WeaponStyle Style = WeaponStyle.Blades;
    /// <summary>
    /// Needs Scythe and Style above it, since static fields are set in the order of the text and
    /// Scythes reads both.
    /// </summary>
    static readonly Mesh Two = Scythes(2), Three = Scythes(3), Five = Scythes(5);

    /// <summary>The air behind each scythe's tip.</summary>
    static readonly Mesh Streaks = Mesh(m => m
        .Round(3, () => m.Sheet(Paint.Plain(Ivory), Crescent())));

    static readonly Mesh Rim = Mesh(m => m
        .Torus(Ivory, new(0, 0.06f, 0), new(1.05f, 0.08f, 1.05f), segments: 12, sides: 3));

    static readonly AnimationGraph Whirling = Turning(0.35f);

    public static SceneObject Ring() => Objects.New("Propellers")
        .With(new SimplePool()).As(out SimplePool pool)
        .With(new SpinningWeapon { Pooler = pool, SpinningObjectTemplate = BladeAddress });

    public static SceneObject Blade()
    {
        // Each stage shows one set of scythes: two at stage 1, three at 2 and 3, five from 4 on. A
        // gap between these ranges would leave a bare hub, and an overlap would show two sets at
        // once.
        var rotor = Objects.New("Rotor").Holding(
            Part("Two", Two, Trim).FromStage(1, until: 1),
            Part("Three", Three, Trim).FromStage(2, until: 3),
            Part("Five", Five, Trim).FromStage(4),
            Part("Rim", Rim, Modest).FromStage(3),
            Part("Streaks", Streaks, Sheer(0.75f)).At(0, 0.05f),
            Sprays.Layered("Sparks", Sprays.Streaks(0, width: 0.08f, speed: (4, 7), lift: (0, 2), Style.Main).Steady(14)).FromStage(5));
        var look = Objects.New("Look").At(0, Height).Holding(rotor)
            .With(new Animator { Graph = Whirling })
            .With(new Trail { Colour = Style.Light.WithAlpha(0.22f), Width = 0.8f, Life = 0.22f, Glows = false });
        var touch = new TouchDamage { TargetLayers = GameLayers.Prey, Knockback = KnockbackStyle.AddForce, KnockbackForce = new(0, 0, 9) };
        var blade = Objects.New("Propeller").OnLayer(GameLayers.PlayerShot).Holding(look)
            .With(new SphereCollider { IsTrigger = true, Radius = Radius, Centre = Vector3.Up * Height })
            .With(new PooledObject())
            .With(touch)
            .With(new SpinningObject { DamageOnTouch = touch })
            .With(new FeedbackPlayer(Grows(look), Sound("propeller")) { PlaysWhenActivated = true });
        look.Playing(Sound("slice"), Burst(BattleEffects.Glint, Style.Light));
        // Growing takes the root as its body, so the object with the collider is scaled and not
        // the look alone: at stage 5 by 1 + 0.08 * 4 = 1.32. A hit must start the look's
        // FeedbackPlayer, found by name, because the root has another, which plays on activation.
        return blade.Growing(Style, blade, sizeStep: 0.08f).Wire(root =>
        {
            var cut = root.Find("Look")!.Require<FeedbackPlayer>();
            root.Require<TouchDamage>().HitDamageable.AddFixed(_ => cut.Play());
        });
    }

    /// <summary>Thins out against the turn.</summary>
    static Vector2[] Crescent()
    {
        const int Steps = 8;
        const float Length = 75, Outside = 1.08f, Width = 0.12f;

        // Runs along the outer edge from the tail at -75 degrees to the head at 0, then back along
        // the inner edge. The width between them is 0.12 at the head, 0.06 at step 4 and nothing
        // at step 8, which the way back leaves out because it would repeat the first point.
        return
        [
            .. Enumerable.Range(0, Steps + 1).Select(i => At(Steps - i, Outside)),
            .. Enumerable.Range(0, Steps).Select(i => At(i, Outside - Width * (1 - (float)i / Steps))),
        ];

        static Vector2 At(int step, float radius) => Vector3.FromYaw(-Length * step / Steps).XZ * radius;
    }

    /// <summary>
    /// The copies stand 360 / count degrees apart, 72 for five. The hub is outside Round and so is
    /// made once.
    /// </summary>
    static Mesh Scythes(int count) => Mesh(m => m
        .Round(count, () => m.Extrude(0xD6DEE8, Vector3.Zero, Scythe, 0.08f, Forwards))
        .Cylinder(Slate, new(0, 0.04f, 0), new(0.46f, 0.2f, 0.46f), segments: 6)
        .Cone(Style.Deep, new(0, 0.22f, 0), new(0.26f, 0.2f, 0.26f), segments: 6));
}
