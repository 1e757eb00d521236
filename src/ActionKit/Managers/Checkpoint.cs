namespace ActionKit;

/// <summary>Marks where the player enters a location.</summary>
public sealed class Checkpoint : Component;
