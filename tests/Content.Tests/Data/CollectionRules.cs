/*
 * Checks the equipment, sets, talents and shop tables, mostly by comparing them with each other
 * and with the enumerations they must cover. Equipment is built on families: four items whose ids
 * differ only in trailing plus signs, one for each step of Ladder. Family spells out those ids,
 * and the rules for items and for sets both compare with it. The rule against invulnerability adds
 * up the greatest bonuses from sets, robot abilities and talents, so raising any one of them can
 * break it.
 */
using Game;

namespace Content.Tests;

/// <summary>Equipment, its sets, talents, and the numbers of the shop.</summary>
public sealed class CollectionRules : Rules
{
    /// <summary>The most items that go into the forge, which must have another one to give.</summary>
    const int ForgeInputs = 3;

    static readonly RarityType[] Ladder = [RarityType.Common, RarityType.Rare, RarityType.Epic, RarityType.Legendary];
    /// <summary>
    /// An item id may not contain any of these pieces, wherever in the id they stand.
    /// </summary>
    static readonly string[] RenamedOnLoad = ["Rocky_", "Dred_", "Spectre_", "Jackie_", "Miner_", "Spider_"];

    Place<EquipmentConfig> Items => Table<EquipmentConfig>(GameTables.Equipment);
    Place<EquipmentSetConfig> Sets => Table<EquipmentSetConfig>(GameTables.Sets);
    Place<TalentsConfig> Talents => Table<TalentsConfig>(GameTables.Talents);

    static EquipmentSetBonusCollectionConfig Bonuses => Assets.Load(StatusEffects.SetBonuses);

    public void Item_ids_are_unique_and_survive_loading() => Items
        .Must(table => Unique(table.AllEquipments.Select(item => item.Id)))
        .Each(table => table.AllEquipments).Must(item => !RenamedOnLoad.Any(item.Id.Contains) && item.NameKey != "");

    /// <summary>
    /// Trimming the plus signs groups a family, which must then stand in the table in the order of
    /// Ladder. The 0 put in front of the bonuses makes the first one rise from something as well.
    /// </summary>
    public void Items_come_in_whole_families_that_get_better() => Items
        .Each(table => table.AllEquipments.GroupBy(item => item.Id.TrimEnd('+')))
        .Must(family => family.Select(item => item.Id).SequenceEqual(Family(family.Key)))
        .Must(family => family.Select(item => item.Rarity).SequenceEqual(Ladder))
        .Must(family => family.DistinctBy(item => item.Type).Count() == 1 && Rises(family.Select(item => item.Bonus).Prepend(0)));

    /// <summary>
    /// Counted for each pair of slot and rarity. With three items going in, at least four must
    /// exist, so one is left that was not used.
    /// </summary>
    public void The_forge_always_has_another_item_to_give() => Items
        .Must(table => Exactly(table.AllEquipments.Select(item => item.Type).Distinct(), EquipmentConfig.Slots))
        .Each(table => table.AllEquipments.CountBy(item => (item.Type, item.Rarity))).Must(kind => kind.Value > ForgeInputs);

    public void Each_set_owns_one_family_a_slot_and_has_a_bonus()
    {
        var texts = Assets.Load<TextTable>(TextTable.Address);
        // The members of all sets are pooled, so no item can belong to two sets. A description
        // must give the bonus figure in every language. Non-breaking spaces are turned into plain
        // ones first, because the figure is searched with a space before it, which keeps 5% from
        // being found in 15%.
        Sets.Must(table => Unique(table.EquipmentSets.SelectMany(set => set.Members)))
            .Must(table => Exactly(table.EquipmentSets.Select(set => set.BonusType), Enum.GetValues<EquipmentSetBonusType>()))
            .Each(table => table.EquipmentSets)
            .Must(set => IsFamily(set.LeftHands, EquipmentType.LeftHandWeapon) && IsFamily(set.RightHands, EquipmentType.RightHandWeapon))
            .Must(set => IsFamily(set.Bodies, EquipmentType.Body) && IsFamily(set.Motions, EquipmentType.Motion))
            .Must(set => set.BonusModifierValue > 0 && Bonuses.GetBonusDataByType(set.BonusType) is not null)
            .Must(set => Texts.Languages.All(language =>
                texts.Find(set.DescriptionKey, language)?.Replace('\u00A0', ' ').Contains(Figure(set)) == true));
        // An item without an effect needs no name for it. The key takes the effect's name in lower
        // case.
        Items.Each(table => table.AllEquipments).Must(item => item.EffectData.EffectType != StatusEffectType.Freeze)
            .Must(item => item.EffectData.EffectType is var effect && (effect == StatusEffectType.None
                    || Texts.Has($"ui.statusEffects.description.{effect.ToString().ToLowerInvariant()}")),
                "a name for its effect in Texts/garage.json, as \"ui.statusEffects.description.fire\"");
    }

