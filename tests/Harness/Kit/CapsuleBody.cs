using ActionKit;

namespace Harness;

/// <summary>A body that passes through everything, as an enemy's does. It takes its size from the capsule beside it.</summary>
public class CapsuleBody : Component, ICharacterBody
{
    public virtual bool IsGrounded => true;
    public float Radius => Capsule.Radius;
    public Vector3 Centre { get => Capsule.Centre; set => Capsule.Centre = value; }
    public float Height { get => Capsule.Height; set => Capsule.Height = value; }

    CapsuleCollider Capsule => field ??= Require<CapsuleCollider>();

    public virtual void SimpleMove(Transform transform, Vector3 movement, float step) => transform.Position += movement * step;

    public virtual void Move(Transform transform, Vector3 movement) => transform.Translate(movement);
}
