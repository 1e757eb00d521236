using ActionKit;

namespace Game;

/// <summary>The body that a character's motor finds; it passes everything on to the chosen controller.</summary>
public sealed class CharacterControllerWrapper : Script, ICharacterController
{
    public ICharacterController CharacterController = null!;

    public bool isGrounded => CharacterController.isGrounded;
    public float slopeLimit => CharacterController.slopeLimit;
    public Bounds bounds => CharacterController.bounds;
    public float radius => CharacterController.radius;
    public float skinWidth => CharacterController.skinWidth;
    public Vector3 center { get => CharacterController.center; set => CharacterController.center = value; }
    public float height { get => CharacterController.height; set => CharacterController.height = value; }
    public float stepOffset => CharacterController.stepOffset;

    public void SimpleMove(Transform transform, Vector3 movement, float step) => CharacterController.SimpleMove(transform, movement, step);
    public void Move(Transform transform, Vector3 movement) => CharacterController.Move(transform, movement);
}
