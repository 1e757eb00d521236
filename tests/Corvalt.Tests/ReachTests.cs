using Reach;

namespace Corvalt.Tests;

/// <summary>The game holds what the program uses. What else is finished and tested stands in src/Shelf.</summary>
public sealed class ReachTests
{
    /// <summary>Folders of src, each without a type or visible member that the program does not reach.</summary>
    static readonly string[] Held = ["ActionKit/", "Game/", "Screens/"];

    /// <summary>What the program cannot be seen to use, and who needs it.</summary>
    static readonly string[] Exceptions =
    [
        // A default needs no name.
        "KnockbackStyle.None", "MeleeAreaShape.Box",

        // The shelf has a second kind of pool.
        "ObjectPool.Fill", "ObjectPool.Clean",

        // Tests fill a health, press the shoot button and listen to a track with them.
        "Health.Initialise", "ButtonKeys.Shoot", "SoundManager.IsPlaying",

        // Tests look into the game through them.
        "Character.Abilities", "PlayerProfile.AllControllers", "PlayerProfile.Controllers",
        "PlayerProfile.AwaitsRewards", "GUIScreenManager.HistoryScreens", "SphereBase.Buildings", "RobotAbilitiesConfigs.AllAbilities",
        "TermAttribute.Placeholders", "Localization", "LocalizationItemManager.CurrentLocalization", "GamePopups.Addresses",
        "ChestForAdsPopup.Steps", "LandsPopup.Cells", "SpecialOfferPopup.Steps", "ProfileIncresePopup.IsNote",
        "ProfileIncresePopup.DisplayedSteps", "GarageVehicle.Model",

        // Classes of the shelf ask for them.
        "ProjectileRedirectManager.HasNavMesh", "IEscortMissionGoal.Type", "ChestDescriptionRewardUnit.Amount",

        // A robot's table may say more of an active skill than today's skills need.
        "RobotAbility.SpecialParams", "AbilitySpecialParams",

        // Old files have it.
        "AdData.HasDailyBonusCalendar", "NotificationData.IosId",

        // Published timelines have them.
        "ContinuousSpawnData.IsDelayed", "MaintainSpawnData.IsDelayed", "BurstSpawnData.IsDelayed", "BurstSpawnData.BurstCount",
        "BossSpawnData.IsDelayed",

        // A weapon's record may name it by its kind, and every damage spot has a template for it.
        "SpawnDamageableWhileProjectileAliveModule",

        // That module works with them.
        "ProjectileActiveAndAliveHandler", "SpawnDamageOnLiveProjectile.DistanceBaseSpawn", "SpawnDamageOnLiveProjectile.HandleProjectileSpawned",
        "SpawnDamageOnLiveProjectile.HandleProjectileDied",

        // Modules of the shelf lend components to a projectile through it.
        "ProjectileLife.Borrow<T>",

        // An author begins a tier with what the enemy's template says.
        "AbilityApplier.GetAbilityData",

        // Animations of the shelf play others through it.
        "IObjectAnimation.Play", "IObjectAnimation.Reset",
    ];

    [Fact]
    public void The_program_reaches_whatever_the_game_holds_and_loads_no_shelf()
    {
        var source = new ProgramSource();
        var unreached = new Reachability(source).Unreached(Held);
        var breaches = unreached.Where(member => !Exceptions.Contains(member.Name)).Select(member => $"{member}: nothing uses it; move it to src/Shelf")
            .Concat(Exceptions.Except(unreached.Select(member => member.Name)).Select(name => $"{name}: take it off the list of exceptions"));
        Assert.True(!breaches.Any(), string.Join('\n', breaches));
        Assert.DoesNotContain("Shelf", source.Projects.Keys);
    }
}
