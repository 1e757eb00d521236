namespace Game;

/// <summary>Every screen. The names are also those that analytics report.</summary>
public enum ScreenType
{
    None = 0, Menu = 1, Versus = 2, Game = 3, Result = 4, Pause = 5, Room = 6, Universal = 7, Lobby = 8, Arsenal = 11, Garage = 12,
    SelectVehicle = 13, ChestShop = 14, Chest = 15, EquipmentSelectScreen = 16,
}
