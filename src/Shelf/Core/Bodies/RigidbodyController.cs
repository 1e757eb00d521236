namespace Game;

/// <summary>A capsule that is moved through its physics body.</summary>
public sealed class RigidbodyController(CapsuleCollider capsule, Body body) : CapsuleController(capsule)
{
    /// <summary>Also into a wall; the next physics step pushes it out again.</summary>
    public override void SimpleMove(Transform transform, Vector3 movement, float step)
    {
        var goal = transform.Position + movement * step;
        body.MoveTo(goal);
        transform.Position = goal;
    }

    public override void Move(Transform transform, Vector3 movement) => body.MoveTo(transform.Position + movement);
}
