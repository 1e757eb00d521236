namespace ActionKit;

/// <summary>Does the level distance to the target lie within the limits? Without a target it does not.</summary>
public sealed class DistanceDecision : BrainDecision
{
    public float AtLeast, AtMost = float.PositiveInfinity;

    public override bool Decide() => Brain.Target is not null && Brain.ToTarget.Length() is var far && far >= AtLeast && far <= AtMost;
}
