/*
 * Defines the ice golem: its weapon, the trail it marks, its cycle of moves, its sounds and its
 * portrait. Build takes the figure from IceGolemModel, arms it with Lungs, and hangs the mouth and
 * the trail on the model. In a cycle the golem approaches, breathes in while the trail shows,
 * fires a burst of Puff projectiles, waits for the last to pass, then rests and stalks. The marks
 * from Dot and the flight of a Puff are worked out apart from the same Swing, Wavelength and
 * Reach, so tune those constants and not one of their users.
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

/// <summary>Marks a winding trail and breathes frost along it, which freezes the robot for a moment. The bends are safe.</summary>
static class IceGolem
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.IceGolem, "ice-golem", "arctic", Build, Portrait) { Extras = AddSounds, Rim = Colour.Hex(0xA8F0FF) };

    /// <summary>
    /// Must stay well below Grace: with 0.5 s frozen out of 1.4 s without harm, the robot has 0.9 s
    /// to step off the trail.
    /// </summary>
    public const float FreezeSeconds = 0.5f;

    /// <summary>How far the breath swings to either side.</summary>
    public const float Swing = 1.7f;

    /// <summary>The length of a whole swing there and back.</summary>
    public const float Wavelength = 7;

    /// <summary>How far the breath goes.</summary>
    public const float Reach = 1.5f * Wavelength;

    /// <summary>From its middle to where the breath begins.</summary>
    public const float MouthAhead = 0.9f;

    /// <summary>
    /// Range is 3 units less than Reach, so a robot at the edge of it cannot simply step back out
    /// of the breath.
    /// </summary>
    const float Range = 7.5f, Speed = 7, PuffRadius = 0.25f;
    /// <summary>
    /// 21 dots over 10.5 units leave 0.5 between neighbours, 14 to a wavelength.
    /// </summary>
    const int Puffs = 8, TrailDots = 21;

    /// <summary>The trail stays marked this long after the breath, until the last of that has passed.</summary>
    const float LastPuffSeconds = Reach / Speed;

    /// <summary>Longer than the breath takes to pass, so that a frozen robot is not frozen again by the next puff.</summary>
    const float Grace = 1.4f;

    static readonly Colour Frost = Colour.Hex(0xFF4A6E);

    static readonly Mesh Flake = Mesh(m => m
        .Ball(new Paint(Frost, Glow: 0.6f), Vector3.Zero, new(0.7f), segments: 6, rings: 3, faceted: true)
        .Round(6, () => m.Cone(0xFFFFFF, new(0, 0, 0.42f), new(0.24f, 0.36f, 0.2f), Forwards, segments: 3)));

    /// <summary>
    /// A whole turn, so the loop closes without a jump.
    /// </summary>
    static readonly AnimationGraph Whirling = new(AnimationClip.Loop("Whirl", 0.7f).Turn("Flake", Beat.Roll, y: 360));

    static readonly Template Puff = new(() =>
    {
        var look = Objects.New("FrostPuff").Holding(Part("Flake", Flake)).With(new Animator { Graph = Whirling });
        // A lifetime of 10.5 / 7 = 1.5 s ends the puff where the trail ends.
        var puff = Shots.OfEnemy(look, new Projectile { Speed = Speed * Projectile.SpeedUnit }, Frost, PuffRadius, Reach / Speed);
        // Shots.OfEnemy has already put a TouchDamage on the puff; this changes that one and hands
        // it to the freezing applier below.
        var touch = puff.Require<TouchDamage>();
        (touch.InvincibilityDuration, touch.Knockback) = (Grace, default);
        // The multiplier turns distance into phase: Tau / 7 is about 0.9 radians a unit, a full
        // swing in 7 units, as in Dot.
        return puff.MarkingItsWay(most: 0)
            .With(new SnakeProjectileTrajectory { Amplitude = Swing, Multiplier = MathF.Tau / Wavelength })
            .With(new DamageOnTouchEffectsApplier
            {
                DamageOnTouch = touch, StatusEffects = [new() { EffectType = StatusEffectType.Freeze, Duration = FreezeSeconds }],
            });
    });

    static readonly Template Lungs = new(() =>
    {
        // Made before the weapon, because the start feedback is attached to this same object.
        var lungs = Objects.New("Lungs").With(new SimplePool { Builder = Puff, Size = 0, ShareWaiting = true });
        // The interval is 0.8 * 1 / 8 = 0.1 s, so the eighth puff leaves 0.7 s after the first,
        // while the mouth is still open. "Attack" starts the model's clip for breathing out, and
        // "Mouth" names the object that Build adds.
        return lungs.With(new ProjectileWeapon
        {
            Damage = 10, Automatic = false, BurstMode = true, BurstLength = Puffs, BurstInterval = 0.8f * IceGolemModel.Exhale / Puffs,
            StartTrigger = "Attack", Muzzles = [new("Mouth")], StartFeedback = lungs.Playing(Sound("frost-breath")),
        });
    });

    public static SceneObject Build()
    {
        var golem = EnemyBody.Build(IceGolemModel.Build(), Colour.Hex(IceGolemModel.Slab), height: 2.6f, radius: 0.95f).Armed(Lungs);
        // Inactive until a state runs the action that shows it. Counting from 1 puts the first dot
        // 0.5 ahead of the mouth and the last at Reach.
        var trail = Objects.New("Trail").Inactive().Holding(Enumerable.Range(1, TrailDots).Select(Dot));
        // Both hang on the model at the same distance ahead, so they turn with the golem and the
        // trail begins right below the mouth.
        golem.Require<Character>().Model!.Holding(Objects.New("Mouth").At(0, 0.8f, MouthAhead), trail.At(0, 0, MouthAhead));
        // One action listed in three states in a row, which keeps the trail up from the first
        // breath in until the last puff has passed.
        var marked = new ActivateAction { Target = trail };
        var warning = new TelegraphAction { Feedback = golem.Playing(Sound("frost-inhale")) };
        // Shooting does not aim: the breath has to follow the trail as marked, even if the robot
        // has moved on.
        return golem.Cycling(
                Moves.Approach(Range),
                Moves.For(IceGolemModel.Inhale, new StopAction(), warning, marked, Moves.Pose("Inhale")),
                new(new ShotsDoneDecision(), new ShootAction { Aims = false }, marked),
                Moves.For(LastPuffSeconds, marked),
                Moves.Rest(0.1f),
                Moves.Stalk(1.4f))
            .WithDeathSound("ice-shatter", pitch: 0.55f)
            .AsEnemy(ConcreteEnemyType.IceGolem, Drops.Giant);
    }

    /// <summary>
    /// Dot 3 lies 1.5 ahead and about 1.66 to the side, near the first bend; dot 14 lies 7 ahead
    /// and back on the middle line. The minus sets the side of the first bend, which has to be the
    /// side to which the puffs swing first.
    /// </summary>
    static SceneObject Dot(int index)
    {
        float way = Reach * index / TrailDots;
        return Objects.New("Dot").At(-Swing * MathF.Sin(MathF.Tau * way / Wavelength), 0, way)
            .With(Warnings.Mark(MarkShape.Circle, Warnings.WidthOf(PuffRadius) / 2));
    }

    /// <summary>
    /// The names are those that Build and Lungs play. The death sound, "ice-shatter", is added by
    /// IcyFiend and played lower here.
    /// </summary>
    static void AddSounds(Catalogue catalogue)
    {
        catalogue.AddCrowd("frost-inhale", -23,
            Noise(0.12f, 1.2f).Swell(0.7f).BandPass(500, 2400, 3), Sine(110, 0.1f, 0.4f).Swell(0.7f).To(220, 0.8f));
        catalogue.AddCrowd("frost-breath", -22,
            Noise(0.5f, 1.2f).Swell(0.04f, 0.4f).BandPass(3000, 900, 2),
            Sine(1480, 0.6f, 0.25f).To(990, 0.7f).Vibrato(9, 0.05f));
    }

    /// <summary>
    /// Later shapes cover earlier ones, so the teeth and eyes come after the slab and the red
    /// mouth.
    /// </summary>
    static IconArt Portrait(IconArt art) => art
        .Part("M11 13l3-10 7 8 3-6 5 6 4-4 3 6z", Cyan, 0.5f)
        .Part(Block(11, 39, 10, 5.5f) + Block(27, 39, 10, 5.5f), Soot, 1.5f)
        .Part("M10 12h28l3 28H7z", EnemyPalette.SwatchOf(IceGolemModel.Slab), 2.5f).Part(Block(11, 26, 26, 10), Red, 2)
        .Patch("M12 36l3-8 3 8 3-5 3 5 3-5 3 5 3-8 3 8z", Colour.White)
        .Patch(Block(14, 18, 7, 4.5f) + Block(27, 18, 7, 4.5f), Amber, 0.6f)
        .Line("M13 16l8.5 2M35 16l-8.5 2", 2.2f, Cyan.Top);
}
