namespace ActionKit;

/// <summary>What a <see cref="CharacterMotor"/> moves its character with. Writing the transform is a teleport that it accepts.</summary>
public interface ICharacterBody
{
    /// <summary>One step at a level velocity; a body that knows gravity adds it.</summary>
    void SimpleMove(Transform transform, Vector3 movement, float step);

    /// <summary>By a displacement.</summary>
    void Move(Transform transform, Vector3 movement);

    bool IsGrounded { get; }
    float Radius { get; }
    Vector3 Centre { get; set; }
    float Height { get; set; }
}
