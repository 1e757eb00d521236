using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;
using static Engine.Tone;

namespace Content;

/// <summary>A hook on a chain: thrown down a marked lane, it drags the robot to its thrower.</summary>
static class Hooks
{
    public const uint Iron = 0xE4E0EA;

    const int Links = 12;

    /// <summary>The radius of the flying hook at size 1.</summary>
    const float Bite = 0.3f;

    static readonly Vector2[] Outline =
    [
        new(-0.1f, 0), new(0.1f, 0), new(0.1f, 0.66f), new(0.28f, 0.8f), new(0.46f, 0.66f), new(0.38f, 0.28f),
        new(0.7f, 0.7f), new(0.3f, 1.06f), new(-0.1f, 0.8f),
    ];

    static readonly Mesh Link = Mesh(m => m.Ball(Iron, Vector3.Zero, new(0.3f, 0.14f, 0.44f), segments: 6, rings: 2));

    /// <summary>Lies flat, its eye at the origin and its bend forwards.</summary>
    public static Mesh Hook { get; } = Mesh(m => m.Extrude(Iron, Vector3.Zero, Outline, 0.18f, Forwards));

    /// <summary>The weapon that throws a hook of that size from the part "Muzzle". Its numbers come from the table.</summary>
    public static Template Thrower(float size)
    {
        var shot = new Template(() => Shot(size));
        return new(() =>
        {
            var arm = Objects.New("HookArm");
            var pool = arm.Add(new SimplePool { Builder = shot, Size = 0 });
            return arm.With(new ProjectileWeaponInitializer { Pooler = pool }).With(new ProjectileWeapon
            {
                Automatic = false, StartTrigger = "Attack", Muzzles = [new("Muzzle")],
                ShotFeedback = arm.Playing(Sound("hook-throw", pitch: 1 / MathF.Sqrt(size))),
            });
        });
    }

    /// <summary>
    /// Gives the chain to an armed enemy whose figure holds a part "Hook". Hands back the lane, which is inactive.
    /// </summary>
    /// <param name="ability">The table's name for the throw.</param>
    /// <param name="warning">Seconds in which the lane fills.</param>
    public static SceneObject AddHook(this SceneObject enemy, string ability, float size, float reach, float warning)
    {
        var lane = Warnings.Lane(Warnings.WidthOf(Bite * size));
        (lane.Length, lane.TimeToCharge) = (reach + Bite * size + Warnings.RobotRadius, warning);
        enemy.Require<Character>().Model!.Holding(lane.Object);
        SceneObject[] pieces = [.. Enumerable.Range(0, Links).Select(_ => Part("Link", Link)), Part("FlyingHook", Hook)];
        enemy.Holding(Objects.New("Chain").Scaled(size).Holding(pieces))
            .With(new HookChain
            {
                Reach = reach, Held = enemy.Find("Hook")!.Require<MeshView>(),
                Pieces = [.. pieces.Select(piece => piece.Require<MeshView>())],
            })
            .Tuned(new WeaponHandleProjectileApplier { Name = ability, HandleWeapon = enemy.Require<WeaponHandler>() });
        return lane.Object;
    }

    public static void AddSounds(Catalogue catalogue)
    {
        catalogue.AddVaried("hook-swing", -25,
            [.. new[] { 0, 0.28f, 0.52f, 0.72f }.Select(delay => Noise(0.1f).Swell(0.08f).BandPass(500, 1500, 3).After(delay))]);
        catalogue.AddVaried("hook-throw", -22,
        [
            Noise(0.25f).Swell(0.03f).BandPass(2200, 700),
            .. Enumerable.Range(0, 6)
            .Select(link => Sine(1900 + 170 * (link % 3), 0.05f, 0.4f).Fm(1.41f, 2, 0.04f).After(0.055f * link)),
        ]);
        catalogue.AddVaried("hook-catch", -19, Sine(620, 0.3f).Fm(2.76f, 2.5f, 0.15f), Triangle(140, 0.3f).To(420, 0.25f));
    }

    static SceneObject Shot(float size)
    {
        var shot = Shots.OfEnemy(Objects.New("HookShot"), new Projectile(), Shots.Flame, Bite * size);
        var touch = shot.Require<TouchDamage>();
        shot.GrantGrace();
        shot.Require<Projectile>().ImpactFeedback!.Effects.Add(Sound("hook-catch"));
        return shot.MarkingItsWay().With(new ProjectilePullTarget { DamageOnTouch = touch }).With(new HookShot())
            .With(new Trail { Colour = Shots.Flame, Width = 0.7f * size, Life = 0.12f, Glows = false });
    }
}
