/*
 * Checks every kind of enemy in the collection against its template, its stats and the tables that
 * name it. Most rules go through Kinds and compare what the config says with the components that
 * Root, Marker or Fighter find on the template. Two others compare numbers across tables, so that
 * on the random land enemies do not outgrow the robot while bosses still get stronger. Hazards are
 * exempt from several rules, because they are neither initialized nor counted like fighters.
 */
using ActionKit;
using Game;

namespace Content.Tests;

/// <summary>What spawning, the bestiary and the count of living enemies rely on.</summary>
public sealed class EnemyRules : Rules
{
    /// <summary>No robot comes to the random land with less.</summary>
    const int FirstRandomLandLevel = 25;

    static readonly EnemyUnitType[] UnitTypes = [.. Enum.GetValues<EnemyUnitType>().Where(unit => unit != EnemyUnitType.None)];

    Place<EnemyCollectionConfig> Collection => Table<EnemyCollectionConfig>(GameEnemies.Collection.Address);
    /// <summary>
    /// Each kind gets its own place, named by its type, and adds to the Breaches list of this
    /// instance.
    /// </summary>
    Place<TypeConfigPair>[] Kinds => [.. Collection.Value.TypeConfigPairs
        .Select(kind => new Place<TypeConfigPair>(kind, $"{nameof(GameEnemies)}.cs", $"{kind.Type}", Breaches))];

    public void Each_kind_and_unit_type_stands_once_and_no_list_is_empty()
    {
        Collection.Must(t => Unique(t.TypeConfigPairs.Select(kind => kind.Type)))
            .Must(t => Exactly(t.RandomLocationUnitStats.Select(unit => unit.UnitType), UnitTypes))
            .Must(t => t.RandomLocationEnemyMultipliers.Count > 0);
        // A kind needs at least one tier. Other rules test all tiers of a kind and would pass if
        // it had none.
        Kinds.Must(kind => AbilitiesByTier(kind).Any());
    }

    /// <summary>Seen beside the robot, neither their health nor their blow ever rises with its level.</summary>
    public void No_level_that_a_robot_gains_makes_the_random_land_harder()
    {
        var stats = Assets.Load<RobotStatsConfig>(GameTables.RobotStats);
        var rows = Collection.Each(t => t.RandomLocationEnemyMultipliers);
        // Each row is compared with the one before, the first pair being 25 and 24, so the table
        // needs at least 25 rows.
        foreach (int i in Enumerable.Range(FirstRandomLandLevel, rows.Length - FirstRandomLandLevel))
            rows[i].Must(_ => stats.Robots.All(robot => EnemyHealth(robot, i) <= EnemyHealth(robot, i - 1)))
                .Must(_ => stats.Robots.All(robot => EnemyBlow(robot, i) <= EnemyBlow(robot, i - 1)));

        // Health measured in the robot's shots. The multiplier may rise if damage rises faster: 3
        // against 20 is 0.15, and 4 against 30 is about 0.13, which passes.
        float EnemyHealth(RobotStats robot, int i) =>
            rows[i].Value.HealthMultiplier / (stats.BaseStatsList[i].Damage * robot.Levels[i].CommonStats.DamagePerShot);
        // The share of the robot's health that a blow takes, up to a factor that stays the same
        // for all levels.
        float EnemyBlow(RobotStats robot, int i) => rows[i].Value.DamageMultiplier / robot.Levels[i].CommonStats.Health;
    }

    /// <summary>For a tier that a boss lacks, his first one would stand in.</summary>
    public void A_robot_that_grows_meets_stronger_bosses_on_the_random_land()
    {
        const int FirstLand = 3;
        var locations = Assets.Load<LocationsConfig>(GameTables.Locations);
        // Collects the bosses from the timelines of the fourth land up to the last but one. Only
        // these are held to the check of tiers below.
        var bosses = Assets.Load<LandsConfig>(GameTables.Lands).Lands.Skip(FirstLand).SkipLast(1)
            .SelectMany(land => locations.GetLocation(land.LocationId)!.Timeline!.GetSpawnData())
            .Where(clip => clip.Type == SpawnType.Boss).Select(clip => clip.EnemyType).ToHashSet();
        var rows = Collection.Value.RandomLocationBossTierOverrides;
        // Each tier must have one row, and both level and tier must rise from row to row.
        Collection.Must(_ => Exactly(rows.Select(row => row.TierType), Enum.GetValues<TierType>()))
            .Must(_ => Rises(rows.Select(row => row.RobotLevelIndex)) && Rises(rows.Select(row => (int)row.TierType)));
        Kinds.Must(kind => !bosses.Contains(kind.Type) || kind.Config is BossStatsConfigProvider { Config: var boss }
            && rows.TrueForAll(row => boss.TierStatsList.Exists(entry => entry.Tier == row.TierType))
            && Rises(rows.Select(row => (int)boss.GetBossTierStats(row.TierType).StatsConfig.Stats.Health)));
    }

    /// <summary>
    /// Provider, unit type and components must agree. A kind that is no boss must either have an
    /// enemy initializer or be a hazard, but not both.
    /// </summary>
    public void A_boss_is_one_by_provider_unit_type_and_template() => Kinds
        .Must(kind => kind.Config is BossStatsConfigProvider == (kind.Config.UnitType == EnemyUnitType.Boss))
        .Must(kind => kind.Config is BossStatsConfigProvider
            ? Has<BossType>(kind) && Has<IBossInitializer>(kind)
            : !Has<BossType>(kind) && Has<IEnemyInitializer>(kind) != Marker(kind).IsHazard());

