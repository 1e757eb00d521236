using static Game.ServiceLocator;

namespace Game;

/// <summary>One of the two pigs. It fills with what the player earns, and when full can be emptied once a day.</summary>
public sealed class PiggyBank
{
    public static readonly PiggyBank Gold = new(holdsCoins: true), Pink = new(holdsCoins: false);

    readonly bool holdsCoins;

    PiggyBank(bool holdsCoins)
    {
        this.holdsCoins = holdsCoins;
        Offer = StoreOffer.Daily(holdsCoins ? "piggy_coins" : "piggy_gems");
    }

    public static PiggyBankModelController Banks => PlayerProfile.GetModelController<PiggyBankModelController>();

    /// <summary>How many of the two can be emptied now.</summary>
    public static int ReadyCount => (Gold.CanTake ? 1 : 0) + (Pink.CanTake ? 1 : 0);

    public StoreOffer Offer { get; }
    public PiggyBankData Data => holdsCoins ? Banks.GetCoinsBankData() : Banks.GetGemsBankData();
    public Prize Prize => holdsCoins ? new Prize.Coins(Capacity) : new Prize.Gems(Capacity);
    public int Multiplier => holdsCoins ? BalanceManager.PiggyBankCoinsMultiplier : BalanceManager.PiggyBankGemsMultiplier;
    public long Value => Data.Amount * Multiplier;

    /// <summary>What it pays, however much more it holds.</summary>
    public int Capacity => holdsCoins ? GetManager<BalanceManager>().PiggyOfferOfGolds : GetManager<BalanceManager>().PiggyOfferOfGems;

    public bool IsActive => holdsCoins ? Prolonged().IsCoinsBankActive() : Prolonged().IsGemsBankActive();
    public bool IsFull => holdsCoins ? Prolonged().IsCoinsPiggyFull() : Prolonged().IsGemsPiggyFull();
    public bool CanTake => IsFull && Till.TimeLeft(Offer) == TimeSpan.Zero;
    public TimeSpan TimeLeft => Data.ExpiredTime - Clock.Utc;

    /// <summary>Empties it if its time has run out, and starts the time of a full one that never had any.</summary>
    public void Settle()
    {
        if (Data.ExpiredTime == DateTime.MinValue)
        {
            if (Value < Capacity) return;
            if (holdsCoins) Banks.UpdateCoinsBankTime();
            else Banks.UpdateGemsBankTime();
        }
        else if (!IsActive) Empty();
    }

    /// <summary>Pays its capacity. The bank is emptied afterwards, since it collects that gain like any other.</summary>
    public void PayOut()
    {
        Prizes.Give(Prize);
        Empty();
        if (holdsCoins) Banks.NotifyCoinsBankStateChanged();
        else Banks.NotifyGemsBankStateChanged();
    }

    /// <summary>
    /// The banks, of which this one keeps what it gathers through the whole day after it was emptied: its hours alone could end before
    /// it may be emptied again.
    /// </summary>
    PiggyBankModelController Prolonged()
    {
        if (!Data.IsActive) return Banks;
        var untilThatDayEnds = Till.OpeningOf(Offer).AddDays(1) - Clock.Local;
        if (TimeLeft < untilThatDayEnds) Data.ExpiredTime = Clock.Utc + untilThatDayEnds;
        return Banks;
    }

    void Empty()
    {
        Data.IsActive = false;
        Data.Amount = 0;
        Data.ExpiredTime = DateTime.MinValue;
        Banks.MarkAsDirty();
    }
}
