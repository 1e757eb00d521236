using ActionKit;

namespace Content;

/// <summary>A blow that hits just those whose middle is inside the round or arc-shaped mark beside it, shown or not.</summary>
sealed class MarkedBlow : Component
{
    /// <summary>Disabled: it only holds the damage, the push and the layers.</summary>
    public TouchDamage Damage => field ??= Require<TouchDamage>();

    /// <summary>Makes the object such a blow.</summary>
    public static MarkedBlow On(SceneObject area, GroundMark mark, float push)
    {
        Warnings.Harm(area.With(mark), mark.Radius, push);
        return area.Add(new MarkedBlow());
    }

    public void Strike()
    {
        var mark = Require<GroundMark>();
        float halfAngle = mark.Shape == MarkShape.Arc ? mark.Angle / 2 : 180;
        foreach (var body in Physics.InSphere(Transform.Position, mark.Radius, Damage.TargetLayers))
        {
            if (body.InParents<Health>() is not { } victim) continue;
            var way = (victim.Transform.Position - Transform.Position).Flat;
            bool isAhead = Vector3.Dot(way, Transform.Forward) >= way.Length() * MathF.Cos(halfAngle * Maths.ToRadians);
            if (isAhead && way.Length() < mark.Radius) Damage.Strike(victim);
        }
    }
}
