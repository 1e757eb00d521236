namespace ActionKit;

/// <summary>A turn in the course of a battle.</summary>
/// <param name="Character">The one it is about, if any.</param>
public readonly record struct LevelEvent(LevelEventKind Kind, Character? Character = null);

/// <summary>The numbers are fixed.</summary>
public enum LevelEventKind
{
    Pause = 4,
    UnPause = 5,
    PlayerDeath = 6,
    RespawnComplete = 9,
    PlayerInitialized = 18,
    LevelStart = 20,
    SpawnComplete = 21,
    RespawnStarted = 22,
    LevelEnd = 23,
}
