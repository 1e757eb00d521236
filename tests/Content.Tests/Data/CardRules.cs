/*
 * Checks the authored cards against each other and against the lands, robots and texts that refer
 * to them. DataTests finds the public methods by reflection and runs each on a new instance; the
 * checks collect breaches, which it reports together once the method has returned. Some rules look
 * at whole cards, while others use All to dig out each nested part of one type, however deep it
 * lies in a card. The private helpers answer who owns a card, which land unlocks it and what its
 * levels hold.
 */
using ActionKit;
using Game;

namespace Content.Tests;

/// <summary>
/// Any public instance method declared here is run as a rule, so helpers must stay non-public. A
/// rule's name must also be unique among all classes of rules, because DataTests keys its
/// dictionary by it.
/// </summary>
public sealed class CardRules : Rules
{
    Place<Card>[] Cards => [.. GameCards.Addresses.Select(Table<Card>)];

    static CardAbilityConfig Deck => Assets.Load<CardAbilityConfig>(GameTables.Cards);
    static List<Land> Lands => Assets.Load<LandsConfig>(GameTables.Lands).Lands;
    static Dictionary<RobotNameType, RobotLook> Robots => Assets.Load<RobotLooksConfig>(GameTables.RobotLooks).Robots;

    /// <summary>
    /// A lookup gives back one card, so when two share an id or a type, at least one of them gets
    /// the other back and breaks the rule.
    /// </summary>
    public void Ids_and_types_are_unique_and_recipes_name_cards_that_exist() => Cards
        .Must(card => Deck.Find(card.Id) == card && Deck.Find(card.MetaData.AbilityType) == card)
        .Must(card => Deck.Abilities.Count(other => other.MetaData.ImageReference == card.MetaData.ImageReference) == 1,
            "a picture of its own")
        .Each(card => card.EvolutionConditions).Must(needed => Deck.Find(needed.CardId) is not null);

    /// <summary>
    /// Cards that are no robot's first skill pass untested.
    /// </summary>
    public void A_default_card_is_for_its_robot_alone_and_comes_with_the_first_land() => Cards
        .Must(card => OwnerOf(card) is not { } robot || (card.IncludedRobots.SequenceEqual([robot]) && Unlocks(Lands[0], card)));

    /// <summary>
    /// An evolution needs exactly two parts: one at its top level, which must be a weapon, and one
    /// at any level, which must not be. Neither may be a robot's default card. An id that no card
    /// has passes here, because the rule about ids already reports it.
    /// </summary>
    public void An_evolution_takes_one_weapon_at_its_top_and_one_supply()
    {
        Cards.Must(card => Exactly(card.EvolutionConditions.Select(c => c.NeedMax), card.IsEvolution ? [false, true] : []))
            .Each(card => card.EvolutionConditions)
            .Must(needed => Deck.Find(needed.CardId) is not { } part
                || (OwnerOf(part) is null && needed.NeedMax == (part.MetaData.Type == CardType.Weapon)));
    }

    /// <summary>
    /// Later lands may repeat a card of the first land. Any other card must appear in exactly one
    /// land, so both none and two break the rule.
    /// </summary>
    public void Each_card_is_unlocked_by_one_land_and_later_ones_hand_over_only_cards_of_the_first_again() => Cards
        .Must(card => Unlocks(Lands[0], card) || Lands.Count(land => Unlocks(land, card)) == 1,
            "its type in UnlockedAbilitiesData of one land in lands.json");

    /// <summary>
    /// Default cards do not count towards filling the slots, since each belongs to a single robot.
    /// The slots must be filled for every card type separately.
    /// </summary>
    public void The_first_land_fills_all_slots_and_no_land_unlocks_what_cannot_be_had()
    {
        int slots = new CharacterCardsContainer().CardsLimit;
        var map = Table<LandsConfig>(GameTables.Lands);
        map.At(t => t.Lands).Must(lands => Enum.GetValues<CardType>().All(type =>
            Deck.Abilities.Count(card => card.MetaData.Type == type && OwnerOf(card) is null && Unlocks(lands[0], card)) >= slots));
        map.Each(t => t.Lands).Each(land => land.UnlockedAbilitiesData).Must(row => Deck.Find(row.AbilityType) is not null);
        Cards.Must(card => card.EvolutionConditions
            .All(needed => Deck.Find(needed.CardId) is not { } part || LandOf(part) <= LandOf(card)));

        // The index of the first land that unlocks the card, so a card from land 2 may need parts
        // from lands 0 to 2 but not from land 3. It is -1 for a card of no land, which the rule
        // about unlocking reports.
        static int LandOf(Card card) => Lands.FindIndex(land => Unlocks(land, card));
    }

