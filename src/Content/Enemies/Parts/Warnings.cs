using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>The marks that announce an attack on the ground, and what then happens there.</summary>
public static class Warnings
{
    /// <summary>Areas are this much smaller than their marks, so that a robot whose middle is outside is safe.</summary>
    public const float RobotRadius = RobotBody.Radius;

    /// <summary>Seconds for which a <see cref="Spot"/> stays once it is full.</summary>
    public const float SpotLingers = 0.3f;

    /// <summary>The share of its radius by which a round mark keeps from the fence. With more, a corner would be safe from it.</summary>
    public const float Inset = 0.7f;

    /// <summary>Seconds after an attack in which the robot takes no other.</summary>
    public const float Grace = 0.6f;

    /// <summary>Seconds for which a blow hurts. Its mark goes as it falls, so whoever comes a moment later is safe.</summary>
    public const float BlowSeconds = 0.03f;

    /// <summary>How high a pool lies that hurts for a while: the player's fields would hide it.</summary>
    public const float PoolHeight = 0.16f;

    /// <summary>Above the player's own marks, beams and fields.</summary>
    const int OnTop = 2;

    public static readonly Colour Danger = Colour.Hex(0xFF4A2E), Dust = Colour.Hex(0xF4EBD0, 0.85f), Earth = Colour.Hex(0x9A7550);

    public static GroundMark Mark(MarkShape shape, float radius, bool visible = true, float fill = 0)
    {
        var mark = new GroundMark
        {
            Shape = shape, Radius = radius, Visible = visible, Inside = 0.3f, ShowsThrough = true, Warns = true, SortingOrder = OnTop,
        };
        (mark.Material.Tint, mark.Material.Fill) = (Danger, fill);
        return mark;
    }

    /// <summary>For a common enemy: the warnings of its betters must stand out of a crowd's.</summary>
    public static SceneObject WarningFaintly(this SceneObject enemy)
    {
        foreach (var mark in enemy.AllInChildren<GroundMark>(inactiveToo: true)) mark.IsFaint = true;
        return enemy;
    }

    /// <summary>A sector that opens along z by that many degrees.</summary>
    public static GroundMark Arc(float radius, float angle, bool visible = true, float fill = 0)
    {
        var arc = Mark(MarkShape.Arc, radius, visible, fill);
        arc.Angle = angle;
        return arc;
    }

    /// <summary>A band along z that begins that far ahead of its object.</summary>
    public static GroundMark Strip(float width, float length, bool visible = true, float from = 0)
    {
        var strip = Mark(MarkShape.Strip, 1, visible);
        strip.Width = width;
        strip.Length = length;
        strip.Pivot = new(0, from + length / 2);
        return strip;
    }

    /// <summary>All the ground on which a shot hits that flies so far.</summary>
    public static GroundMark Flight(float shotRadius, float reach) => Strip(WidthOf(shotRadius), reach + shotRadius + RobotRadius);

    /// <summary>The width of the ground on which a shot of that radius hits the robot.</summary>
    public static float WidthOf(float shotRadius) => 2 * (shotRadius + RobotRadius);

    /// <summary>A ring round the object, which fills in those seconds whenever that is activated.</summary>
    public static SceneObject WithFillingCircle(this SceneObject place, float radius, float seconds) => place
        .With(Mark(MarkShape.Circle, radius))
        .With(new CircularIndicatorDecal
        {
            CircleRegion = place.Add(Mark(MarkShape.Circle, 0, fill: 1)), MaxSize = radius, TimeToFill = seconds,
        });

    /// <summary>An arrow along z, inactive.</summary>
    public static DashArrow Lane(float width)
    {
        var (head, body) = (Mark(MarkShape.Arc, width * 0.6f, fill: 1), Mark(MarkShape.Strip, 1));
        (head.Width, head.Angle) = (width, 80);
        // A sector that opens backwards is an arrow's head.
        return Objects.New("Lane").Inactive().With(body).Holding(Objects.New("Head").Turned(0, 180, 0).With(head))
            .Add(new DashArrow { ArrowHead = head, ArrowBody = body });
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

    /// <summary>
    /// Takes a <see cref="Spot"/> from the pool and lays it where something lands in that many seconds. It outlasts the blow.
    /// </summary>
    public static void ShowSpot(ObjectPool spots, Vector3 point, float seconds)
    {
        const float Outlasting = 0.08f;
        var spot = spots.Take()!;
        spot.Transform.Position = point;
        spot.Require<IFillableIndicator>().SetTimeToFill(seconds + Outlasting - SpotLingers);
        spot.Active = true;
    }

    /// <summary>Lays a <see cref="Spot"/> wherever the enemy's <see cref="ThrowObjectAction"/> throws.</summary>
    public static SceneObject MarkingThrows(this SceneObject enemy, Template spot) => enemy
        .Holding(Objects.New("ThrowSpots").With(new SimplePool { Builder = spot, Size = 2 }))
        .Wire(static self => self.Require<ThrowObjectAction>().Thrown.Add((point, seconds) =>
            ShowSpot(self.Find("ThrowSpots")!.Require<SimplePool>(), point, seconds)));

    /// <summary>Makes the object an area that hurts and throws the robot once it is enabled.</summary>
    public static TouchDamage Harm(SceneObject area, float radius, float push) => area.OnLayer(GameLayers.EnemyShot)
        .With(new SphereCollider { IsTrigger = true, Radius = radius - RobotRadius, Centre = Vector3.Up * RobotRadius })
        .Add(new TouchDamage
        {
            Enabled = false, TargetLayers = GameLayers.Players, InvincibilityDuration = Grace, FlickerDuration = 0.25f,
            Knockback = KnockbackStyle.AddForce, KnockbackForce = new(0, 0, push),
        });

    /// <summary>The blow that falls in such an area once its mark is full.</summary>
    public static StrikeAction Blow(TouchDamage area, FeedbackPlayer feedback) =>
        new() { Zone = area, Duration = BlowSeconds, Feedback = feedback };

    /// <summary>After a hit of this shot the robot takes no other for the <see cref="Grace"/>.</summary>
    public static void GrantGrace(this SceneObject shot) => shot.Require<TouchDamage>().InvincibilityDuration = Grace;

    /// <summary>Something heavy meets the ground.</summary>
    public static Feedback[] Quake(float radius) =>
    [
        Sound("slam", pitch: MathF.Sqrt(2 / radius)),
        Burst(BattleEffects.Puff, Dust, scale: radius, height: 0.2f),
        Burst(BattleEffects.Pop, Earth, scale: radius * 0.45f, height: 0.2f),
        new CameraShakeFeedback(radius * 0.16f),
    ];
}
