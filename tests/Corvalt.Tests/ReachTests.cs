using Reach;

namespace Corvalt.Tests;

/// <summary>The game holds what the program uses. What else is finished and tested stands in src/Shelf.</summary>
public sealed class ReachTests
{
    /// <summary>Folders of src, each without a type or visible member that the program does not reach.</summary>
    static readonly string[] Held = ["Game/", "Screens/"];

    /// <summary>What the program cannot be seen to use, and who needs it.</summary>
    static readonly string[] Exceptions =
    [
        // Old files have it.
        "AdData.HasDailyBonusCalendar", "NotificationData.IosId",

        // Published timelines have them.
        "ContinuousSpawnData.IsDelayed", "MaintainSpawnData.IsDelayed", "BurstSpawnData.IsDelayed", "BurstSpawnData.BurstCount",
        "BossSpawnData.IsDelayed",

        // The records of weapons name them by their kind.
        "ProjectileParametersModule", "LifeTimeModifiersModule.Enabled", "SpawnDamageableWhileProjectileAliveModule",

        // Those modules work with them.
        "ProjectileParametersInitializer.Lifetime", "ProjectileParametersInitializer.SecondaryDamageMultiplier",
        "ProjectileParametersInitializer.Initialize", "ProjectileVisualScaler", "ProjectileActiveAndAliveHandler",
        "SpawnDamageOnLiveProjectile.DistanceBaseSpawn", "SpawnDamageOnLiveProjectile.HandleProjectileSpawned",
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
