using ActionKit;
using Game;
using static Content.Feedbacks;
using static Engine.Tone;

namespace Content;

/// <summary>Takes root in sight of the robot and fires fans of three, four and three needles, each into the last one's gaps.</summary>
static class BigCactus
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.BigCactus, "big-cactus", "desert", Build, Portrait)
    {
        Extras = AddSounds,
    };

    const float Range = 9, Warning = 0.75f;

    /// <summary>Degrees between two needles of a fan.</summary>
    const float Gap = 24;

    /// <summary>Seconds between fans: time to walk from one gap to the next.</summary>
    const float FanInterval = 0.7f;

    static readonly WaveShotData Three = new(new(0, 2 * Gap, 0), 3), Four = new(new(0, 3 * Gap, 0), 4);

    static readonly Mesh Thorn = Rig.Mesh(m => m
        .Lathe(new Paint(Colour.Hex(0xFF3A1F), Glow: 0.8f), Vector3.Zero,
            [new(0, -0.55f), new(0.24f, -0.25f), new(0, 0.75f)], Rig.Forwards, segments: 4));

    static readonly Template Needle = new(() =>
    {
        var flight = new Projectile { Speed = 7 * Projectile.SpeedUnit };
        var needle = Shots.OfEnemy(Rig.Part("Needle", Thorn), flight, Shots.Flame, radius: 0.15f, lifetime: 2.4f);

        // From close by, a whole fan would hit at once.
        needle.GrantGrace();
        return needle.With(new Trail { Colour = Shots.Flame, Width = 0.22f, Life = 0.2f, Glows = false });
    });

    static readonly Template Needles = new(() =>
    {
        var gun = Objects.New("Needles").With(new SimplePool { Builder = Needle, Size = 10, ShareWaiting = true });
        return gun
            .With(new ProjectileWeapon
            {
                Damage = 5, Automatic = false, BurstMode = true, BurstLength = 3, BurstInterval = FanInterval,
                Spread = Three.Spread, ProjectilesPerShot = Three.ProjectilePerShot,
                Muzzles = [new("Mouth", Trigger: "Attack")], FlightHeight = 1,
                ShotFeedback = gun.Playing(Sound("cactus-needles"), Burst(BattleEffects.MuzzleFlash, Shots.Flame)),
            })
            .With(new ChangeWaveShotData { Waves = [Four, Three, Three] });
    });

    static SceneObject Build()
    {
        var cactus = EnemyBody.Build(BigCactusModel.Build().Scaled(1.1f), Colour.Hex(BigCactusModel.Palette.Main), 2.5f, radius: 0.75f)
            .Biting().Armed(Needles);
        cactus.Require<CharacterMotor>().ImpactShare = 0.15f;

        var fan = Warnings.Arc(radius: 3.4f, Four.Spread.Y, visible: false);
        cactus.Require<Character>().Model!.Holding(Objects.New("Fan").With(fan));
        var warning = new TelegraphAction { Mark = fan, Seconds = Warning, Feedback = cactus.Playing(Sound("cactus-swell")) };
        return cactus
            .Cycling(
                Moves.Approach(Range),
                Moves.For(Warning, warning, Moves.Pose("Charge")),
                new(new ShotsDoneDecision(), new ShootAction { Aims = false }),
                Moves.Rest(0) with { Until = new TimeInStateDecision(1.8f, 2.6f) })
            .Tuned(new DamageOnTouchApplier { Name = "Prickles", Target = Moves.BiteOf(cactus) })
            .WithDeathSound("cactus-squish", pitch: 0.65f)
            .AsEnemy(ConcreteEnemyType.BigCactus, Drops.Specialist);
    }

    static void AddSounds(Catalogue catalogue)
    {
        catalogue.AddCrowd("cactus-swell", -28,
            Triangle(130, 0.1f).Swell(0.6f).To(330, 0.7f).Vibrato(24, 0.08f), Noise(0.1f, 0.4f).Swell(0.6f).BandPass(600, 1800));
        catalogue.AddCrowd("cactus-needles", -26,
            Noise(0.06f, 0.8f).HighPass(3500), Pluck(880, 0.1f), Pluck(1170, 0.1f, 0.8f).After(0.025f),
            Pluck(1480, 0.1f, 0.6f).After(0.05f));
    }

    static IconArt Portrait(IconArt art)
    {
        var palette = BigCactusModel.Palette;
        var green = EnemyPalette.SwatchOf(palette.Main);
        return art
            .Rod("M20 35H10q-3 0-3-3V22M28 31h10q3 0 3-3V17", 6.5f, green)
            .Part("M16.5 44L15 17q0-9 9-9t9 9l-1.5 27z", green, 1)
            .Patch(IconArt.Circle(24, 30, 2.3f), Theme.Ink).Scowl(21)
            .Blossom(palette, 24, 8, 6).Blossom(palette, 7, 18, 4.5f).Blossom(palette, 41, 13, 4.5f);
    }
}
