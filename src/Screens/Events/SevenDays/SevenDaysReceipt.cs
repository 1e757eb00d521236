namespace Screens;

/// <summary>The two ways in which the seven-day event shows what was won.</summary>
static class SevenDaysReceipt
{
    /// <summary>Only shows: the prizes are the player's already. Those of one kind are added up.</summary>
    /// <param name="afterwards">Runs when the list begins to leave, or at once if it does not come.</param>
    public static void Show(IEnumerable<Prize?> prizes, Action? afterwards = null)
    {
        List<AutoModeRewardData> lines = [.. prizes.OfType<Prize>()
            .AggregateBy(KindOf, 0, (sum, prize) => sum + prize.Amount)
            .Select(sum => new AutoModeRewardData { rewardType = sum.Key, count = sum.Value, robotNameType = RobotOf(sum.Key) })];
        GUIManager.ShowPopupOnce<AutoModeCollectRewardPopup>(PopupType.AutoModeRewardPopup, popup =>
        {
            popup.Initialize(lines, null, AutoModeCollectRewardPopup.DefaultTitle, isBiomReward: false);
            popup.OnBeforeDelayedHide += _ => afterwards?.Invoke();
        }, otherwise: afterwards);
    }

    /// <summary>The reveal gives the cards, also if it never comes.</summary>
    public static void RevealAndGive(Prize.Cards cards) => SingleCardsPopup.Show(KindOf(cards), cards.Amount, cards.Name);

    static RewardType KindOf(Prize prize) => prize switch
    {
        Prize.Coins => RewardType.Coins,
        Prize.Gems => RewardType.Gems,
        Prize.Keys keys => Prizes.KeyOf(keys.Chest),
        Prize.Cards cards => Prizes.CardsOf(ServiceLocator.GetManager<VehicleManager>().GetRarity(cards.Name)),
        Prize.Robot => RewardType.Robots,
        _ => RewardType.SevenDaysValue,
    };

    static RobotNameType RobotOf(RewardType kind) =>
        kind == RewardType.Robots || ChestRewardManager.IsRobotRewardType(kind) ? RobotNameType.Alfa : RobotNameType.None;
}
