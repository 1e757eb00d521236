using ActionKit;

namespace Content;

/// <summary>
/// Has the other actions of its state aim at where the target will be if it keeps its course. It must come before them.
/// </summary>
sealed class LeadTargetAction : BrainAction
{
    /// <summary>How far ahead it looks.</summary>
    public float Seconds = 1;

    /// <summary>Looks again at each update, for an action that chooses its point at the end of a wind-up.</summary>
    public bool Follows;

    /// <summary>The least distance of that point from walls and obstacles.</summary>
    public float Clearance = Terrain.UsualRadius;

    Transform? target, ahead;

    public override void OnEnterState()
    {
        if ((target = Brain.Target) is null) return;
        Brain.Target = ahead ??= Objects.New("Ahead", Object).Transform;
        Predict();
    }

    public override void Perform()
    {
        if (Follows) Predict();
    }

    public override void OnExitState() => Brain.Target = target;

    void Predict()
    {
        if (target.IsLive()) ahead!.Position = RobotCourse.PlaceIn(Seconds, Clearance);
    }
}
