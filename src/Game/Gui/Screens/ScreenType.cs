namespace Game;

/// <summary>Every screen. The names are also those that analytics report.</summary>
public enum ScreenType
{
    None = 0, Game = 3, Result = 4, Lobby = 8, SelectVehicle = 13, Chest = 15, EquipmentSelectScreen = 16,

    // Nothing shows these today.
    [Dormant] Menu = 1, [Dormant] Versus = 2, [Dormant] Pause = 5, [Dormant] Room = 6, [Dormant] Universal = 7, [Dormant] Arsenal = 11,
    [Dormant] Garage = 12, [Dormant] ChestShop = 14,
}
