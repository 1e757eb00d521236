using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>The attacks of what stands still: a blast round itself, and a shot down a marked line.</summary>
static class Traps
{
    /// <summary>The width of a line of fire: a robot whose middle is outside is missed.</summary>
    const float LineWidth = 2 * (SlugRadius + Warnings.RobotRadius);

    const float SlugRadius = 0.22f;

    static readonly Mesh Slug = Rig.Mesh(m => m
        .Ball(new Paint(Shots.Flame, Glow: 1), Vector3.Zero, new(0.5f, 0.5f, 1.1f), segments: 6)
        .Ball(Paint.Glowing(Shots.Core), new(0, 0.14f, 0.1f), new(0.26f, 0.26f, 0.6f), segments: 5));

    /// <summary>Leads to that state once there is a robot, which becomes the target.</summary>
    public static BrainState Looking(string then, params BrainAction[] actions) => new BrainState("Look", actions)
        .When(EnemyBrains.SeesRobot(), then);

    /// <summary>A gun that fires one slug from the part "Muzzle", straight ahead.</summary>
    /// <param name="speed">Units a second.</param>
    public static Template Gun(float speed, float reach, string sound)
    {
        var slug = new Template(() => Shots
            .OfEnemy(Rig.Part("Slug", Slug), new Projectile { Speed = speed * Projectile.SpeedUnit }, Shots.Flame,
                SlugRadius, reach / speed)
            .MarkingItsWay().With(new Trail { Colour = Shots.Flame, Width = 0.45f, Life = 0.18f, Glows = false }));
        return new(() =>
        {
            var gun = Objects.New("Gun").With(new SimplePool { Builder = slug, Size = 1, ShareWaiting = true });
            return gun.With(new ProjectileWeapon
            {
                TimeBetweenUses = 0.2f, Automatic = false, StartTrigger = "Attack", Muzzles = [new("Muzzle")], FlightHeight = 1,
                ShotFeedback = gun.Playing(Sound(sound), Burst(BattleEffects.MuzzleFlash, Shots.Flame, scale: 1.6f)),
            });
        });
    }

    public static Feedback[] Explosion(float radius) =>
    [
        Sound("explosion", pitch: 1.15f), new CameraShakeFeedback(0.2f),
        Burst(BattleEffects.Bang, Shots.Flame, scale: 0.8f * radius, height: 0.5f),
        Burst(BattleEffects.Puff, Colour.Hex(Sprays.Orange), scale: radius, height: 0.3f),
        Burst(BattleEffects.Scorch, Theme.Ink.WithAlpha(0.3f), scale: radius),
    ];

    extension(SceneObject trap)
    {
        /// <summary>Gives it a brain that finds the robot and makes these moves; the last must end it.</summary>
        public SceneObject Once(params Move[] moves) => trap.Alert([Looking(then: "Act0"), .. Moves.Cycle("Act", _ => { }, moves)]);

        /// <summary>A circle fills, and then its zone hurts. The zone's damage is left to a <see cref="ConfigureWeapon"/>.</summary>
        public Move[] Blast(TouchDamage zone, float radius, float fuseSeconds, params Feedback[] effects)
        {
            var mark = Warnings.Mark(MarkShape.Circle, radius, visible: false);
            trap.Require<Character>().Model!.Holding(Objects.New("Circle").With(mark));
            return
            [
                Moves.For(fuseSeconds, new TelegraphAction { Mark = mark, Seconds = fuseSeconds }, Moves.Pose("Fuse")),
                Moves.Do(Warnings.Blow(zone, trap.Playing(effects))),
            ];
        }

        /// <summary>A line from its muzzle, hidden.</summary>
        public GroundMark LineOfFire(float length, float width = LineWidth)
        {
            var line = Warnings.Strip(width, length, visible: false);
            trap.Require<Character>().Model!.Holding(Objects.New("Line").At(0, 0, 0.2f).With(line));
            return line;
        }

        /// <summary>It locks on the place that the robot will have reached, so the robot must stop or turn; then it fires.</summary>
        public Move[] LeadingShot(float reach, float lockSeconds)
        {
            var line = trap.LineOfFire(reach);
            var warning = new TelegraphAction
            {
                Mark = line, Seconds = lockSeconds, Feedback = trap.Playing(Sound("telegraph", pitch: 1.3f)),
            };
            var lead = new LeadTargetAction { Seconds = lockSeconds };
            return
            [
                Moves.For(lockSeconds, lead, warning),
                new(new ShotsDoneDecision(), new ShootAction { Aims = false }, new StaysMarkedAction { Mark = line }),
            ];
        }
    }
}
