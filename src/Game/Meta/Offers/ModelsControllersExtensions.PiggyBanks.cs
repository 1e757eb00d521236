namespace Game;

// Whether a piggy bank is on offer and holds enough to be sold.
public static partial class ModelsControllersExtensions
{
    static BalanceManager Balance => ServiceLocator.GetManager<BalanceManager>();

    public static bool IsCoinsPiggyFull(this PiggyBankModelController banks) =>
        banks.IsCoinsBankActive() && banks.GetCoinsBankData().Amount * BalanceManager.PiggyBankCoinsMultiplier >= Balance.PiggyOfferOfGolds;

    public static bool IsGemsPiggyFull(this PiggyBankModelController banks) =>
        banks.IsGemsBankActive() && banks.GetGemsBankData().Amount * BalanceManager.PiggyBankGemsMultiplier >= Balance.PiggyOfferOfGems;
}
