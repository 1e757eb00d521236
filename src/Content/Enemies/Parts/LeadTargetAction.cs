using ActionKit;

namespace Content;

/// <summary>
/// Has the other actions of its state aim at where the target will be if it keeps its course. It must come before them.
/// </summary>
sealed class LeadTargetAction : BrainAction
{
    /// <summary>A sharper turn is a dodge and no curve, and is not followed further.</summary>
    const float MostBend = 25;

    /// <summary>How far ahead it looks.</summary>
    public float Seconds = 1;

    /// <summary>Looks again at each update, for an action that chooses its point at the end of a wind-up. It then sees curves.</summary>
    public bool Follows;

    /// <summary>The least distance of that point from walls and obstacles.</summary>
    public float Clearance = Terrain.UsualRadius;

    Transform? target, ahead;
    Vector3 firstWay;

    public override void OnEnterState()
    {
        if ((target = Brain.Target) is null) return;
        Brain.Target = ahead ??= Objects.New("Ahead", Object).Transform;
        firstWay = RobotCourse.WayIn(1);
        Predict();
    }

    public override void Perform()
    {
        if (Follows) Predict();
    }

    public override void OnExitState() => Brain.Target = target;

    void Predict()
    {
        if (target.IsLive()) ahead!.Position = RobotCourse.PlaceIn(Seconds, Clearance, Bend());
    }

    // The chord of a curve turns half as far as the curve itself.
    float Bend()
    {
        var way = RobotCourse.WayIn(1);
        if (!Follows || Brain.TimeInState <= 0 || firstWay == Vector3.Zero || way == Vector3.Zero) return 0;
        float turned = Maths.Repeat(way.Yaw - firstWay.Yaw + 180, 360) - 180;
        return Maths.Clamp(turned / Brain.TimeInState * Seconds / 2, -MostBend, MostBend);
    }
}
