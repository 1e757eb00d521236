using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>The marks that announce an attack on the ground, and what then happens there.</summary>
public static class Warnings
{
    /// <summary>Areas are this much smaller than their marks, so that a robot whose middle is outside is safe.</summary>
    public const float RobotRadius = 0.5f;

    /// <summary>Seconds for which a <see cref="Spot"/> stays once it is full.</summary>
    public const float SpotLingers = 0.3f;

    /// <summary>Seconds after an attack in which the robot takes no other.</summary>
    public const float Grace = 0.6f;

    public static readonly Colour Danger = Colour.Hex(0xFF4A2E), Dust = Colour.Hex(0xF4EBD0, 0.85f);

    public static GroundMark Mark(MarkShape shape, float radius, bool visible = true, float fill = 0)
    {
        var mark = new GroundMark { Shape = shape, Radius = radius, Visible = visible, Inside = 0.3f };
        (mark.Material.Tint, mark.Material.Fill) = (Danger, fill);
        return mark;
    }

    /// <summary>An arrow along z, inactive.</summary>
    public static DashIndicatorDecal Lane(float width)
    {
        var (head, body) = (Mark(MarkShape.Arc, width * 0.6f, fill: 1), Mark(MarkShape.Strip, 1));
        (head.Width, head.Angle) = (width, 80);
        // A sector that opens backwards is an arrow's head.
        return Objects.New("Lane").Inactive().With(body).Holding(Objects.New("Head").Turned(0, 180, 0).With(head))
            .Add(new DashIndicatorDecal { ArrowHead = head, ArrowBody = body });
    }

    /// <summary>A ring that fills and then goes, for a pool.</summary>
    public static Template Spot(float radius) => new(() =>
    {
        var spot = Objects.New("Spot").With(Mark(MarkShape.Circle, radius));
        return spot.With(new CircularPoolableIndicatorDecal
        {
            CircleRegion = spot.Add(Mark(MarkShape.Circle, 0, fill: 1)), MaxSize = radius, PoolableObject = spot.Add(new PooledObject()),
        });
    });

    /// <summary>Takes a <see cref="Spot"/> from the pool and lays it where something lands in that many seconds.</summary>
    public static void ShowSpot(ObjectPool spots, Vector3 point, float seconds)
    {
        var spot = spots.Take()!;
        spot.Transform.Position = point;
        spot.Require<IFillableIndicator>().SetTimeToFill(seconds - SpotLingers);
        spot.Active = true;
    }

    /// <summary>Makes the object an area that hurts and throws the robot once it is enabled.</summary>
    public static TouchDamage Harm(SceneObject area, float radius, float push) => area.OnLayer(GameLayers.EnemyShot)
        .With(new SphereCollider { IsTrigger = true, Radius = radius - RobotRadius, Centre = Vector3.Up * RobotRadius })
        .Add(new TouchDamage
        {
            Enabled = false, TargetLayers = GameLayers.Players, InvincibilityDuration = Grace, FlickerDuration = 0.25f,
            Knockback = KnockbackStyle.AddForce, KnockbackForce = new(0, 0, push),
        });

    /// <summary>Something heavy meets the ground.</summary>
    public static Feedback[] Quake(float radius) =>
    [
        Sound("slam", pitch: MathF.Sqrt(2 / radius)),
        Burst(BattleEffects.Puff, Dust, scale: radius, height: 0.2f),
        Burst(BattleEffects.Pop, Colour.Hex(0x9A7550), scale: radius * 0.45f, height: 0.2f),
        new CameraShakeFeedback(radius * 0.16f),
    ];
}