    public void Every_unit_type_has_a_kind_and_rising_levels_of_mastery()
    {
        // The table of mastery must cover the same unit types, so a new one needs both a kind and
        // its row of kill counts.
        Collection.Must(t => UnitTypes.All(unit => t.TypeConfigPairs.Exists(kind => kind.Config.UnitType == unit)));
        Table<BestiaryManagerConfig>(GameTables.Bestiary)
            .Must(t => Exactly(t.UnitMasteryLevelUpgradeCountList.Select(unit => unit.UnitType), UnitTypes))
            .Each(t => t.UnitMasteryLevelUpgradeCountList)
            .Must(unit => unit.UpgradeEnemyKillList.Count > 0 && Rises(unit.UpgradeEnemyKillList.Select(level => level.KillCount)));
    }

    public void Every_kind_comes_in_some_battle()
    {
        var met = Assets.Load<LocationsConfig>(GameTables.Locations).Locations
            .SelectMany(location => location.Timeline?.GetSpawnData() ?? []).Select(clip => clip.EnemyType).ToHashSet();
        Kinds.Must(kind => met.Contains(kind.Type) || Marker(kind).IsHazard(), "a wave in Data/waves that brings it");
    }

    /// <summary>
    /// A kind that is counted may neither be a hazard nor have a pooled lifetime above zero, since
    /// it would then leave without the death that the count relies on.
    /// </summary>
    public void What_vanishes_without_dying_is_not_counted() => Kinds
        .Must(kind => Has<IgnoreEntityCounter>(kind)
            || (Root(kind).Get<PooledObject>() is not { Lifetime: > 0 } && !Marker(kind).IsHazard()));

    /// <summary>
    /// Inactive children are searched too, so a hidden second marker breaks the rule. The marker
    /// that counts must sit on the root, where Marker requires it.
    /// </summary>
    public void A_template_has_one_marker_of_its_kind_and_a_restorer() => Kinds
        .Must(kind => Root(kind).AllInChildren<EnemyTypeMarker>(inactiveToo: true).Count == 1)
        .Must(kind => Marker(kind).Type == kind.Type, "its template to be built as this type")
        .Must(kind => Has<IStateRestorer>(kind) || Has<FlockInitializer>(kind) || Marker(kind).IsHazard());

    public void The_elements_of_a_boss_have_no_marker() =>
        Kinds.Must(kind => !Has<MultiBoss>(kind) || Fighter(kind).Get<EnemyTypeMarker>() is null);

    /// <summary>
    /// Every tier must have the same ability names as the template's appliers. For kinds other than
    /// bosses, the random land's stats for their unit type must cover those names as well. An enemy
    /// that deals melee damage also needs the data of its weapon in each tier.
    /// </summary>
    public void Abilities_and_appliers_have_the_same_names() => Kinds
        .Must(kind => AbilitiesByTier(kind).All(abilities => Exactly(abilities.Select(ability => ability.Name), ApplierNames(kind))))
        .Must(kind => kind.Config is BossStatsConfigProvider || ApplierNames(kind).All(RandomLandAbilities(kind).Contains))
        .Must(kind => kind.Config is not EnemyStatsConfigProvider { Config.DamageType: EnemyDamageType.MeleeWeapon }
            || AbilitiesByTier(kind).All(abilities => abilities.OfType<WeaponHandleMeleeData>().Any()));

    static SceneObject Root(TypeConfigPair kind) => Assets.Load(kind.Config.TemplateReference).Peek<Transform>()!.Object;
    static bool Has<T>(TypeConfigPair kind) where T : class => Root(kind).Get<T>() is not null;
    static EnemyTypeMarker Marker(TypeConfigPair kind) => Root(kind).Require<EnemyTypeMarker>();

    /// <summary>The abilities of a multi-boss go to its elements.</summary>
    static SceneObject Fighter(TypeConfigPair kind) =>
        Root(kind).Get<MultiBoss>()?.ElementPooler is SimplePool { Builder: { } element } ? element.Peek<Transform>()!.Object : Root(kind);

    /// <summary>
    /// A template without a manager gives no names, so its kind may have no abilities either.
    /// </summary>
    static IEnumerable<string> ApplierNames(TypeConfigPair kind) =>
        Fighter(kind).Get<AbilityStatsApplierManager>()?.Appliers.Select(applier => applier.Name).Distinct() ?? [];

    static IEnumerable<List<AbilityData>> AbilitiesByTier(TypeConfigPair kind) => kind.Config switch
    {
        BossStatsConfigProvider boss => boss.Config.TierStatsList.Select(tier => tier.StatsConfig.Stats.Abilities),
        EnemyStatsConfigProvider enemy => enemy.Config.TierStatsList.Select(tier => tier.BaseStats.Abilities),
        _ => [],
    };

    /// <summary>
    /// On the random land abilities are listed by unit type, so all kinds of one type draw on the
    /// same names.
    /// </summary>
    IEnumerable<string> RandomLandAbilities(TypeConfigPair kind) => Collection.Value.RandomLocationUnitStats
        .Where(unit => unit.UnitType == kind.Config.UnitType)
        .SelectMany(unit => unit.Stats.Abilities.Select(ability => ability.Name));
}
