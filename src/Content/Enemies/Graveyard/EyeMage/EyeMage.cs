/*
 * Builds the mage, its weapon and the tear that the weapon sheds. When the mage shoots, the Gaze
 * starts the model's "Attack" clip, waits for the wind-up and then takes a Tear from its pool.
 * From there the tear is on its own: it is drawn to its target, gathers speed and dries up.
 * EyeMageModel supplies the figure, the wind-up and the "Head" from which the tear falls.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Rig;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>Weeps a slow tear that falls towards the robot ever faster: it catches one who flees, and misses one who crosses.</summary>
static class EyeMage
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.EyeMage, "eye-mage", "graveyard", Build, Portrait) { Extras = AddSounds };

    /// <summary>How many times its first speed a tear gains in a second.</summary>
    const float Pull = 2;

    /// <summary>
    /// A tear lives 2.2 s, and the drying is the last 0.3 s of these, not an addition.
    /// </summary>
    const float TearSeconds = 2.2f, DryingSeconds = 0.3f;

    /// <summary>
    /// Keep it above Drop: static fields are set in the order of the text, and a mesh built at once
    /// would read a colour not yet set.
    /// </summary>
    static readonly Colour Blood = Colour.Hex(0xFF3448);

    /// <summary>
    /// The pale glint sits at -z, the side towards the camera, and the part's LookAtCamera keeps it
    /// there.
    /// </summary>
    static readonly Mesh Drop = Mesh(m => m
        .Ball(new Paint(Blood, Glow: 0.9f), Vector3.Zero, new(0.72f), segments: 8)
        .Cone(new Paint(Blood, Glow: 0.9f), new(0, 0.46f, 0), new(0.56f, 0.56f, 0.56f), segments: 6)
        .Ball(Paint.Glowing(Shots.Core), new(-0.1f, 0.08f, -0.3f), new(0.22f), segments: 4));

    static readonly Template Tear = new(() =>
    {
        var drop = Part("Drop", Drop).With(new LookAtCamera());
        var trail = new Trail { Colour = Blood, Width = 0.5f, Life = 0.35f, Glows = false };
        // Starts at 3 and gains 3 * 2 = 6 a second, so one that flies straight at its target ends
        // near 3 + 6 * 2.2 = 16. The pull only adds to the motion it has, so a step to the side
        // leaves it rushing past.
        var flight = new Projectile { Speed = 3 * Projectile.SpeedUnit };
        return Shots.OfEnemy(Objects.New("Tear").Holding(drop), flight, Blood, lifetime: TearSeconds)
            .With(trail)
            .With(new ProjectileDirectionChangeToTarget { ChangeDirectionSpeed = Pull })
            .With(new LifeTimeModifiersApplier
            {
                Duration = DryingSeconds,
                LifeTimeModifiers =
                [
                    new ScaleLifeTimeModifier { ScaleTarget = drop.Transform, EndScale = new(0.1f) },
                    new TrailScalerModifier { Trail = trail, EndWidthMultiplier = 0 },
                ],
            });
    });

    static readonly Template Gaze = new(() =>
    {
        var gaze = Objects.New("Gaze").With(new SimplePool { Builder = Tear, Size = 6, ShareWaiting = true });
        // The delay is the same WindUp from which the clip gets its length, so the tear leaves as
        // the eye bursts. With 3 s between uses and 2.2 s of life, one tear is gone before the
        // mage sheds the next.
        return gaze.With(new ProjectileWeapon
        {
            Damage = 7, TimeBetweenUses = 3, Automatic = false, DelayBeforeUse = EyeMageModel.WindUp, StartTrigger = "Attack",
            Muzzles = [new("Head")], FlightHeight = 0.9f, StartFeedback = gaze.Playing(Sound("eye-sob")),
            ShotFeedback = gaze.Playing(Sound("eye-drip"), Burst(BattleEffects.MuzzleFlash, Blood)),
        });
    });

    public static SceneObject Build()
    {
        var mage = EnemyBody.Build(EyeMageModel.Build(), Colour.Hex(EyeMageModel.Robe), height: 2.3f).Armed(Gaze);
        // Rising hands over to "Seek", which must be the name of a state that Shooting makes.
        return mage.Shooting(range: 8, first: mage.Rising(then: "Seek"))
            .WithDeathSound("eye-drip", pitch: 0.5f)
            .AsEnemy(ConcreteEnemyType.EyeMage, Drops.Specialist);
    }

    static void AddSounds(Catalogue catalogue)
    {
        // Three sobs, at 0, 0.18 and 0.36 s; the last ends at 0.61 s, just inside the wind-up of
        // 0.65 s.
        catalogue.AddCrowd("eye-sob", -28,
            Triangle(520, 0.12f).To(640, 0.1f), Triangle(560, 0.12f).To(700, 0.1f).After(0.18f),
            Triangle(700, 0.25f).To(520, 0.25f).Vibrato(14, 0.04f).After(0.36f));
        catalogue.AddCrowd("eye-drip", -24, Sine(420, 0.13f).To(1500, 0.08f), Noise(0.03f, 0.4f).BandPass(2200));
    }

    /// <summary>
    /// Later shapes cover earlier ones, so the eye is laid from the white inwards to the glint, and
    /// the tear comes last.
    /// </summary>
    static IconArt Portrait(IconArt art) => art
        .Part("M17 29h14l8 15H9z", Wine, 1.5f).Part("M7 24l17 5 17-5-8 11H15z", Soot, 1)
        .Rod("M24 8V3.5M15 10l-3-4M33 10l3-4", 2.4f, Soot).Part(Circle(24, 18, 12), Paper)
        .Patch(Circle(24, 18, 7), Blood).Patch(Circle(24, 18, 3.6f), Ink).Patch(Circle(21.5f, 15.3f, 1.7f), Colour.White)
        .Part("M34 23q5 6 4 9-4 4-7.5 0-.5-3 3.5-9z", Red);
}
