using ActionKit;

namespace Content;

/// <summary>Burns for as long as a fire fiend swells. Only a few burn at once, so that a horde leaves ground unmarked.</summary>
sealed class Fuse : BrainAction
{
    public const int MostAtOnce = 5;

    /// <summary>Seconds between decisions while it burns: the burst must come when its mark is full.</summary>
    const float Alertness = 0.03f;

    static int burning;

    public static bool IsOneFree => burning < MostAtOnce;

    public override void OnEnterState()
    {
        burning++;
        Brain.UpdateInterval = Alertness;
    }

    public override void OnExitState()
    {
        burning--;
        Brain.UpdateInterval = null;
    }
}

/// <summary>Is the robot near, and may one more <see cref="Fuse"/> be lit?</summary>
sealed class LightFuseDecision : BrainDecision
{
    public float Distance;

    public override bool Decide() => Fuse.IsOneFree && Brain.Character!.CanAct && Brain.ToTarget.Length() <= Distance;
}

/// <summary>Runs at the robot, but shrinks back from it while all fuses burn: the marks of those must stay in sight.</summary>
sealed class QueueForFuseAction : MoveToTargetAction
{
    const float BacksOffWithin = 3.6f, WaitsWithin = 6;

    protected override Vector3 Course()
    {
        var way = Brain.ToTarget;
        if (Fuse.IsOneFree || way.Length() > WaitsWithin) return base.Course();
        return way.Length() < BacksOffWithin ? -way : Vector3.Zero;
    }
}
