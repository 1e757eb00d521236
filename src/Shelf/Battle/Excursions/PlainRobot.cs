/*
 * Prepares the player's robot in answer to level events. At SpawnComplete it first gets its sight,
 * card stats and skill from Equip, then its health, speed and weapon numbers from SetUp, and only
 * then is PlayerInitialized raised. A respawn repeats SetUp alone.
 */
using ActionKit;

namespace Game;

/// <summary>Gives the robot the numbers of its level and its skill, and nothing of the garage's: no equipment, talents or stars.</summary>
public sealed class PlainRobot : Script, IBusListener<LevelEvent>
{
    public RobotStatsConfig RobotsConfig = new();
    public CardAbilityConfig CardsConfig = new();

    /// <summary>As the developer's level loader left it.</summary>
    public static RobotNameType Type => (RobotNameType)CustomPlayerPrefs.GetInt(GamePrefs.PLAYER_TYPE_MAP, 1);

    /// <inheritdoc cref="Type"/>
    public static int Level => CustomPlayerPrefs.GetInt(GamePrefs.PLAYER_LEVEL_MAP, 1);

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    public void OnBusEvent(LevelEvent e)
    {
        if (LevelManager.Player is not { } robot) return;
        // Death takes the robot out of the storage, and SetUp puts it back on respawn.
        if (e.Kind == LevelEventKind.PlayerDeath) ServiceLocator.GetManager<EntityStorage>().RemoveEntity(robot.Object);
        if (e.Kind == LevelEventKind.SpawnComplete) Equip(robot);
        if (e.Kind is LevelEventKind.SpawnComplete or LevelEventKind.RespawnComplete) SetUp(robot);
        // This script listens to the same bus, but no branch here matches PlayerInitialized, so
        // raising it does not loop.
        if (e.Kind == LevelEventKind.SpawnComplete) LevelBus.Raise(new LevelEvent(LevelEventKind.PlayerInitialized, robot));
    }

    protected override void OnActivated() => this.ListenToBus();

    static void SetUp(Character robot)
    {
        // Levels count from 1 and the stats are looked up from 0: level 1 asks for index 0.
        var stats = Vehicles.GetStats(Type, Level - 1);
        robot.Health?.SetFull(stats.Health);
        robot.Ability<MovementAbility>()?.WalkSpeed = stats.MovementSpeed;
        // The numbers go only to weapons whose exact type is ProjectileWeapon or MeleeWeapon;
        // comparing GetType turns subclasses away, which a plain type test would let through.
        foreach (var weapon in robot.AbilitiesOf<WeaponHandler>().Select(handler => handler.CurrentWeapon).OfType<Weapon>())
        {
            // A kind of its own has numbers of its own.
            if (weapon.GetType() != typeof(ProjectileWeapon) && weapon.GetType() != typeof(MeleeWeapon)) continue;
            weapon.TimeBetweenUses = stats.RateOfFire;
            weapon.ReloadTime = stats.ReloadTime;
            weapon.Damage = stats.DamagePerShot;
            weapon.SetMagazine(stats.MagazineSize, refill: true);
        }
        if (ServiceLocator.TryGetManager(out HealthBarManager? bars)) bars.AssignProgressBar(robot);
        ServiceLocator.GetManager<EntityStorage>().AddEntity(robot.Object);
    }

    void Equip(Character robot)
    {
        RobotSight.SetUp(robot, Vehicles.GetRobotStats(Type), RobotsConfig);
        if (robot.Get<CharacterCardsContainer>() is not { } container) return;
        container.SetStatsSource(new StatsConfigBaseStatsSource(RobotsConfig, Level));
        // Only the first skill of the type is granted, and none if the cards config lacks it; the
        // skill list must not be empty.
        if (CardsConfig.Find(Vehicles.GetSkills(Type)[0].AbilityId) is { } skill) container.ApplyNewAbility(skill, level: 1);
    }
}
