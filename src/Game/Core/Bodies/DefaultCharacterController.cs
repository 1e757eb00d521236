/*
 * Adapts a CharacterMover to the common controller interface; position, grounding and size all
 * live in the mover, which must outlast this object.
 */
namespace Game;

/// <summary>Walks along walls, up slopes and steps, and falls: the robot's way.</summary>
public sealed class DefaultCharacterController(CharacterMover mover) : ICharacterController
{
    public bool IsGrounded => mover.IsGrounded;
    public float SlopeLimit => mover.SlopeLimit;
    public Bounds Bounds => mover.Bounds;
    public float Radius => mover.Radius;
    public float SkinWidth => mover.SkinWidth;
    public Vector3 Centre { get => mover.Centre; set => mover.Centre = value; }
    public float Height { get => mover.Height; set => mover.Height = value; }
    public float StepOffset => mover.StepOffset;

    /// <summary>
    /// Transform and step go unused: the mover receives only the speed, whereas CapsuleController
    /// multiplies by step and writes the transform itself.
    /// </summary>
    public void SimpleMove(Transform transform, Vector3 movement, float step) => mover.MoveWithSpeed(movement);
    public void Move(Transform transform, Vector3 movement) => mover.Move(movement);
}
