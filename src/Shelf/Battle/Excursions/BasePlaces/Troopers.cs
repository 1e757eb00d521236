/*
 * Makes pools of small allied robots for the barracks. Pool wraps two templates, an outer one for
 * the pool and an inner one by which the pool builds its troopers through Build. Each trooper has
 * a body, a gun, health and a brain with two states, and Sees decides between them.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>Small copies of a robot. They go with it and shoot what comes near; enemies turn on them as they do on the robot.</summary>
static class Troopers
{
    const float Size = 0.52f, Radius = 0.42f, Height = 1.2f, MuzzleHeight = 0.85f;

    /// <summary>How far they see.</summary>
    const float Sight = 13;

    /// <summary>How near they come to shoot.</summary>
    const float Range = 6.5f;

    /// <summary>
    /// Transitions name their goal by these strings, so state and transition must use the same
    /// constant.
    /// </summary>
    const string Follow = "Follow", Fight = "Fight";

    static readonly Colour Blue = Colour.Hex(0x3F8CF0);

    /// <summary>Tells them from any enemy, at night too.</summary>
    static readonly Material Uniform = new() { Halo = Livery.Allied.Halo, Glow = 0.3f };

    /// <summary>There are never more of them than that.</summary>
    public static Template Pool(RobotNameType type, int most, float health, float damage)
    {
        // Type, health and damage are fixed per pool, so every level of the barracks needs a pool
        // of its own. As it may not grow, most is a firm limit.
        var trooper = new Template(() => Build(type, health, damage));
        return new(() => Objects.New($"{type}Troop").With(new SimplePool { Builder = trooper, Size = most, MayGrow = false }));
    }

    static SceneObject Build(RobotNameType type, float health, float damage)
    {
        var figure = RobotModels.Of(type);
        figure.Wearing(Uniform);
        // Only the figure is scaled; the muzzle is its sibling, so its height and its 0.7 forward
        // are not shrunk to 0.52 of themselves.
        var model = Objects.New("Model").Holding(figure.Scaled(Size).Named("Figure"), Objects.New("Muzzle").At(0, MuzzleHeight, 0.7f));
        // Raised by half its height, so that it stands on the ground and reaches from 0 to 1.2.
        var capsule = new CapsuleCollider { Radius = Radius, Height = Height, Centre = Vector3.Up * (Height / 2) };
        // The callback puts the trooper's damage and pause into the weapon: 8 damage every 0.6
        // makes about 13 per second, 22 about 37.
        var gun = Turrets.Gun(RobotShots.CannonShot, WeaponStyle.Rocky.Gun(), "shot", pitch: 1.7f,
            weapon => (weapon.Damage, weapon.TimeBetweenUses) = (damage, 0.6f));
        // Collider and controller share one capsule, so what blocks a trooper is also what gets
        // hit.
        var trooper = Objects.New($"{type}Trooper").OnLayer(GameLayers.Player).Holding(model)
            .With(capsule)
            .With(new CharacterControllerWrapper { CharacterController = new CapsuleController(capsule) })
            .With(new Character { Model = model })
            .With(new Health { Initial = health, Maximum = health })
            .With(new PooledObject())
            .With(new CharacterMotor { Walls = GameLayers.Walls })
            .With(new MovementAbility { WalkSpeed = 4.2f })
            .With(new OrientationAbility { RotationSpeed = 600 })
            .With(new WeaponHandler { InitialTemplate = gun });
        // Pooled troopers are used again, and playing on activation gives each return its sound
        // and dust, not just the first.
        trooper.Playing(Sound("servo", volume: 0.6f, pitch: 1.5f), Burst(BattleEffects.Puff, Warnings.Dust)).PlaysWhenActivated = true;
        // Fighting keeps a distance of 3 to 6.5, well within the sight of 13, so backing off does
        // not by itself lose the enemy.
        return trooper
            .With(new HealthFeedbacks
            {
                Hit = trooper.Playing(Sound("hit", pitch: 1.4f), new PunchFeedback(figure.Transform) { Amount = new(0.1f, -0.1f, 0.1f) }),
                Death = trooper.Playing(
                    Sound("pop", pitch: 0.8f), Burst(BattleEffects.Pop, Blue, height: 0.6f), Burst(BattleEffects.Puff, Warnings.Dust)),
            })
            .WithBrain(
                new BrainState(Follow, new FollowPlayerAction()).When(Sees(), Fight),
                new BrainState(Fight, new KeepDistanceAction { MinDistance = 3, MaxDistance = Range, Circles = true }, new ShootAction())
                    .Unless(Sees(), Follow));
    }

    /// <summary>
    /// Both states ask with the same radius and layers, so one leaves exactly when the other would
    /// enter; each call makes a new decision for its state.
    /// </summary>
    static TargetInRadiusDecision Sees() => new() { Radius = Sight, TargetLayers = GameLayers.Enemies };
}
