namespace ActionKit;

public enum CharacterKind { Player, AI }

/// <summary>What a character may do. The numbers are fixed.</summary>
public enum CharacterCondition
{
    Normal,

    /// <summary>Moved by code, as in a dash, through <see cref="CharacterMotor.Velocity"/>.</summary>
    ControlledMovement,
    Frozen,
    Paused,
    Dead,
    Stunned,
}

/// <summary>The order counts: from <see cref="Walking"/> on, a character has moved of its own will.</summary>
public enum MovementState
{
    Idle,
    Falling,
    Walking,
    Dashing,
    Jumping,
    Attacking,
}
