namespace Game;

/// <summary>Moves the transform and lets nothing stop it: cheap enough for a whole crowd.</summary>
public class CapsuleController(CapsuleCollider capsule) : ICharacterController
{
    public float SlopeLimit { get; init; }

    /// <summary>As authored: it does not follow the character.</summary>
    public Bounds Bounds { get; init; }

    public float SkinWidth { get; init; }
    public float StepOffset { get; init; }

    public bool IsGrounded => true;
    public float Radius => capsule.Radius;
    public Vector3 Centre { get => capsule.Centre; set => capsule.Centre = value; }
    public float Height { get => capsule.Height; set => capsule.Height = value; }

    public virtual void SimpleMove(Transform transform, Vector3 movement, float step)
    {
        // Even a write that changes nothing has the collider filed anew and the matrices of all parts worked out again.
        if (movement != Vector3.Zero) transform.Position += movement * step;
    }

    /// <summary>Along the transform's own axes.</summary>
    public virtual void Move(Transform transform, Vector3 movement) => transform.Translate(movement);
}
