namespace Game;

/// <summary>Marks the object of a boss.</summary>
public sealed class BossType : Component;