    public void Five_levels_or_four_and_an_evolution_with_the_same_modules_and_a_text_each()
    {
        var terms = Assets.Load<LocalizationTerms>(GameTables.Terms);
        // The cards that some evolution needs at their top level. Each of them must have one level
        // fewer than the rest.
        var evolving = Deck.Abilities.SelectMany(card => card.EvolutionConditions)
            .Where(needed => needed.NeedMax).Select(needed => needed.CardId).ToList();
        // A single text may serve all levels only if its translation has a placeholder to fill.
        // The last check compares the modules of all levels and wants one distinct result, so a
        // card without levels fails it too.
        Cards.Must(card => card.Ability.GetMaxLevel() == GameCards.Levels - (evolving.Contains(card.Id) ? 1 : 0))
            .Must(card => terms.Abilities.GetValueOrDefault(card.MetaData.AbilityType) is { } texts
                    && (texts.Length == card.Ability.GetMaxLevel() || (texts is [var only] && Texts.Translate(only).Contains('{'))),
                "a text \"card.TYPE.LEVEL\" for each level in Texts/cards.json, or a single one with \"{0}\"")
            .Must(card => terms.AbilitiesInBestiary.ContainsKey(card.MetaData.AbilityType),
                "a text \"card.TYPE.about\" in Texts/cards.json")
            .Must(card => LevelsOf(card).Select(ModulesOf).Distinct().Count() == 1);
        // The order of modules matters: a lifetime module may stand before the projectile
        // parameters but not after them. Lifetime then parameters passes, parameters then lifetime
        // fails, and a weapon without parameters passes.
        All<ProjectileWeaponData>().Must(weapon => !weapon.AdditionalModules
            .SkipWhile(module => module is not ProjectileParametersModule).OfType<LifeTimeModifiersModule>().Any());
    }

    public void A_weapon_record_names_its_kind() =>
        All<GeneralWeaponData>().Must(weapon => weapon is ProjectileWeaponData or MeleeWeaponData);

    public void Counts_and_times_are_positive_and_spots_complete()
    {
        All<GeneralWeaponData>().Must(weapon => !weapon.IsBurst || weapon.BurstLength >= 1);
        All<ShotFromSkyStrategyDataModule>().Must(zones => zones.ZonesCount >= 1);
        All<DamageVolley>()
            .Must(spots => spots is { Spawner: not null, DamageSpotBehaviour: SpotBehaviour { DamageDealer: not null } });
        All<IntervalConditionModification>().Must(level => level.Interval > 0);
        // What spins must be gone before the next beat. When there are fewer intervals than
        // levels, the last one holds for the rest: with three intervals, the fifth level is
        // compared with the third.
        All<ActiveAbilityData>().Must(ability =>
            ability is not { Action: SpawnSpinningWeaponAction spin, Condition: IntervalCondition beat }
            || spin.Modifications.Index().All(level =>
                level.Item.Data.LifeTime < beat.Modifications[Math.Min(level.Index, beat.Modifications.Count - 1)].Interval));
        // A stay of 0 is exempt, as is a beat that is always out. Any other stay must last at
        // least as long as what the action spawns at that level.
        All<ActiveAbilityData>().Must(ability => ability.Condition is not IntervalCondition { Modifications: var beats } || beats.Index()
            .All(beat => beat.Item.Stays == 0 || beat.Item.AlwaysOut || beat.Item.Stays >= LifeTimeOf(ability.Action, beat.Index)));
    }

    public void A_weapon_is_known_by_its_colour() => Cards.Must(
        card => card.MetaData.Type != CardType.Weapon || WeaponStyle.OfCard(card.Id) is not null, "its colour in Cards/WeaponStyle.cs");

