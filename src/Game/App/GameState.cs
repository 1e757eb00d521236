namespace Game;

/// <summary>Where the player is; it chooses the full screen. A battle brings its own interface.</summary>
public enum GameState
{
    None = 0, Lobby = 1, Game = 2, Result = 4, SelectVehicle = 6, Chest = 7, Equipment = 8,

    // Dormant.
    Versus = 3, Room = 5,
}
