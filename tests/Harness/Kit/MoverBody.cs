namespace Harness;

/// <summary>A body that walls stop and gravity pulls, as the robot's: it needs a <see cref="CharacterMover"/> and ground.</summary>
public sealed class MoverBody : CapsuleBody
{
    public override bool IsGrounded => Mover.IsGrounded;

    CharacterMover Mover => field ??= Require<CharacterMover>();

    public override void SimpleMove(Transform transform, Vector3 movement, float step) => Mover.MoveWithSpeed(movement);

    public override void Move(Transform transform, Vector3 movement) => Mover.Move(movement);
}