    public void Nothing_makes_a_robot_invulnerable_or_an_ability_instant()
    {
        float ofSets = Bonuses.Bonuses.Select(bonus => bonus.BonusData).OfType<ArmorBonusData>().Sum(armour => armour.PercentageIncrease);
        // These values are percentages, so 15 counts as 0.15 beside the fractions of the sets and
        // talents. The robot with the largest sum stands for all.
        float ofStars = Assets.Load<RobotAbilitiesConfigs>(GameTables.RobotAbilities).AllAbilities.Max(robot => robot.Abilities
            .SelectMany(ability => ability.Bonuses).Where(bonus => bonus.Category == AbilityBonusCategory.Armor)
            .Sum(bonus => bonus.Value / 100));
        // The worst case assumes every armour bonus at once: 0.2 from sets, 0.15 from stars and
        // 0.3 from talents make 0.65, which passes, while a sum of 1 would not. The energy bonus
        // must be whole at each level.
        Talents.Must(table => ofSets + ofStars + Most(table, TalentType.ArmorBonus) < 1)
            .Must(table => Most(table, TalentType.AbilityReloadSpeed) < 1)
            .Must(table => float.IsInteger(table.GetTalentData(TalentType.MaxEnergyBonus).AdditionalValuePerLevel));
    }

    /// <summary>
    /// Level 0 is included, so there is one text more than there are levels. A step too fine for
    /// its format fails: steps of 0.4 shown as whole numbers read 0, 0, 1.
    /// </summary>
    public void Talents_are_all_there_and_show_each_level_differently() => Talents
        .Must(table => Exactly(table.Talents.Keys, Enum.GetValues<TalentType>()) && table.Talents.All(row => row.Key == row.Value.Type))
        .Each(table => table.AllTalents)
        .Must(talent => talent.LevelsCount is >= 5 and <= 20 && talent.AdditionalValuePerLevel > 0)
        .Must(talent => Unique(Enumerable.Range(0, talent.LevelsCount + 1)
            .Select(level => string.Format(talent.Format, level * talent.AdditionalValuePerLevel * talent.FormatMultiplier))));

    /// <summary>
    /// Dearer coin packs must also give more for the price: 1000 units for 10 and 3000 for 25 pass,
    /// at 100 and 120 each.
    /// </summary>
    public void Everything_in_the_shop_has_a_price_and_an_amount() => Table<BalanceConfig>(GameTables.Balance)
        .Must(shop => shop.GemPacks.DistinctBy(pack => pack.Id).Count() == 5 && Rises(shop.GemPacks.Select(pack => pack.Gems).Prepend(0)))
        .Must(shop => shop.CoinPacks.Count == 5 && Rises(shop.CoinPacks.Select(pack => pack.Price).Prepend(0)))
        .Must(shop => Rises(shop.CoinPacks.Select(pack => (float)pack.CoinUnits / pack.Price).Prepend(0)))
        .Must(shop => Exactly(shop.ChestPrices.Keys, Enum.GetValues<ChestType>().Except([ChestType.None])))
        .Must(shop => shop.ChestPrices.Values.Min() > 0)
        .Must(shop => shop is { CoinUnitsPerAd: > 0, GemsPerAd: > 0, PiggyCoinUnits: > 0, PiggyGems: > 0 })
        .Must(shop => shop is { EnergyForGems: > 0, EnergyPrice: > 0, EnergyPerAd: 10 });

    /// <summary>
    /// Every slot of a day must have at least one range, starting above zero and not ending below
    /// its start.
    /// </summary>
    public void The_daily_offers_have_weights_prices_and_ranges()
    {
        Table<DailyEquipmentOfferConfig>(GameTables.DailyEquipment)
            .Must(table => table.RarityWeightsByLevel.Count > 0)
            .Must(table => Rises(table.EquipmentPrices.Select(price => price.PriceInCoins).Prepend(0)));
        Table<DailyRobotOfferConfig>(GameTables.DailyCards)
            .Must(table => Rises(table.RobotCardPrices.Select(price => price.PricePerCard).Prepend(0)))
            .Must(table => Enumerable.Range(0, DailyOffersData.SlotsPerKind).Select(table.GetRangesForSlot).All(ranges =>
                ranges.Count > 0 && ranges.TrueForAll(range => range.MinInclusive > 0 && range.MinInclusive <= range.MaxInclusive)));
    }

    /// <summary>
    /// The rank in Ladder is the number of plus signs: the id itself, then with one, two and three.
    /// </summary>
    static IEnumerable<string> Family(string id) => Ladder.Select((_, rank) => id + new string('+', rank));

    /// <summary>
    /// The bonus at the top level: 10 levels of 0.02 give 0.2.
    /// </summary>
    static float Most(TalentsConfig table, TalentType type) =>
        table.Talents[type].LevelsCount * table.Talents[type].AdditionalValuePerLevel;

    /// <summary>The number of the set's bonus that its description must give.</summary>
    static string Figure(EquipmentSetData set) => Bonuses.GetBonusDataByType(set.BonusType) switch
    {
        ArmorBonusData armour => $" {armour.PercentageIncrease:0%}",
        CriticalHitBonusData critical => $" {critical.CriticalHitPercentageBonus:0%}",
        EnemyExplodeOnDeathData explosion => $" {explosion.EveryNEnemies}",
        _ => "",
    };

    /// <summary>
    /// A null or empty list is no family. Only the first item's slot is looked up, because another
    /// rule keeps a whole family to one type.
    /// </summary>
    bool IsFamily(string[] ids, EquipmentType slot) =>
        ids is [var first, ..] && ids.SequenceEqual(Family(first)) && Items.Value.AllEquipments.GetItemById(first)?.Type == slot;
}
