namespace ActionKit;

/// <summary>Is the target as near as that, by the level distance? Without a target it does not.</summary>
public sealed class DistanceDecision : BrainDecision
{
    public float AtMost = float.PositiveInfinity;

    /// <summary>Also asks that no obstacle stands between them: a dash would end against it, time after time.</summary>
    public bool NeedsClearWay;

    public override bool Decide() => Brain.Target is not null
        && Brain.ToTarget.Length() is var far && far <= AtMost
        && (!NeedsClearWay || Terrain.IsClear(Brain.Transform.Position, Brain.Transform.Position + Brain.ToTarget));
}
