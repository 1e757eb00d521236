namespace Game;

/// <summary>Walks along walls, up slopes and steps, and falls: the robot's way.</summary>
public sealed class DefaultCharacterController(CharacterMover mover) : ICharacterController
{
    public bool isGrounded => mover.IsGrounded;
    public float slopeLimit => mover.SlopeLimit;
    public Bounds bounds => mover.Bounds;
    public float radius => mover.Radius;
    public float skinWidth => mover.SkinWidth;
    public Vector3 center { get => mover.Centre; set => mover.Centre = value; }
    public float height { get => mover.Height; set => mover.Height = value; }
    public float stepOffset => mover.StepOffset;

    public void SimpleMove(Transform transform, Vector3 movement, float step) => mover.MoveWithSpeed(movement);
    public void Move(Transform transform, Vector3 movement) => mover.Move(movement);
}
