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

/// <summary>
/// Waits in a ring round the robot until it is called, and then runs at it. Only a few are called at once: if all ran whenever a fuse is
/// free, and shrank back as it burns, the whole horde would sway to and fro, and hide the marks of those that burn.
/// </summary>
sealed class QueueForFuseAction : MoveToTargetAction
{
    /// <summary>As many as can take the places of those that burn.</summary>
    const int MostCalled = Fuse.MostAtOnce;

    const float BacksOffWithin = 3.6f, WaitsWithin = 6;

    static int called;

    bool isCalled;

    public override void OnExitState()
    {
        base.OnExitState();
        Call(false);
    }

    protected override Vector3 Course()
    {
        var way = Brain.ToTarget;
        float distance = way.Length();
        Call(distance <= WaitsWithin && (isCalled || called < MostCalled));
        if (distance > WaitsWithin || (isCalled && (Fuse.IsOneFree || distance > BacksOffWithin))) return base.Course();
        return isCalled || distance > BacksOffWithin ? Vector3.Zero : -way;
    }

    void Call(bool now)
    {
        if (now == isCalled) return;
        isCalled = now;
        called += now ? 1 : -1;
    }
}
