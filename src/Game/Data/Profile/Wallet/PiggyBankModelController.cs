namespace Game;

/// <summary>The two banks that fill with every gain of their currency.</summary>
public sealed class PiggyBankModel : Model
{
    public PiggyBankData CoinsBank = new();
    public PiggyBankData GemsBank = new();
}

/// <summary>One piggy bank: what is in it, and until when it is on offer.</summary>
public sealed class PiggyBankData
{
    public bool IsActive;
    public long Amount;
    [EndsWait(hours: 49)] public DateTime ExpiredTime;

    public void UpdateBankTime(double hoursValue) => (IsActive, ExpiredTime) = (true, Clock.Utc.AddHours(hoursValue));

    /// <summary>Takes an expired bank off offer.</summary>
    public bool IsBankActive() => IsActive &= Clock.Utc < ExpiredTime;
}

/// <summary>Puts as much into a bank as the player gains of its currency, which also renews its offer.</summary>
public sealed class PiggyBankModelController : ModelController<PiggyBankModel>, IPostInitializable
{
    /// <summary>How long a bank is on offer after the last gain, at least.</summary>
    const int CoinsHours = 7, GemsHours = 5;

    public Signal OnCoinsBankStateChanged { get; } = new();
    public Signal OnGemsBankStateChanged { get; } = new();

    static CurrenciesModelController Wallet => PlayerProfile.GetModelController<CurrenciesModelController>();

    public PiggyBankData GetCoinsBankData() => Model.CoinsBank;
    public PiggyBankData GetGemsBankData() => Model.GemsBank;

    public bool IsCoinsBankActive() => Check(Model.CoinsBank, OnCoinsBankStateChanged);
    public bool IsGemsBankActive() => Check(Model.GemsBank, OnGemsBankStateChanged);

    public void UpdateCoinsBankTime() => Renew(Model.CoinsBank, CoinsHours, OnCoinsBankStateChanged);
    public void UpdateGemsBankTime() => Renew(Model.GemsBank, GemsHours, OnGemsBankStateChanged);

    public void NotifyCoinsBankStateChanged() => OnCoinsBankStateChanged.Raise();
    public void NotifyGemsBankStateChanged() => OnGemsBankStateChanged.Raise();

    public Task PostInitializeAsync()
    {
        Wallet.OnCoinsAmountChanged.Add(CollectCoins);
        Wallet.OnGemsAmountChanged.Add(CollectGems);
        return Task.CompletedTask;
    }

    public override void Deinitialize()
    {
        Wallet.OnCoinsAmountChanged.Remove(CollectCoins);
        Wallet.OnGemsAmountChanged.Remove(CollectGems);
    }

    static bool Check(PiggyBankData bank, Signal announce)
    {
        bool wasActive = bank.IsActive, isActive = bank.IsBankActive();
        if (isActive != wasActive) announce.Raise();
        return isActive;
    }

    void CollectCoins(ChangeableValue<long> change)
    {
        if (change.Delta <= 0) return;
        Model.CoinsBank.Amount += change.Delta;
        UpdateCoinsBankTime();
    }

    void CollectGems(ChangeableValue<long> change)
    {
        if (change.Delta <= 0) return;
        Model.GemsBank.Amount += change.Delta;
        UpdateGemsBankTime();
    }

    void Renew(PiggyBankData bank, int hours, Signal announce)
    {
        bank.UpdateBankTime(hours);
        MarkAsDirty();
        announce.Raise();
    }
}
