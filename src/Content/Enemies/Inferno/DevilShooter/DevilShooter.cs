/*
 * Defines a flying enemy, its weapon and its returning shot. Build sets the model on a common
 * enemy body and arms it with the Trident template, which in turn draws its shots from a pool of
 * Fork. A fork ignores obstacles and is turned back by two scripts: one for the border of the
 * screen, and WallBounce, which feeds the limits of the terrain to the first. The moment of the
 * shot comes from DevilShooterModel, so weapon and animation share one number.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>Flies over all obstacles. Its shot dives, skims the ground, and comes back from the edge of the view or from a wall.</summary>
static class DevilShooter
{
    /// <summary>
    /// AddSounds supplies the two sounds that the weapon and the death ask for by name.
    /// </summary>
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.DevilShooter, "devil-shooter", "inferno", Build, Portrait)
    {
        Extras = AddSounds,
    };

    /// <summary>Long enough to reach the side of a wide view and return to its middle.</summary>
    const float ShotSeconds = 5.5f;

    const float DiveDegrees = 20, Range = 8;

    static readonly Template Fork = new(() =>
    {
        var flight = new Projectile { Speed = 8 * Projectile.SpeedUnit };
        var fork = Shots.OfEnemy(Objects.New("Fork"), flight, Shots.Flame, lifetime: ShotSeconds);
        // Set after OfEnemy has been given the flight, so that it holds whatever that call has put
        // there. Obstacles then do not end the flight, and the turn at the walls is left to
        // WallBounce.
        flight.ObstacleLayers = LayerSet.None;
        return fork.BurningOut(Rig.Part("Flame", DevilShooterModel.Fork))
            .With(new GroundAlignedProjectile())
            .With(new ScreenBorderBouncingProjectile { Offset = 0.4f }).With(new WallBounce())
            .With(new Trail { Colour = Colour.Hex(Hellfire.Orange), Width = 0.5f, Life = 0.35f, Glows = false });
    });

    static readonly Template Trident = new(() =>
    {
        var trident = Objects.New("Thrower").With(new SimplePool { Builder = Fork, Size = 6, ShareWaiting = true });
        // Holds forks for reuse, since each one may be in the air for up to 5.5 seconds.
        return trident.With(new ProjectileWeapon
        {
            Automatic = false, Elevation = -DiveDegrees, DelayBeforeUse = DevilShooterModel.WindUp, StartTrigger = "Attack",
            Muzzles = [new("Prongs")], StartFeedback = trident.Playing(Sound("devil-cackle")),
            ShotFeedback = trident.Playing(Sound("enemy-shot", pitch: 1.3f), Burst(BattleEffects.MuzzleFlash, Shots.Flame)),
        });
    });

    public static SceneObject Build()
    {
        var devil = EnemyBody.Build(
            DevilShooterModel.Build(), Colour.Hex(DevilShooterModel.Skin), height: 2.4f, radius: 0.65f, dropsIn: true);
        // The borders are the one thing that still stops it, which is what lets it fly over
        // obstacles without leaving the field.
        devil.Require<CharacterMotor>().Walls = GameLayers.Borders;
        return devil.Armed(Trident).Shooting(Range).WithDeathSound("devil-squeal")
            .AsEnemy(ConcreteEnemyType.DevilShooter, Drops.Specialist);
    }

    static void AddSounds(Catalogue catalogue)
    {
        // Three syllables, each lower than the last. They last 0.08 seconds and start 0.12 apart,
        // which leaves a short gap between them.
        catalogue.AddCrowd("devil-cackle", -29, Heh(760), Heh(690).After(0.12f), Heh(620).After(0.24f));
        catalogue.AddCrowd("devil-squeal", -28, Saw(980, 0.28f).To(260, 0.26f).Vibrato(22, 0.08f).BandPass(1700, 700));

        // Each syllable falls to three quarters of its pitch, for example from 760 to 570.
        static Tone Heh(float pitch) => Saw(pitch, 0.08f).To(0.75f * pitch, 0.07f).BandPass(1500);
    }

    static IconArt Portrait(IconArt art)
    {
        Swatch skin = EnemyPalette.SwatchOf(DevilShooterModel.Skin), wings = EnemyPalette.SwatchOf(DevilShooterModel.Wings);
        return art
            .Part("M20 24L10 11 3 27l5-2 3 6 4-3 5 4zM28 24l10-13 7 16-5-2-3 6-4-3-5 4z", wings, 0.5f)
            .Part("M18 24h12l-6 15z", skin, 1).Part("M18 14L16 3l6 8zM30 14l2-11-6 8z", Bone, 0.5f).Part(Circle(24, 18.5f, 8), skin)
            .Line("M20 17l2.2 1.2M28 17l-2.2 1.2", 2.4f, Amber).Line("M21 22.4h6", 1.7f, Bone.Top)
            .Rod("M9 39h33M41 34.5h-6v9h6", 2, Paper);
    }

    /// <summary>Turns the shot back at the walls of the field or the room, if those come before the edge of the view.</summary>
    sealed class WallBounce : Script
    {
        /// <summary>
        /// One step off the order of the projectiles, so its place relative to their own update is
        /// fixed.
        /// </summary>
        protected override int Order => FrameOrder.Projectiles - 1;

        protected override void OnFrame(float dt)
        {
            // Does nothing while time stands still, or where there is no terrain or no area. The
            // area is read anew in each frame.
            if (dt <= 0 || Terrain.Instance?.Area is not { } area) return;
            // Each entry is a plane whose normal points into the field, and a place is inside
            // where x * a + z * c + d is not negative. With Min.X = -10 the first is (1, 0, 0,
            // 10): it gives 0 at x = -10 and -2 at x = -12.
            Require<ScreenBorderBouncingProjectile>().Bounce(
            [
                new(1, 0, 0, -area.Min.X), new(-1, 0, 0, area.Max.X),
                new(0, 0, 1, -area.Min.Z), new(0, 0, -1, area.Max.Z),
            ]);
        }
    }
}
