/*
 * Checks the reminder and picture tables against the enums whose names or values serve as their
 * keys. Adding a member to one of these enums therefore makes a rule fail until the table has its
 * entry.
 */
using Game;

namespace Content.Tests;

public sealed class ViewRules : Rules
{
    /// <summary>
    /// The names written out here belong to neither enum as listed, so another such id is checked
    /// only once it is added by hand.
    /// </summary>
    static readonly string[] Rewards =
    [
        .. Enum.GetNames<EarnedReward>(), .. Enum.GetNames<TypeRewardTrophy>(),
        "MedChest", "WoodChest", "BlueKey", "GreenKey", "DarkBlueKey", "PinkKey", "OrangeKey", "SevenDaysValue",
    ];

    public void Every_source_of_reminders_has_something_to_say() => Table<NotificationsConfig>(GameTables.Reminders)
        .Must(t => Exactly(t.SourceNotifications.Keys, Enum.GetValues<NotificationSourceType>()))
        .Each(t => t.SourceNotifications).Must(source => source.Value.Count > 0);

    public void Whatever_the_screens_ask_for_has_pictures_from_amount_zero_up()
    {
        var sprites = Table<SpritesContainer>(GameTables.Sprites);
        Covers(sprites.At(t => t.RewardSprites), Rewards);
        Covers(sprites.At(t => t.ChestSprites), Enum.GetNames<ChestType>());
        Covers(sprites.At(t => t.CostSprites), Enum.GetNames<ChestCostType>());
        Covers(sprites.At(t => t.EquipmentRaritySprites), Enum.GetNames<RarityType>());
        Covers(sprites.At(t => t.RobotRarityBackgroundSprites), Enum.GetNames<RarityType>());
        Covers(sprites.At(t => t.EquipmentTypeSprites), Enum.GetNames<EquipmentType>());
        // "None" is the one effect that may go without a picture.
        Covers(sprites.At(t => t.StatusEffectTypeSprites), [.. Enum.GetNames<StatusEffectType>().Except(["None"])]);
        Covers(sprites.At(t => t.LotterySlotsSprites), Enum.GetNames<LotterySlotType>());
    }

    /// <summary>
    /// The ids must be present, but the order of counts is checked on the whole table, also on
    /// entries nobody listed. Counts of 0, 10, 50 pass; an empty list, a start at 1 or a falling
    /// count fails.
    /// </summary>
    static void Covers(Place<Dictionary<string, List<SpriteCount>>> table, string[] ids)
    {
        foreach (string id in ids) table.Must(pictures => pictures.ContainsKey(id), $"the id \"{id}\"");
        table.Each(pictures => pictures)
            .Must(id => id.Value is [{ MinCount: 0 }, ..] && Rises(id.Value.Select(picture => picture.MinCount)));
    }
}
