namespace Game;

/// <summary>Every screen. The names are also those that analytics report.</summary>
public enum ScreenType
{
    None = 0, Game = 3, Result = 4, Lobby = 8, SelectVehicle = 13, Chest = 15, EquipmentSelectScreen = 16,

    // Dormant: nothing shows these today.
    Menu = 1, Versus = 2, Pause = 5, Room = 6, Universal = 7, Arsenal = 11, Garage = 12, ChestShop = 14,
}
