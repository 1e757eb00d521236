/*
 * Runs an enemy that throws its own fist and has to wait for it. Build takes the model, arms it
 * with a weapon that fires one piercing fist, and sets up a repeating cycle: approach, warn,
 * throw, wait, catch, stalk. One ground mark is shared by the warning and the two steps after it,
 * so the lane stays in view until the fist is back. The fist's radius and reach feed both the
 * flight and the drawn lane, which keeps the two in agreement.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>Throws its fist down a lane and stands until it has come back the same way, hurting again.</summary>
static class SandGolem
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.SandGolem, "sand-golem", "desert-2", Build, Portrait)
    {
        Extras = AddSounds,
    };

    /// <summary>
    /// Range is well below Reach, so the fist flies on past a robot that stood at the edge of the
    /// range.
    /// </summary>
    const float Range = 7.5f, Warning = 0.85f;

    /// <summary>How far the fist flies before it turns.</summary>
    const float Reach = 12;

    const float FistRadius = 0.55f;

    static readonly Template Fist = new(() =>
    {
        var flight = new Projectile { Speed = 11 * Projectile.SpeedUnit };
        var fist = Shots.OfEnemy(Rig.Part("Fist", SandGolemModel.Thrown), flight, Shots.Flame, FistRadius);
        // With no obstacle layers, walls do not end the flight, and the fist can come back along
        // its lane.
        flight.ObstacleLayers = LayerSet.None;
        fist.GrantGrace();
        return fist.With(new ReverseDirectionProjectile())
            .With(new Trail { Colour = Shots.Flame, Width = 0.8f, Life = 0.25f, Glows = false });
    });

    static readonly Template Arm = new(() =>
    {
        // Held in a variable because the weapon's feedback below is made from the same object.
        var arm = Objects.New("Arm").With(new SimplePool { Builder = Fist, Size = 2, ShareWaiting = true });
        // Piercing without a practical limit keeps a hit from using up the fist, which is what
        // lets it hurt again on the way back. The muzzle is the model's "Hand", and its trigger
        // "Attack" plays the throwing clip.
        return arm
            .With(new ProjectileWeapon
            {
                Damage = 10, Automatic = false, Piercing = true, PierceCount = int.MaxValue,
                Muzzles = [new("Hand", Trigger: "Attack")], FlightHeight = 1,
                ShotFeedback = arm.Playing(Sound("sand-throw"), Burst(BattleEffects.Puff, Warnings.Dust)),
            })
            .With(new ProjectilesActiveCounter())
            .With(new ShotRecall { Reach = Reach });
    });

    static SceneObject Build()
    {
        var golem = EnemyBody.Build(SandGolemModel.Build(), Colour.Hex(SandGolemModel.Sand), height: 2.8f, radius: 0.85f).Armed(Arm);

        // The lane is marked from its body, which must therefore stay where it threw from.
        var motor = golem.Require<CharacterMotor>();
        (motor.ImpactShare, motor.Weight) = (0, 4);

        // One mark for all steps: a second one would leave the warning and the flight with
        // separate lanes.
        var lane = Lane(golem);
        var warning = new TelegraphAction { Mark = lane, Seconds = Warning, Feedback = golem.Playing(Sound("sand-pour")) };
        var marked = new StaysMarkedAction { Mark = lane };
        // Holds when no fist is out. It needs the weapon handler, so the golem must be armed
        // before this.
        var isBack = new AIDecisionSpawnedProjectile { WeaponHandler = golem.Require<WeaponHandler>(), TargetProjectileCount = 0 };
        // The throwing step has to finish before isBack is asked, because before the throw the
        // count is zero as well and the wait would end at once. The shot does not aim, so the fist
        // keeps to the lane already shown.
        return golem
            .Cycling(
                Moves.Approach(Range),
                Moves.For(Warning, warning, Moves.Pose("Charge")),
                new(new ShotsDoneDecision(), new ShootAction { Aims = false }, marked),
                new(isBack, new EmptyHandAction { Fist = golem.Find("FistR")! }, marked),
                Moves.For(0.6f, Moves.Pose("Catch"), golem.Plays(Sound("sand-catch"))),
                Moves.Stalk(1.2f))
            .WithDeathSound("sand-pour", pitch: 0.7f)
            .AsEnemy(ConcreteEnemyType.SandGolem, Drops.Giant);
    }

    static GroundMark Lane(SceneObject golem)
    {
        // The length has half a width added, as the fist's front edge runs ahead of its centre at
        // the turning point. The strip starts 0.8 before the body, level with the "Hand" the fist
        // leaves from, and hangs on the model so that it turns with it.
        float width = Warnings.WidthOf(FistRadius);
        var lane = Warnings.Strip(width, Reach + width / 2, visible: false);
        golem.Require<Character>().Model!.Holding(Objects.New("Lane").At(0, 0, 0.8f).With(lane));
        return lane;
    }

    static void AddSounds(Catalogue catalogue)
    {
        // Used for the warning and, at a lower pitch, for the death.
        catalogue.AddCrowd("sand-pour", -28,
            Noise(0.35f).Swell(0.35f).BandPass(2200, 5200), Sine(110, 0.3f, 0.3f).Swell(0.4f).To(190, 0.7f));
        catalogue.AddCrowd("sand-throw", -24,
            Noise(0.4f).Swell(0.04f).BandPass(1800, 400), Saw(170, 0.5f, 0.4f).Vibrato(13, 0.25f).LowPass(700));
        catalogue.AddCrowd("sand-catch", -25, Sine(190, 0.14f).To(80, 0.08f).Drive(2), Noise(0.2f, 0.5f).BandPass(3800, 1800));
    }

    static IconArt Portrait(IconArt art)
    {
        // Colours come from the model, so a change there also reaches the portrait.
        Swatch sand = EnemyPalette.SwatchOf(SandGolemModel.Sand), frame = EnemyPalette.SwatchOf(SandGolemModel.Frame);
        return art
            .Part("M14 9h20v9l-8 9 8 13H14l8-13-8-9z", sand, 1).Part(Block(12, 5, 24, 5) + Block(12, 39, 24, 5), frame, 1.5f)
            .Part(Block(20, 25.5f, 8, 3.5f), Yellow, 1.5f).Patch(Block(16.5f, 12.5f, 15, 6), Ink, 1)
            .Line("M19.2 14.8l2.6 1M28.8 14.8l-2.6 1", 2.2f, EnemyPortraits.Amber)
            .Part(Block(2.5f, 24, 10, 10) + Block(35.5f, 20, 10, 10), frame, 2)
            .Line("M4.8 26v3M7.5 26v3M10.2 26v3M37.8 22v3M40.5 22v3M43.2 22v3", 1.8f, Colour.Hex(SandGolemModel.Brass));
    }

    /// <summary>While the fist is out, the body lacks it.</summary>
    sealed class EmptyHandAction : BrainAction
    {
        /// <summary>
        /// Set when the action is made; it is the hand on the body, not the projectile in flight.
        /// </summary>
        public SceneObject Fist = null!;

        /// <summary>
        /// Showing and hiding are tied to entering and leaving the state, so the hand returns
        /// however the wait ends.
        /// </summary>
        public override void OnEnterState() => Show(false);
        public override void OnExitState() => Show(true);

        /// <summary>
        /// If Live gives null, nothing is assigned, so leaving the state after the hand is gone
        /// does no harm.
        /// </summary>
        void Show(bool held) => Fist.Live()?.Require<MeshView>().Visible = held;
    }
}
