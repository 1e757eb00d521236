namespace Game;

/// <summary>Labels a place where no enemy should appear; only a <see cref="BlockObject"/> blocks it.</summary>
public sealed class SpawnBlocker : Component;

/// <summary>Labels a place where nothing should move; only a <see cref="BlockObject"/> blocks it.</summary>
public sealed class MoveBlocker : Component;
