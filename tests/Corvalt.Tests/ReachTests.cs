using Reach;

namespace Corvalt.Tests;

/// <summary>The game holds what the program uses. What else is finished and tested stands in src/Shelf.</summary>
public sealed class ReachTests
{
    /// <summary>Folders of src, each without a type or visible member that the program does not reach.</summary>
    static readonly string[] Held = ["ActionKit/", "Game/", "Screens/"];

    /// <summary>Those without a setting that nothing sets, and without a component that nothing makes.</summary>
    static readonly string[] Touched = ["ActionKit/", "Game/"];

    /// <summary>What the program cannot be seen to use, and who needs it. What waits for a use bears <see cref="DormantAttribute"/> instead.</summary>
    static readonly string[] Exceptions =
    [
        // A default needs no name.
        "KnockbackStyle.None", "MeleeAreaShape.Box",

        // Tests fill a health, press the shoot button and listen to a track with them.
        "Health.Initialise", "ButtonKeys.Shoot", "SoundManager.IsPlaying",

        // Tests look into the game through them.
        "Character.Abilities", "PlayerProfile.AllControllers", "PlayerProfile.Controllers",
        "PlayerProfile.AwaitsRewards", "GUIScreenManager.HistoryScreens", "SphereBase.Buildings", "RobotAbilitiesConfigs.AllAbilities",
        "TermAttribute.Placeholders", "Localization", "LocalizationItemManager.CurrentLocalization", "GamePopups.Addresses",
        "ChestForAdsPopup.Steps", "LandsPopup.Cells", "SpecialOfferPopup.Steps", "ProfileIncresePopup.IsNote",
        "ProfileIncresePopup.DisplayedSteps", "GarageVehicle.Model",

        // A class of the shelf asks for it.
        "ChestDescriptionRewardUnit.Amount",
    ];

    [Fact]
    public void Whatever_the_game_holds_is_in_use_or_marked_as_dormant_and_no_shelf_is_loaded()
    {
        var source = new ProgramSource();
        var reach = new Reachability(source);
        var unreached = reach.Unreached(Held).FindAll(member => !member.IsMarked);
        var breaches = unreached.Where(member => !Exceptions.Contains(member.Name)).Select(member => $"{member}: nothing uses it; move it to src/Shelf")
            .Concat(Exceptions.Except(unreached.Select(member => member.Name)).Select(name => $"{name}: take it off the list of exceptions"))
            .Concat(reach.Untouched(Touched).Where(member => !member.IsMarked)
                .Select(member => $"{member}: nothing sets or makes it; make it a constant, move it to src/Shelf, or mark it as [Dormant]"))
            .Concat(reach.Awake(Held).Select(member => $"{member}: it is in use; take its [Dormant] off"));
        Assert.True(!breaches.Any(), string.Join('\n', breaches));
        Assert.DoesNotContain("Shelf", source.Projects.Keys);
    }
}
