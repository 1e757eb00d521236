using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>An enemy as far as walking, being hit and dying go. Its brain and the game's own components are added to that.</summary>
public static class EnemyBody
{
    /// <summary>That of a common enemy. Larger ones pop larger and deeper, and are pushed less.</summary>
    public const float UsualRadius = 0.55f;

    /// <summary>How white a hit makes it: its shape still shows when a whole row is hit at once.</summary>
    const float MostFlash = 0.7f;

    /// <summary>How high one that drops in begins.</summary>
    const float Sky = 10;

    /// <summary>How far a bite reaches beyond the body.</summary>
    const float Reach = 0.1f;

    /// <summary>It stands out of the crowd, the player's weapons, allies and numbers, but less than the robot with its white one.</summary>
    public static readonly Halo Rim = new(Rim: Colour.Hex(0xFFB454));

    static readonly Colour Smoke = Colour.Hex(0xFFF6E6, 0.85f);

    /// <param name="colour">Of the pieces it pops into.</param>
    /// <param name="dropsIn">It comes from the sky. To pass over others it also needs <see cref="CharacterMotor.KeepsApart"/> off.</param>
    /// <param name="smoke">In which it goes; pale, unless it is pale itself.</param>
    public static SceneObject Build(
        SceneObject figure, Colour colour, float height, float radius = UsualRadius, bool dropsIn = false, Colour? smoke = null)
    {
        float size = radius / UsualRadius;
        var capsule = new CapsuleCollider { Radius = radius, Height = height, Centre = Vector3.Up * (height / 2) };
        var enemy = Objects.New(figure.Name).OnLayer(GameLayers.Enemy)
            .Holding(Objects.New("Model").Holding(figure.Named("Figure")).As(out var model))
            .With(capsule)
            .With(new CharacterControllerWrapper { CharacterController = new CapsuleController(capsule) })
            .With(new Character { Model = model })
            .With(new Health { Initial = 30, Maximum = 30, FlashStrength = MathF.Min(MostFlash, 1 / (size * size)) })
            .With(new CharacterMotor { Walls = GameLayers.Walls, ImpactShare = MathF.Min(1, 1 / (size * size)) })
            .With(new MovementAbility { WalkSpeed = 2.5f })
            .With(new OrientationAbility { RotationSpeed = 540 })
            .With(new HealthBarMarker { Offset = Vector3.Up * (height + 1.1f) });
        var arrival = enemy.Playing(new PunchFeedback(figure.Transform) { Amount = new(-0.9f), Seconds = 0.5f });
        arrival.PlaysWhenActivated = true;
        var rest = figure.Transform.LocalPosition;
        var entrance = enemy.Playing(dropsIn
            ? [Comes(from: Sky, Ease.OutCubic), Sound("rush", pitch: 1.4f / MathF.Sqrt(size))]
            :
            [
                Comes(from: -height, Ease.OutBack),
                Sound("grave-open", pitch: 1 / MathF.Sqrt(size)),
                Burst(BattleEffects.Puff, Warnings.Dust, scale: size, height: 0.2f),
                Burst(BattleEffects.Pop, Warnings.Earth, scale: 0.5f * size, height: 0.2f),
            ]);
        var pieces = Burst(BattleEffects.Pop, colour, scale: size, height: height / 2);
        enemy.With(new Emergence { Show = entrance }).Wire(SoundCriticalHits).With(new DeathPieces { Burst = pieces });
        return enemy.With(new HealthFeedbacks
        {
            Hit = enemy.Playing(Sound("hit"), new PunchFeedback(figure.Transform) { Amount = new Vector3(0.3f, -0.28f, 0.3f) / size }),
            Death = enemy.Playing(
                Sound("pop", pitch: 1 / MathF.Sqrt(size)),
                pieces,
                Burst(BattleEffects.Puff, smoke ?? Smoke, scale: size, height: height / 4),
                new CameraShakeFeedback(0.06f * size * size)),
        });

        MoveFeedback Comes(float from, Ease ease) =>
            new() { Target = figure.Transform, From = rest + Vector3.Up * from, To = rest, Seconds = 0.55f, Ease = ease };
    }

    /// <summary>
    /// Gives all its parts the rim of those that do more than bite, as also those need that put on another material later.
    /// </summary>
    public static void StandingOut(this SceneObject figure, Halo rim)
    {
        foreach (var part in figure.AllInChildren<MeshView>(inactiveToo: true)) part.SharedMaterial.Halo = rim;
    }

    /// <summary>Its far ranks are darker, so that the front of a horde and the gaps in it show.</summary>
    public static void Receding(this SceneObject figure)
    {
        foreach (var part in figure.AllInChildren<MeshView>(inactiveToo: true)) part.SharedMaterial.Recedes = true;
    }

    /// <summary>Hurts the robot by touch, through a <see cref="TouchDamage"/> on the child "Bite".</summary>
    /// <param name="interval">Seconds in which the robot then takes no damage.</param>
    public static SceneObject Biting(this SceneObject enemy, float interval = 1)
    {
        const float Damage = 5;
        var body = enemy.Require<CapsuleCollider>();
        return enemy.Holding(Objects.New("Bite").OnLayer(GameLayers.EnemyShot)
            .With(new SphereCollider { IsTrigger = true, Radius = body.Radius + Reach, Centre = Vector3.Up * body.Radius })
            .With(new TouchDamage
            {
                TargetLayers = GameLayers.Players, Owner = enemy, MinDamage = Damage, MaxDamage = Damage, InvincibilityDuration = interval,
                Knockback = KnockbackStyle.AddForce, KnockbackForce = new(0, 0, 4), FlickerDuration = 0.25f,
            }));
    }

    public static SceneObject Armed(this SceneObject enemy, Template weapon) => enemy.With(new WeaponHandler { InitialTemplate = weapon });

    static void SoundCriticalHits(SceneObject enemy) => enemy.Require<Health>().Hit.Add(static blow =>
    {
        if (blow.Critical) Audio.Play("sounds/critical-hit", new() { Position = blow.Health.Transform.Position });
    });
}
