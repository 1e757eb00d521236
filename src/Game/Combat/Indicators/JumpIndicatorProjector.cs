namespace Game;

/// <summary>The growing circle in which a jump will land.</summary>
public sealed class JumpIndicatorProjector : CircularIndicatorDecal;
