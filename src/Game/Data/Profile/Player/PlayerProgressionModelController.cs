namespace Game;

/// <summary>The player's record of all time.</summary>
public sealed class PlayerProgressionModel : Model
{
    public PlayerProgressionData ProgressionData = new();
}

/// <summary>Totals since the first start.</summary>
public sealed class PlayerProgressionData
{
    public int BattleCount;
    public int WinCount;
    public long TotalEarnedCoins;
    public long TotalSpendCoins;
    public long TotalEarnedGems;
    public long TotalSpendGems;
    [Dormant] public double TotalSpendRealMoney;

    /// <summary>While the game had the focus.</summary>
    [Dormant] public TimeSpan Playtime;

    /// <summary>The first start of the game.</summary>
    public DateTime FirstExactTime;

    /// <summary>When it last lost the focus or quit.</summary>
    public DateTime LastExitTime;
}

/// <summary>Hands out the player's record, and books into it every coin and gem that comes or goes.</summary>
public sealed class PlayerProgressionModelController : ModelController<PlayerProgressionModel>, IPostInitializable
{
    /// <summary>With the kind and the number of chests.</summary>
    public Signal<ChestType, int> OnChestOpened { get; } = new();

    static CurrenciesModelController Wallet => PlayerProfile.GetModelController<CurrenciesModelController>();

    PlayerProgressionData Totals => Model.ProgressionData;

    public PlayerProgressionData GetProgressionData() => Totals;

    /// <summary>Only tells those who count chests; nothing is stored.</summary>
    public void OnOpenChest(ChestType chestType, int count) => OnChestOpened.Raise(chestType, count);

    public Task PostInitializeAsync()
    {
        Wallet.OnCoinsAmountChanged.Add(BookCoins);
        Wallet.OnGemsAmountChanged.Add(BookGems);
        return Task.CompletedTask;
    }

    public override void Deinitialize()
    {
        Wallet.OnCoinsAmountChanged.Remove(BookCoins);
        Wallet.OnGemsAmountChanged.Remove(BookGems);
    }

    void BookCoins(ChangeableValue<long> change) => Book(change.Delta, ref Totals.TotalEarnedCoins, ref Totals.TotalSpendCoins);
    void BookGems(ChangeableValue<long> change) => Book(change.Delta, ref Totals.TotalEarnedGems, ref Totals.TotalSpendGems);

    void Book(long delta, ref long earned, ref long spent)
    {
        if (delta > 0) earned += delta;
        else spent -= delta;
        MarkAsDirty();
    }
}

/// <summary>How far the player has come, as many pages ask.</summary>
public static class PlayerProgress
{
    public static bool IsTutorial => PlayerProfile.GetModelController<TutorialModelController>().IsTutorial();
    public static PlayerProgressionData Totals => PlayerProfile.GetModelController<PlayerProgressionModelController>().GetProgressionData();
}
