/*
 * Gathers the game's content into one catalogue. Catalogue makes an empty one, passes it through
 * the Register method of each area and returns it filled; the areas add their own templates and
 * data, and this class keeps no reference to the result.
 */
namespace Screens;

/// <summary>Everything authored and everything shown, under the addresses by which the game asks for it.</summary>
public static class GameContent
{
    /// <summary>The address of the scene with which the program starts.</summary>
    public const string FirstScene = "scenes/first";

    public static Catalogue Catalogue()
    {
        var catalogue = new Catalogue();
        GameTexts.Register(catalogue);
        GameSounds.Register(catalogue);
        GameLayers.Register(catalogue);
        BattleEffects.Register(catalogue);
        DamageSpots.Register(catalogue);
        CardWeapons.Register(catalogue);
        GameScenes.Register(catalogue);
        GameManagers.Register(catalogue);
        GameIcons.Register(catalogue);
        StatusEffects.Register(catalogue);
        GameTables.Register(catalogue);
        // The gift codes are added here under their own address, with their type named.
        catalogue.AddData<GiftCodeCollectionConfig>(GameTables.GiftCodes);
        GameEnemies.Register(catalogue);
        GameCards.Register(catalogue);
        RobotTemplates.Register(catalogue);
        MadnessArt.Register(catalogue);
        GamePickups.Register(catalogue);
        GameLocations.Register(catalogue);
        TrainingPlace.Register(catalogue);
        CargoBody.Register(catalogue);
        BattleHud.Register(catalogue);
        SpecialOffer.Register(catalogue);
        // The containers of GamePopups and GameScreens hold addresses only; their Register calls
        // put the builders behind those addresses.
        GamePopups.Register(catalogue);
        AlbumGrids.Register(catalogue);
        EventCards.Register(catalogue);
        GameScreens.Register(catalogue);
        return catalogue;
    }
}
