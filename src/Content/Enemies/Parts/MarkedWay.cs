using ActionKit;
using Game;

namespace Content;

/// <summary>
/// Keeps the ground marked that something has still to cross, paler than its warning was: red ground that goes out reads as safe.
/// </summary>
public abstract class MarkedWay : Script
{
    /// <summary>One for all: it never fills.</summary>
    static readonly Material Pale = new() { Tint = Warnings.Danger.WithAlpha(0.4f) };

    GroundMark Mark => field ??= Require<GroundMark>();

    /// <summary>How far it still goes.</summary>
    protected abstract float Ahead { get; }

    /// <param name="width">Of the ground on which it hits the robot.</param>
    public static GroundMark Strip(float width) => Paler(Warnings.Strip(width, width));

    public static GroundMark Circle(float radius, bool visible = true) => Paler(Warnings.Mark(MarkShape.Circle, radius, visible));

    protected override void OnActivated() => Lay();

    protected override void OnLateFrame(float dt) => Lay();

    static GroundMark Paler(GroundMark mark)
    {
        (mark.SharedMaterial, mark.IsFaint, mark.Inside) = (Pale, true, 0.2f);
        return mark;
    }

    // What it has passed is safe again.
    void Lay()
    {
        float ahead = MathF.Max(0, Ahead);
        (Mark.Length, Mark.Pivot) = (Mark.Width + ahead, new(0, ahead / 2));
    }
}

/// <summary>That of a shot, with which it goes.</summary>
sealed class ShotWay : MarkedWay
{
    /// <summary>No more than this is marked of a shot that does not keep its course.</summary>
    public float Most = float.PositiveInfinity;

    Projectile Shot => field ??= Require<Projectile>();
    PooledObject Life => field ??= Require<PooledObject>();

    protected override float Ahead => MathF.Min(Most, Shot.Pace * Life.TimeLeft);
}

/// <summary>That of an enemy which dashes or rolls. It lies below the model, and is active for as long as the dash lasts.</summary>
sealed class DashWay : MarkedWay
{
    public DashDamageAction Dash = null!;

    Vector3 goal;

    protected override float Ahead => Vector3.Dot(goal - Transform.Position, Transform.Forward);

    public static SceneObject Of(DashDamageAction dash, float width) =>
        Objects.New("Way").Inactive().With(Strip(width)).With(new DashWay { Dash = dash });

    protected override void OnActivated()
    {
        goal = Transform.Position + Transform.Forward * Dash.MaxDistance;
        base.OnActivated();
    }
}
