/*
 * Ties each screen type to the method that builds it. Register files the builders in the catalogue
 * and Container hands out the matching references; both take the address from AddressOf, so they
 * agree.
 */
namespace Screens;

/// <summary>Every full screen that is built, one a line.</summary>
public static class GameScreens
{
    static readonly Dictionary<ScreenType, Func<SceneObject>> All = new()
    {
        [ScreenType.EquipmentSelectScreen] = EquipmentScreen.Build,
        [ScreenType.Lobby] = LobbyScreen.Build,
        [ScreenType.Chest] = ChestScreen.Build,
        [ScreenType.Result] = ResultScreen.Build,
        [ScreenType.SelectVehicle] = RobotScreen.Build,
    };

    public static ScreensContainer Container => new() { Screens = All.Keys.ToDictionary(type => type, AddressOf) };

    public static void Register(Catalogue catalogue)
    {
        foreach (var (type, build) in All) catalogue.AddTemplate(AddressOf(type).Address, build);
        // This stage has no ScreenType, so it is reached by its address and is absent from
        // Container.
        catalogue.AddTemplate(ChestStage.Address, RobotWonStage.Build);
    }

    static AssetRef<Template> AddressOf(ScreenType type) => $"screens/{type}";
}