    /// <summary>
    /// Read by reflection because the field is not part of the interface. An action without it
    /// gives null and passes; only an explicit false breaks the rule.
    /// </summary>
    public void Damage_grows_with_the_robot() =>
        All<IAbilityAction>().Must(action => action.GetType().GetField("UseBaseDamage")?.GetValue(action) is not false);

    public void Only_buffs_that_do_something() => All<IBuff>().Must(buff => buff.GetBuffType() is not null);

    public void Nothing_heavy_runs_every_frame_and_paths_take_time()
    {
        // These two conditions can hold frame after frame, so they must not drive an action that
        // scales with the base stats.
        All<ActiveAbilityData>().Must(ability => ability.Action is not IBaseStatsScalable
            || ability.Condition is not (CharacterMovingCondition or AlwaysConstAbilityCondition { ReturnValue: true }));
        All<SpiralPathFollower>().Must(path => path.TimeToPass > 0);
        All<ZigZagPathFollower>().Must(path => path is { TimeOnOneLine: > 0, Amplitude: >= 1, PeriodLength: >= 1 });
    }

    public void Each_skill_has_its_marker_and_the_first_its_card()
    {
        var robots = Table<RobotLooksConfig>(GameTables.RobotLooks).Each(t => t.Robots.Values);
        // The first skill is matched to its card by id and must show the same picture. Every skill
        // also needs a marker in the robot's template, with an input handler on the same object.
        robots.Must(robot => robot.RobotSkills[0] is var skill
                && Deck.Find(skill.AbilityId)?.MetaData.ImageReference == skill.SkillSpriteReference,
                "a first skill with a card that shows the same picture")
            .Must(robot => robot.RobotSkills.All(skill => Markers(robot.RobotNameType)
                .Exists(marker => marker.IsAbility(skill.AbilityId) && marker.Get<AbilityInputHandler>() is not null)));
    }

    /// <summary>
    /// Actions other than these two give 0, so any positive stay is long enough for them.
    /// </summary>
    static float LifeTimeOf(IAbilityAction action, int level) => action switch
    {
        SpawnSpinningWeaponAction ring => ring.Modifications.AtBounds(level).Data.LifeTime,
        SpawnCharacterEntitiesAction allies => allies.Modifications.AtBounds(level).LifeTime,
        _ => 0,
    };

    static List<AbilityMarker> Markers(RobotNameType robot) =>
        Assets.Load<Template>(RobotTemplates.Address(robot)).Peek<Character>()!.AllInChildren<AbilityMarker>(inactiveToo: true);

    /// <summary>
    /// Only the first skill of a robot makes a card its own. Null means that no robot starts with
    /// it.
    /// </summary>
    static RobotNameType? OwnerOf(Card card) =>
        Robots.Values.FirstOrDefault(robot => robot.RobotSkills[0].AbilityId == card.Id)?.RobotNameType;

    static bool Unlocks(Land land, Card card) => land.UnlockedAbilitiesData.Any(row => row.AbilityType == card.MetaData.AbilityType);

    /// <summary>
    /// The levels sit in a field of the action, found by name because the action types share no
    /// typed access to it here.
    /// </summary>
    internal static List<object> LevelsOf(Card card) =>
        LevelsOf((card.Ability as ActiveAbilityData)?.Action ?? ((PassiveAbilityData)card.Ability).Action);

    /// <summary>The levels of an action or a condition. Some conditions have none.</summary>
    internal static List<object> LevelsOf(object? part) =>
        part?.GetType().GetField(nameof(HealAction.Modifications))?.GetValue(part) is IEnumerable<object> records ? [.. records] : [];

    /// <summary>
    /// Joins the type names in the order of the walk, so levels differ if a module is missing,
    /// repeated or moved, but not if only its numbers change.
    /// </summary>
    static string ModulesOf(object level) => string.Join(' ', TableWalk.Within(level)
        .Where(value => value is IProjectileWeaponAdditionalModule or IAdditionalCharacterModule).Select(module => module.GetType().Name));

    /// <summary>
    /// Each part is wrapped with the file of its card and the Breaches list of this instance, so
    /// whatever breaks a rule lands in the list that DataTests reads.
    /// </summary>
    Place<T>[] All<T>() => [.. Cards.SelectMany(card => TableWalk.Within(card.Value).OfType<T>()
        .Select(part => new Place<T>(part, card.File, typeof(T).Name, Breaches)))];
}
