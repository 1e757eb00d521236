namespace Game;

/// <summary>
/// Turns a chest into its rewards. Whoever shows them gives them.
/// </summary>
public sealed partial class ChestRewardManager : Script
{
    public ChestRewardsConfig Config = new();
    public ChestCardPictures CardsDatabase = new();

    readonly List<RewardCard> generated = [];

    /// <summary>The last generation with its robots and items, until the next one.</summary>
    public IReadOnlyList<RewardCard> LastGenerated => generated;

    public static bool IsRobotRewardType(OfferedReward type) => type is >= OfferedReward.RareCards and <= OfferedReward.LegendaryCards;
    public static bool EquippedItem(OfferedReward type) => type is >= OfferedReward.RareEquipment and <= OfferedReward.CommonEquipment;

    /// <summary>A record without rewards for a chest that has no table.</summary>
    public ChestRewardStruct GetRewardByType(ChestType chest) => Config.ChestRewards.FirstOrDefault(table => table.ChestType == chest);

    /// <summary>Of two entries of one type, the first gives the range for both.</summary>
    public int GetRandomRewardAmountForCard(OfferedReward type, ChestType chest) =>
        (GetRewardByType(chest).Rewards ?? []).First(entry => entry.RewardType == type).Roll();

    /// <summary>
    /// Cards of one robot and copies of one item are grouped; each roll of coins or gems stays an entry of its own.
    /// </summary>
    public List<(OfferedReward Type, int Count)> GenerateRewardsForChest(ChestType chest, int chests)
    {
        generated.Clear();
        var table = GetRewardByType(chest).Rewards ?? [];
        if (table.Count == 0) CustomDebug.LogWarning($"The chest {chest} has no table of rewards.");
        foreach (var entry in table) Generate(entry.RewardType, chest, Math.Max(chests, 1));
        return generated.ConvertAll(card => (card.Type, card.Count));
    }

    void Generate(OfferedReward type, ChestType chest, int chests)
    {
        if (type is OfferedReward.Coins or OfferedReward.Gems)
        {
            for (int i = 0; i < chests; i++) generated.Add(new(type, Roll()));
        }
        else if (IsRobotRewardType(type))
        {
            for (int i = 0; i < chests; i++) AddRobotCards(type, Roll());
        }
        else if (EquippedItem(type))
        {
            for (int i = 0; i < chests; i++) AddItem(type);
        }
        else generated.Add(new(type, Roll()));

        int Roll() => Math.Max(GetRandomRewardAmountForCard(type, chest), 1);
    }

    void AddRobotCards(OfferedReward type, int count)
    {
        var (robot, sprite) = GetRobotSpriteReference(type);
        int known = generated.FindIndex(card => card.Type == type && card.Robot == robot);
        if (known < 0) generated.Add(new(type, count) { Robot = robot, Picture = sprite });
        else generated[known] = generated[known] with { Count = generated[known].Count + count };
    }

    void AddItem(OfferedReward type)
    {
        var item = GetRandomEquipment(type);
        int known = item.Id is null ? -1 : generated.FindIndex(card => card.Type == type && card.Equipment?.Id == item.Id);
        if (known < 0) generated.Add(new(type, 1) { Equipment = item, Picture = item.Icon });
        else generated[known] = generated[known] with { Count = generated[known].Count + 1 };
    }
}
