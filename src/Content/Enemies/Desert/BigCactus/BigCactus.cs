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

    const float Range = 9, Warning = 0.75f, WedgeRadius = 3.4f;

    /// <summary>How a needle flies: units a second, and seconds of its flight.</summary>
    const float Speed = 7, Lifetime = 2.4f, NeedleRadius = 0.15f;

    /// <summary>Degrees between two needles of a fan.</summary>
    const float Gap = 24;

    /// <summary>Seconds between fans: time to walk from one gap to the next.</summary>
    const float FanInterval = 0.7f;

    static readonly WaveShotData Three = new(new(0, 2 * Gap, 0), 3), Four = new(new(0, 3 * Gap, 0), 4);

    static readonly Mesh Thorn = Rig.Mesh(m => m
        .Lathe(new Paint(Colour.Hex(0xFF3A1F), Glow: 0.8f), Vector3.Zero,
            [new(0, -0.6f), new(0.28f, -0.25f), new(0, 0.85f)], Rig.Forwards, segments: 4)
        .Lathe(Paint.Glowing(Shots.Core), new(0, 0.16f, 0),
            [new(0, -0.4f), new(0.15f, -0.2f), new(0, 0.5f)], Rig.Forwards, segments: 4));

    static readonly Template Needle = new(() =>
    {
        var flight = new Projectile { Speed = Speed * Projectile.SpeedUnit };
        var needle = Shots.OfEnemy(Rig.Part("Needle", Thorn), flight, Shots.Flame, NeedleRadius, Lifetime);

        // From close by, a whole fan would hit at once.
        needle.GrantGrace();
        return needle.MarkingItsWay().With(new Trail { Colour = Shots.Flame, Width = 0.22f, Life = 0.2f, Glows = false });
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
            .With(new ChangeWaveShotData { Waves = [Four, Three, Three] })
            .With(new FanWays());
    });

    static SceneObject Build()
    {
        var cactus = EnemyBody.Build(BigCactusModel.Build().Scaled(1.1f), Colour.Hex(BigCactusModel.Palette.Main), 2.5f, radius: 0.75f)
            .Biting().Armed(Needles);
        cactus.Require<CharacterMotor>().ImpactShare = 0.15f;

        var fan = Warnings.Arc(WedgeRadius, Four.Spread.Y, visible: false);
        var rays = Objects.New("Rays").Inactive().Holding(Enumerable.Range(-1, Three.ProjectilePerShot).Select(Ray));
        cactus.Require<Character>().Model!.Holding(Objects.New("Fan").With(fan), rays);
        var warning = new TelegraphAction { Mark = fan, Seconds = Warning, Feedback = cactus.Playing(Sound("cactus-swell")) };
        return cactus
            .Cycling(
                Moves.Approach(Range),
                Moves.For(Warning, warning, new ActivateAction { Target = rays }, Moves.Pose("Charge")),
                new(new ShotsDoneDecision(), new ShootAction { Aims = false }, new StaysMarkedAction { Mark = fan }),
                Moves.Rest(0) with { Until = new TimeInStateDecision(1.8f, 2.6f) })
            .Tuned(new DamageOnTouchApplier { Name = "Prickles", Target = Moves.BiteOf(cactus) })
            .WithDeathSound("cactus-squish", pitch: 0.65f)
            .AsEnemy(ConcreteEnemyType.BigCactus, Drops.Specialist);
    }

    /// <summary>The way of one of the first needles, from the wedge on.</summary>
    static SceneObject Ray(int index)
    {
        var ray = MarkedWay.Strip(Warnings.WidthOf(NeedleRadius));
        (ray.Length, ray.Pivot) = (Speed * Lifetime - WedgeRadius, new(0, (Speed * Lifetime + WedgeRadius) / 2));
        return Objects.New("Ray").Turned(0, index * Gap, 0).With(ray);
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

    /// <summary>
    /// The first fan has its whole way marked, and each other as far as the one before it has come: never two on one ground, or no gap
    /// would show.
    /// </summary>
    sealed class FanWays : ProjectileWeaponListener
    {
        /// <summary>How many fans of the burst are still to come.</summary>
        int fansLeft;

        protected override void OnActivated()
        {
            base.OnActivated();
            fansLeft = 0;
            Listen(Weapon!.Shot, Count);
        }

        void Count(int left) => fansLeft = left;

        protected override void OnProjectileSpawned(Projectile needle) =>
            needle.Require<ShotWay>().Most = fansLeft == 0 ? float.PositiveInfinity : FanInterval * Speed;
    }
}
