namespace ActionKit;

/// <summary>Drags the target nearer, frame by frame, for as long as its state lasts and the target is within reach.</summary>
public sealed class PullTargetAction : BrainAction
{
    public float Reach = 6;

    /// <summary>Units a second.</summary>
    public float Speed = 1.5f;

    bool isPulling;

    public override void OnEnterState() => isPulling = true;
    public override void OnExitState() => isPulling = false;

    protected override void OnFrame(float dt)
    {
        if (!isPulling || Brain.ToTarget.Length() > Reach) return;
        Brain.Target?.Get<Character>()?.Controller?.Move(-Brain.ToTarget.Limited(Speed * dt));
    }
}
