/*
 * Gives the motor one lasting component to hold while the way of moving behind it can be
 * exchanged. It keeps no movement state, so a new controller answers from the next call on.
 */
using ActionKit;

namespace Game;

/// <summary>The body that a character's motor finds; it passes everything on to the chosen controller.</summary>
public sealed class CharacterControllerWrapper : Script, ICharacterController
{
    /// <summary>
    /// Must be set before any other member is used, as they all go through it unchecked.
    /// </summary>
    public ICharacterController CharacterController = null!;

    public bool IsGrounded => CharacterController.IsGrounded;
    public float SlopeLimit => CharacterController.SlopeLimit;
    public Bounds Bounds => CharacterController.Bounds;
    public float Radius => CharacterController.Radius;
    public float SkinWidth => CharacterController.SkinWidth;
    public Vector3 Centre { get => CharacterController.Centre; set => CharacterController.Centre = value; }
    public float Height { get => CharacterController.Height; set => CharacterController.Height = value; }
    public float StepOffset => CharacterController.StepOffset;

    /// <summary>
    /// Movement is a speed here, with step as its time; in Move it is the whole displacement.
    /// </summary>
    public void SimpleMove(Transform transform, Vector3 movement, float step) => CharacterController.SimpleMove(transform, movement, step);
    public void Move(Transform transform, Vector3 movement) => CharacterController.Move(transform, movement);
}
