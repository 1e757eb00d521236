namespace ActionKit;

/// <summary>The animator parameters that the kit writes. A model has those that it has a use for.</summary>
public static class AnimatorKeys
{
    /// <summary>Flags.</summary>
    public static readonly int
        Walking = StableHash.Of("Walking"),
        Dashing = StableHash.Of("Dashing"),
        Stunned = StableHash.Of("Stunned"),
        Alive = StableHash.Of("Alive");

    /// <summary>Units a second.</summary>
    public static readonly int Speed = StableHash.Of("Speed");

    /// <summary>A trigger.</summary>
    public static readonly int Hit = StableHash.Of("Hit");
}
