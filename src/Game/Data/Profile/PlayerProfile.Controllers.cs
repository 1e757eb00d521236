namespace Game;

public sealed partial class PlayerProfile
{
    /// <summary>In the order in which they load, save and quit.</summary>
    static IModelController[] CreateControllers() =>
    [
        new TutorialModelController(),
        new CurrenciesModelController(),
        new EnergyModelController(),
        new PlayerSettingsModelController(),
    ];
}
