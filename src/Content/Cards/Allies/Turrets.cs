/*
 * Assembles the turrets that stand as allies: a combat turret with barrels and a laser turret with
 * a lens. Each public builder puts together a head whose parts appear by stage, and the shared
 * Build sets it on a post, adds the muzzle and legs, and passes all to AllyBody for health,
 * weapon, brain and growth. Gun and Bolt make weapon and shot templates, which the drones use too.
 * Meshes and the two standard guns are static and shared by all turrets.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Livery;
using static Content.Rig;

namespace Content;

/// <summary>
/// Guns on a post that stands above the crowd, with no face and no arms. Each level bolts something on. Several stand round the robot at
/// once, so they are smaller than it, and those that any robot can have are of grey steel with one blue lamp.
/// </summary>
static class Turrets
{
    /// <summary>
    /// Head height is in the model's own units, before Size shrinks it: 1.95 times 0.58 puts head
    /// and muzzle about 1.13 above the ground.
    /// </summary>
    const float HeadHeight = 1.95f, Size = 0.58f;

    const uint Grey = 0xB4BCC8, DarkGrey = 0x7C8494;

    /// <summary>
    /// Static fields are set from top to bottom, so the styles must stay above the meshes and shots
    /// that read them, and Pellet above Cannon.
    /// </summary>
    static readonly WeaponStyle Azure = WeaponStyle.Turret, Sand = WeaponStyle.Dred;

    static readonly Mesh Legs = Mesh(m => m
        .Cylinder(Slate, new(0, 1, 0), new(0.4f, 1.5f, 0.4f), segments: 6)
        .Round(3, () => m
            .Block(Slate, new(0, 0.28f, 0.52f), new(0.2f, 0.16f, 0.9f), new(30, 0, 0))
            .Block(Slate, new(0, 0.07f, 0.92f), new(0.36f, 0.14f, 0.3f))));

    static readonly Mesh Dome = Mesh(m => m
        .Cylinder(Grey, Vector3.Zero, new(1.25f, 0.5f, 1.25f), segments: 8, taper: 0.65f, faceted: true)
        .Cylinder(Paint.Glowing(Azure.Main), new(0, 0.3f, 0.08f), new(0.64f, 0.2f, 0.64f), segments: 8));

    /// <summary>
    /// Each mesh holds a full set of barrels, so a turret shows one of the three at a time.
    /// Neighbours need more than 0.28 between them, the width of a muzzle ring, or the rings run
    /// into each other.
    /// </summary>
    static readonly Mesh OneBarrel = Barrels(0), TwoBarrels = Barrels(-0.17f, 0.17f), ThreeBarrels = Barrels(-0.3f, 0, 0.3f);

    static readonly Mesh LensHead = Mesh(m => m
        .Cylinder(Sand.Main, Vector3.Zero, new(1.1f, 0.6f, 1.3f), segments: 6, taper: 0.7f, faceted: true)
        .Cylinder(Slate, new(0, 0, 0.85f), new(0.34f, 1, 0.34f), Forwards, segments: 8)
        .Torus(Paint.Glowing(Sand.Main), new(0, 0, 1.1f), new(0.54f, 0.12f, 0.54f), Forwards, segments: 8, sides: 4));

    static readonly Mesh Coil = Mesh(m => m
        .Torus(Paint.Glowing(Sand.Pale), Vector3.Zero, new(0.66f, 0.12f, 0.66f), Forwards, segments: 8, sides: 4));

    static readonly Mesh SteelPods = Pods(DarkGrey, Grey), SandPods = Pods(Slate, Paint.Glowing(Sand.Main));

    static readonly Mesh Mast = Mesh(m => m
        .Cylinder(Slate, new(0, 0.5f, -0.42f), new(0.1f, 0.6f, 0.1f), segments: 4)
        .Cone(DarkGrey, new(0, 0.8f, -0.42f), new(0.48f, 0.2f, 0.48f), new(-130, 0, 0), segments: 8));

    static readonly Template Pellet = RobotShots.Shot("Pellet", Azure, speed: 24, radius: 0.25f, wake: (0.24f, 0.12f),
        (m, hot) => m.Ball(hot, Vector3.Zero, new(0.26f, 0.26f, 0.5f), segments: 5, rings: 3));

    /// <summary>
    /// Built once as templates, so turrets without numbers of their own share them.
    /// </summary>
    static readonly Template Cannon = Gun(Pellet, Azure, "turret-shot", pitch: 1.4f), Lens = Gun(Bolt(Sand), Sand, "shock", pitch: 1.5f);

    /// <summary>
    /// Counts up for as long as the program runs and is never reset, so the seats are named
    /// "CombatTurret 0", "CombatTurret 1" and so on.
    /// </summary>
    static int built;

    /// <summary>
    /// The receiver must be added before Wire, because TakeOwnSeat requires it. The overload with a
    /// fixed stage has no receiver and takes no seat.
    /// </summary>
    public static SceneObject Combat() => Combat(Azure, Cannon).With(new CargoTransformReceiver()).Wire(TakeOwnSeat);

    /// <summary>At a stage of its own, with these numbers.</summary>
    /// <param name="pause">Seconds between its shots.</param>
    public static SceneObject Combat(int stage, float damage, float pause)
    {
        // A changed copy, so the shared style keeps its own stage. The gun is also a new template
        // at each call, since its damage and pause belong to this turret alone.
        var style = Azure with { FixedStage = stage };
        return Combat(style, Gun(Pellet, style, "turret-shot", pitch: 1.4f, gun => (gun.Damage, gun.TimeBetweenUses) = (damage, pause)));
    }

    /// <summary>
    /// Both ends of a stage range count. Barrels replace one another without gap or overlap: one at
    /// stage 1, two at 2 and 3, three from 4 on. The pods are added from 3 and stay.
    /// </summary>
    static SceneObject Combat(WeaponStyle style, Template gun) => Build("CombatTurret", style, gun, Part("Head", Dome).Holding(
        Part("OneBarrel", OneBarrel, AlliedTrim).FromStage(1, until: 1),
        Part("TwoBarrels", TwoBarrels, AlliedTrim).FromStage(2, until: 3),
        Part("ThreeBarrels", ThreeBarrels, AlliedTrim).FromStage(4),
        Part("Pods", SteelPods, AlliedTrim).FromStage(3)));

    public static SceneObject Laser() => Build("LaserTurret", Sand, Lens, Part("Head", LensHead).Holding(
        Part("Coil", Coil, AlliedTrim).At(0, 0, 0.85f).FromStage(2),
        Part("Pods", SandPods, AlliedTrim).FromStage(3),
        Part("SecondCoil", Coil, AlliedTrim).At(0, 0, 0.6f).Scaled(1.2f).FromStage(4)));

    /// <summary>A fast ray with a long trail.</summary>
    public static Template Bolt(WeaponStyle style) =>
        RobotShots.Shot("LaserBolt", style, speed: 45, radius: 0.45f, wake: (0.42f, 0.25f), lifetime: 0.3f,
            shape: (m, hot) => m.Ball(hot, Vector3.Zero, new(0.26f, 0.26f, 1.7f), segments: 6, rings: 4));

    /// <param name="tune">Sets the numbers of a gun that no record does.</param>
    public static Template Gun(Template shot, WeaponStyle style, string sound, float pitch, Action<Weapon>? tune = null) => new(() =>
    {
        // The pool sits on the gun's own object and makes its shots from the given template.
        var gun = Objects.New("TurretGun").With(new SimplePool { Builder = shot, Size = 6, ShareWaiting = true });
        var weapon = new ProjectileWeapon
        {
            Muzzles = [new("Muzzle")],
            ShotFeedback = gun.Playing(Sound(sound, volume: 0.5f, pitch), Burst(BattleEffects.MuzzleFlash, style.Light, scale: 0.8f)),
        };
        // Runs after the defaults, so it may override them, and again for each gun that the
        // template builds.
        tune?.Invoke(weapon);
        return gun.With(weapon);
    });

    static SceneObject Build(string name, WeaponStyle style, Template gun, SceneObject head)
    {
        head.At(0, HeadHeight).Holding(Part("Mast", Mast, AlliedTrim).FromStage(5));
        // The fold sits on Top and not on the model, because it overwrites the scale of its object
        // in each frame and would wipe out Size. The muzzle stays outside Top: folded to 0.02, it
        // would sink almost to the ground and shots would start there.
        var model = Objects.New("Model").Scaled(Size)
            .Holding(Objects.New("Top").Holding(head).With(new FoldsUnderRobot()), Objects.New("Muzzle").At(0, HeadHeight, 1.2f));
        // Apart from the model, so that the legs do not turn with the aim. They therefore need
        // Size themselves, on the inner part, where the fold on Stand cannot overwrite it.
        var legs = Objects.New("Stand").Holding(Part("Legs", Legs, Allied).Scaled(Size)).With(new FoldsUnderRobot());
        // The callers make the head without a material; it is set here for both kinds.
        head.Require<MeshView>().SharedMaterial = Allied;
        return AllyBody.Build(name, gun, model, legs).Guarding().Growing(style, head, sizeStep: 0.03f);
    }

    /// <summary>By name: those of one name would share one.</summary>
    static void TakeOwnSeat(SceneObject turret) => turret.Require<CargoTransformReceiver>().AbilityId = $"{turret.Name} {built++}";

    static Mesh Barrels(params float[] places) => Mesh(m =>
    {
        foreach (float x in places)
        {
            // Tubes end at 1.2, where Build puts the one muzzle. It lies in the middle, so shots
            // start there however many barrels show.
            m.Cylinder(Slate, new(x, 0, 0.8f), new(0.22f, 0.8f, 0.22f), Forwards, segments: 5)
                .Cylinder(Grey, new(x, 0, 1.16f), new(0.28f, 0.16f, 0.28f), Forwards, segments: 5);
        }
    });

    static Mesh Pods(Paint body, Paint tips) => Mesh(m => m.Mirrored(() => m
        .Block(body, new(0.68f, 0.12f, -0.1f), new(0.34f, 0.36f, 0.7f))
        .Cone(tips, new(0.68f, 0.12f, 0.38f), new(0.26f, 0.28f, 0.26f), Forwards, segments: 5)));
}
