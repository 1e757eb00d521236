namespace Game;

/// <summary>One change of a counted value; the delta is negative for a spending.</summary>
public readonly record struct ChangeableValue<T>(T NewValue, T Delta);
