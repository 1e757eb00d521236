using ActionKit;
using Game;

namespace Content;

/// <summary>
/// What madness sends after the robot. A hazard stands on no enemy's layer: nothing aims at it, no wave waits for it and no save
/// holds it. Its numbers are those of its template, and its damage is its modifier's share of the robot's health.
/// </summary>
static class Hazards
{
    public static readonly EnemyKind[] All = [StormHazard.Kind, Nemesis.Kind, SniperHazard.Kind, WormHazard.Kind];

    /// <summary>Before and after its act, the part "Body" is not there.</summary>
    public static AnimationClip Hidden => AnimationClip.Loop("Hidden", 1).BlendedIn(0.001f).Grow("Body", Beat.Hold, all: -1);

    /// <summary>For one that never walks.</summary>
    public static SceneObject Standing(SceneObject figure) => Objects.New(figure.Name)
        .Holding(Objects.New("Model").Holding(figure.Named("Figure")).As(out var model))
        .With(new Character { Model = model })
        .With(new OrientationAbility { RotationSpeed = 360 });

    /// <summary>For one that goes through obstacles, crowds and the edge of the field.</summary>
    public static SceneObject Moving(SceneObject figure, float speed, float radius)
    {
        var capsule = new CapsuleCollider { IsTrigger = true, Radius = radius, Height = 2 * radius, Centre = Vector3.Up * radius };
        return Standing(figure).With(capsule)
            .With(new CharacterControllerWrapper { CharacterController = new CapsuleController(capsule) })
            .With(new CharacterMotor { Walls = LayerSet.None, ImpactShare = 0, KeepsApart = false })
            .With(new MovementAbility { WalkSpeed = speed });
    }

    /// <summary>Asked at each attack: a hazard without a weapon never hears of a change of weapon.</summary>
    public static InvokeAction Arm() => new(brain => brain.Require<ConfigureWeapon>().ApplyMadnessDamage());

    /// <summary>Jumps to that distance from the robot, on the side from which it came, and faces it.</summary>
    public static InvokeAction ComeWithin(float distance, bool needsOpenGround = true) => new(brain =>
    {
        var place = brain.Transform.Position + brain.ToTarget - brain.ToTarget.Normalized * distance;
        brain.Transform.Position = needsOpenGround ? Terrain.NearestOpen(place) : place;
        brain.Require<OrientationAbility>().Face(brain.ToTarget);
    });

    public static Move Leave() => new(new AlwaysDecision(), new InvokeAction(brain => brain.Object.Active = false));

    extension(SceneObject body)
    {
        public SceneObject Hurting(MadnessModifier modifier, TouchDamage? zone = null) => body.With(new ConfigureWeapon
        {
            ReferenceModifier = modifier, TargetDamageArea = zone, TargetWeaponHandler = body.Get<WeaponHandler>(),
        });

        public SceneObject AsHazard(ConcreteEnemyType type) => body.Named($"{type}")
            .With(new EnemyTypeMarker { Type = type })
            .With(new IgnoreEntityCounter())
            .With(new PooledObject());
    }
}
