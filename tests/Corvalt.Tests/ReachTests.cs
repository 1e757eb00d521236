using Reach;

namespace Corvalt.Tests;

/// <summary>The game holds what the program uses. What else is finished and tested stands in src/Shelf.</summary>
public sealed class ReachTests
{
    /// <summary>
    /// Folders of src, each without a type or visible member that the program does not reach, a switch that nothing turns, an option that
    /// nobody takes, a component that nothing makes, a value that nothing reads, a signal that nobody raises or nobody hears, and a
    /// preference that is read but never written.
    /// </summary>
    static readonly string[] Held = ["ActionKit/", "Content/", "Game/", "Screens/"];

    /// <summary>What the program cannot be seen to use, and who needs it. What waits for its first use is marked instead.</summary>
    static readonly string[] Exceptions =
    [
        // Tests fill a health and listen to a track with them.
        "Health.Initialise", "SoundManager.IsPlaying",

        // Tests let a service come late.
        "AnalyticsJournal.HasGameAnalyticsStarted",

        // All methods of their kind have it.
        "CustomPlayerPrefs.GetFloat(defaultValue)", "CustomPlayerPrefs.GetDateTime(defaultValue)", ".SetRewardSprite(token)",

        // Tests look into the game through them.
        "Character.Abilities", "PlayerProfile.AllControllers", "PlayerProfile.Controllers",
        "PlayerProfile.AwaitsRewards", "RobotAbilitiesConfigs.AllAbilities",
        "TermAttribute.Placeholders", "Localization", "LocalizationItemManager.CurrentLocalization", "GamePopups.Addresses",
        "ChestForAdsPopup.Steps", "LandsPopup.Cells", "SpecialOfferPopup.Steps", "ProfileIncreasePopup.IsNote",
        "ProfileIncreasePopup.DisplayedSteps", "GarageVehicle.Model",

        // Classes of the shelf ask for them.
        "ChestDescriptionRewardUnit.Amount", "IObjectAnimation.Reset", "IObjectAnimation.Play", "Turrets.Combat",
        "ChestFigure.Box(metal)", "ChestFigure.Lid(metal)", "Floor.Palette", "Floor.BuildOn",

        // Tests ask the catalogue for what it holds, and hold fields, enemies and widgets to their rules.
        "ContentFiles.Tables", "GameEnemies.Named", "FieldPlan.NarrowestGap", "RobotBody.Rocky",
        "Ui.Slider(value)", "Ui.Counter(value)",
    ];

    /// <summary>What nothing reads, but belongs to its type all the same.</summary>
    static readonly string[] Unread =
    [
        // Whatever moves a character can tell them.
        "ICharacterController.SlopeLimit", "ICharacterController.Bounds",
        "ICharacterController.SkinWidth", "ICharacterController.StepOffset",

        // Tests expect no attack of such a kind.
        "EnemyKind.IsHarmless",
    ];

    /// <summary>Marked although the game's code names them: it hands them on, and nothing comes of it.</summary>
    static readonly string[] HandedOn =
    [
        "BiomeData.Difficulty", "ILocationInitializer.InitializeHazard",
        "ChestRewardManager.GetOfferRobotSprite(type)", "VehicleManagerExtensions.ShouldShowIndicator(vehicles)",
    ];

    [Fact]
    public void Whatever_the_game_holds_is_in_use_or_marked_as_dormant_and_no_shelf_is_loaded()
    {
        var source = new ProgramSource();
        var reach = new Reachability(source);
        var unreached = reach.Unreached(Held).FindAll(member => !member.IsMarked);
        var untouched = reach.Untouched(Held).FindAll(member => !member.IsMarked);
        var unchosen = reach.Unchosen(Held).FindAll(member => !member.IsMarked);
        var unheard = reach.Unheard(Held).FindAll(member => !member.IsMarked);
        var awake = reach.Awake(Held);
        List<string> breaches =
        [
            .. from member in unreached
               where !Exceptions.Contains(member.Name)
               select $"{member}: nothing uses or opens it; move it to src/Shelf, or mark it [Dormant]",
            .. from member in untouched
               where !Exceptions.Contains(member.Name)
               select $"{member}: nothing turns or makes it; remove or move it, or mark it [Dormant]",
            .. from member in unchosen
               where !Exceptions.Contains(member.Name)
               select $"{member}: nobody gives it another value; remove it, or mark it [Dormant]",
            .. from name in Exceptions.Except([.. from member in (List<Leftover>)[.. unreached, .. untouched, .. unchosen] select member.Name])
               select $"{name}: take it off the list of exceptions",
            .. from member in unheard
               where !Unread.Contains(member.Name)
               select $"{member}: nothing reads, raises, hears or writes it; remove it, or mark it [Dormant]",
            .. from name in Unread.Except(unheard.Select(member => member.Name)) select $"{name}: take it off the list of exceptions",
            .. from member in awake
               where !HandedOn.Contains(member.Name)
               select $"{member}: today's game goes by it, or its class is marked already; take its [Dormant] off",
            .. from name in HandedOn.Except(awake.Select(member => member.Name)) select $"{name}: take it off the list of what is handed on",
        ];
        Assert.True(breaches.Count == 0, string.Join('\n', breaches));
        Assert.DoesNotContain("Shelf", source.Projects.Keys);
    }
}
