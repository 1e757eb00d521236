/*
 * Makes the zombie with the nail gun: Build joins body, weapon, sight line and fire rate, and sets
 * the cycle of shuffling, approaching, aiming and firing. The shots do not aim for themselves; the
 * slow turn of the body carries the sight line and the nails with it. TurnSlowly starts that turn
 * for the firing, and StopTurning ends it when the shuffle comes round.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Rig;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>
/// Plants its feet and fires nails, ever faster, along a line that turns more slowly than the robot can circle it.
/// </summary>
static class ZombieShooter
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.ZombieShooter, "zombie-shooter", "city", Build, Portrait) { Extras = AddSounds };

    /// <summary>
    /// The sight is as wide as a nail and about as long as its flight: 11 units a second for 1.1
    /// seconds make 12.1.
    /// </summary>
    const float Range = 7.5f, SightLength = 12, NailRadius = 0.16f;

    /// <summary>
    /// Seconds of taking aim, and of firing. That ends midway between two nails, so that they are as many at any frame rate.
    /// </summary>
    const float Warning = 0.7f, Firing = 4.3f;

    /// <summary>Degrees a second while it stands. The slowest robot circles it at 31 from the end of its range.</summary>
    const float Traverse = 24;

    /// <summary>What is left of the table's time between shots when it has stood for long.</summary>
    const float ShortestPause = 0.25f;

    static readonly Mesh Spike = Mesh(m => m
        .Cone(new Paint(Colour.Hex(Shots.Core), Glow: 1), new(0, 0, 0.1f), new(0.26f, 0.9f, 0.26f), Forwards, segments: 4)
        .Cylinder(new Paint(Shots.Flame, Glow: 0.8f), new(0, 0, -0.36f), new(0.52f, 0.14f, 0.52f), Forwards, segments: 6));

    static readonly Template Nail = new(() => Shots
        .OfEnemy(Part("Nail", Spike), new Projectile { Speed = 11 * Projectile.SpeedUnit }, Shots.Flame,
            NailRadius, lifetime: 1.1f)
        .MarkingItsWay().With(new Trail { Colour = Shots.Flame, Width = 0.34f, Life = 0.14f, Glows = false }));

    static readonly Template NailGun = new(() =>
    {
        var gun = Objects.New("NailGun").With(new SimplePool { Builder = Nail, Size = 6, ShareWaiting = true });
        // The part "Muzzle" and the trigger "Attack" go by name, so both must agree with
        // ZombieShooterModel, where "Attack" plays the recoil.
        return gun.With(new ProjectileWeapon
        {
            Damage = 3, StartTrigger = "Attack", Muzzles = [new("Muzzle")], FlightHeight = 0.9f, RandomSpread = true,
            ShotFeedback = gun.Playing(Sound("nail-shot"), Burst(BattleEffects.MuzzleFlash, Shots.Flame, scale: 0.8f)),
        });
    });

    public static SceneObject Build()
    {
        // The fire rate below requires the weapon handler, and the two turning callbacks require
        // RotateTowardPlayer, so both must be on the zombie first.
        var zombie = EnemyBody.Build(ZombieShooterModel.Build().Scaled(1.15f), Colour.Hex(ZombieShooterModel.Cone), height: 2.2f)
            .Armed(NailGun).With(new RotateTowardPlayer());
        var sight = new ActivateAction { Target = SightLine() };
        zombie.Require<Character>().Model!.Holding(sight.Target);
        // Keeps between 5 and 7 units away, which is within Range, so that the approach after it
        // is soon done.
        var shuffle = new KeepDistanceAction { MinDistance = Range - 2.5f, MaxDistance = Range - 0.5f, Circles = true };
        // At 0 on the curves it has stood for long: a quarter of the pause is left, and the spread
        // is 6. At 1 it has been moving: the full pause and no spread. Standing takes as long as
        // Firing to run from one to the other, moving only 0.4 seconds.
        return zombie
            .With(new MovementControllableFireRate
            {
                WeaponHandlers = [zombie.Require<WeaponHandler>()], UpdateInterval = 0.1f, MaxMovementTime = 0.4f, MaxIdleTime = Firing,
                MultiplierCurve = Curve.Smooth((0, ShortestPause), (1, 1)), SpreadCurve = Curve.Smooth((0, 6), (1, 0)),
            })
            .Cycling(
                Moves.For(1.6f, new InvokeAction(StopTurning), shuffle) with { IsLull = true },
                Moves.Approach(Range),
                Moves.For(Warning, new TelegraphAction { Feedback = zombie.Playing(Sound("nail-pump")) }, sight,
                    Moves.Pose("Charge")),
                Moves.For(Firing, new InvokeAction(TurnSlowly), sight, new ShootAction { Aims = false }))
            .WithDeathSound(Zombie.Groan, pitch: 1.25f)
            .AsEnemy(ConcreteEnemyType.ZombieShooter, Drops.Specialist);
    }

    static void StopTurning(Brain brain) => brain.Require<RotateTowardPlayer>().StopRotate();

    /// <summary>
    /// StartRotate takes a share of the body's own speed, so a body that turns at 240 would get 24
    /// / 240 = 0.1. In the 4.3 seconds of firing that makes 103 degrees, where a robot circling at
    /// 31 makes 133.
    /// </summary>
    static void TurnSlowly(Brain brain) =>
        brain.Require<RotateTowardPlayer>().StartRotate(Traverse / brain.Require<OrientationAbility>().RotationSpeed);

    static SceneObject SightLine() =>
        Objects.New("Sight").Inactive().At(0, 0, 1).With(Warnings.Flight(NailRadius, SightLength));

    static void AddSounds(Catalogue catalogue)
    {
        catalogue.AddCrowd("nail-shot", -26, Noise(0.06f, 1.2f).HighPass(2600),
            Square(420, 0.04f, 0.5f).To(150, 0.03f).LowPass(1800));
        // The click after 0.5 seconds falls within the Warning of 0.7, shortly before the firing.
        catalogue.AddCrowd("nail-pump", -27,
            Noise(0.08f).Swell(0.4f).BandPass(1200, 4200, 3), Sine(900, 0.05f, 0.7f).Fm(1.41f, 2, 0.04f).After(0.5f));
    }

    static IconArt Portrait(IconArt art) => art
        .Part("M11 32h20l2 12H9z", Yellow, 1.5f).ZombieHead(20, 26, 17, ZombieHeads.Flushed)
        .Part("M18 2h4l6 15H12z", Orange, 0.8f).Patch("M15.7 8h8.6l1.6 4H14.1z", Colour.White)
        .Part(Block(8, 16, 24, 3.4f), Orange, 1)
        .Part(Block(36, 35.5f, 9, 3.6f), Steel, 0.5f).Part(Block(22, 33, 16, 8), EnemyPortraits.Wine, 2)
        .Part(Circle(30, 42, 3.4f), Steel);
}
