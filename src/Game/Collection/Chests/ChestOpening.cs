using static Game.ServiceLocator;

namespace Game;

/// <summary>
/// What an opening is paid with. For a free one, whoever grants it has started its cooldown or shown its advertisement.
/// </summary>
public enum ChestPayment { Gems, Keys, Free }

/// <summary>
/// Some chests of one kind, from their payment until their cards are the player's. The cards are owed from the first moment:
/// if the show never comes to its end, they are drawn and given without it.
/// </summary>
public sealed class ChestOpening
{
    /// <summary>So many chests at once cost this share of their single prices.</summary>
    public const int BulkCount = 10;

    const float BulkPriceShare = 0.9f;

    readonly bool takesKeys;
    readonly PendingGrant grant;
    List<RewardCard>? cards;

    ChestOpening(ChestType chest, int count, bool takesKeys)
    {
        Chest = chest;
        Count = count;
        this.takesKeys = takesKeys;
        grant = new(Rewards, () =>
        {
            foreach (var card in Draw()) Guard.Run(static owed => owed.Give(), card);
        });
    }

    public ChestType Chest { get; }
    public int Count { get; }

    static ChestRewardManager Rewards => GetManager<ChestRewardManager>();

    /// <summary>How many are offered beside a single one: for keys no more than there are.</summary>
    public static int ManyOf(ChestType chest) => ChestKeys.Of(chest) is > 0 and var keys ? Math.Min(keys, BulkCount) : BulkCount;

    public static Price PriceOf(ChestType chest, int count)
    {
        int gems = GetManager<BalanceManager>().Config.ChestPrices.GetValueOrDefault(chest) * count;
        return Price.Gems(count == BulkCount ? (int)MathF.Round(gems * BulkPriceShare) : gems);
    }

    /// <summary>Gems are taken now, keys when the cards are drawn. None for a player who is short of them.</summary>
    public static ChestOpening? TryBegin(ChestType chest, int count, ChestPayment payment)
    {
        var receipt = new Receipt($"Chest{chest}", "Chest");
        if (payment == ChestPayment.Gems && !Till.TryPay(PriceOf(chest, count), receipt)) return null;
        if (payment == ChestPayment.Keys)
        {
            if (ChestKeys.Of(chest) < count) return null;
            Till.Report(Price.Gems(0), receipt);
        }
        var opening = new ChestOpening(chest, count, payment == ChestPayment.Keys);
        // Missions and events count only chests that were paid for.
        if (payment != ChestPayment.Free)
            ProgressManager.Progression.OnOpenChest(chest, count);
        return opening;
    }

    /// <summary>The first call draws the cards and takes the keys; later ones yield the same cards.</summary>
    public IReadOnlyList<RewardCard> Draw()
    {
        if (cards is not null) return cards;
        Rewards.GenerateRewardsForChest(Chest, Count);
        cards = Aggregate(Rewards.LastGenerated);
        if (takesKeys) ChestKeys.Set(Chest, Math.Max(0, ChestKeys.Of(Chest) - Count));
        return cards;
    }

    /// <summary>Only the first call gives anything.</summary>
    public void Give() => grant.Give();

    static bool AreAlike(RewardCard one, RewardCard other) => one switch
    {
        { Equipment.Id: { } id } => id == other.Equipment?.Id,
        { Robot: not null } or { Type: OfferedReward.Coins or OfferedReward.Gems } => (one.Type, one.Robot) == (other.Type, other.Robot),
        _ => false,
    };

    /// <summary>One card for all coins, one for all gems, one for each robot and each item.</summary>
    List<RewardCard> Aggregate(IEnumerable<RewardCard> generated)
    {
        List<RewardCard> merged = [];
        foreach (var card in generated.Where(card => card.Equipment is not { Id: null }))
        {
            int known = merged.FindIndex(other => AreAlike(card, other));
            if (known >= 0) merged[known] = merged[known] with { Count = merged[known].Count + card.Count };
            else merged.Add(card.Picture.IsValid ? card : card with { Picture = PictureOf(card.Type) });
        }
        return merged;
    }

    AssetRef<Sprite> PictureOf(OfferedReward type)
    {
        var deck = Rewards.CardsDatabase.GetCardsForChest(Chest)?.Cards ?? [];
        return (deck.Find(card => card.TypeOfCard == type) ?? deck.FirstOrDefault())?.CardSpriteReference ?? default;
    }
}
