using static Game.PlayerProfile;

namespace Game;

public enum Currency { Coins, Gems, Energy }

public readonly record struct Price(Currency Currency, int Amount)
{
    /// <summary>Gems and energy are few, so no key spends them on a button that the player has not moved to.</summary>
    public bool IsDear => Currency != Currency.Coins;

    public static Price Coins(int amount) => new(Currency.Coins, amount);
    public static Price Gems(int amount) => new(Currency.Gems, amount);
    public static Price Energy(int amount) => new(Currency.Energy, amount);
}

/// <summary>What the analytics are told was bought.</summary>
public sealed record Receipt(string Id, string Type, int Count = 1);

/// <summary>
/// The one way to pay: it tests the balance, tells the player who is short, and takes, in one step. Each payment is saved, together with
/// what the same frame gives for it; what comes later must be a <see cref="PendingGrant"/>.
/// </summary>
public static partial class Till
{
    public const string ConfirmTerm = "ConfirmPurchase";

    public static CurrenciesModelController Wallet => GetModelController<CurrenciesModelController>();
    public static EnergyModelController Energy => GetModelController<EnergyModelController>();

    public static long Balance(Currency currency) => currency switch
    {
        Currency.Coins => Wallet.CoinsAmount,
        Currency.Gems => Wallet.GemsAmount,
        _ => Energy.EnergyCount,
    };

    /// <summary>How much the player lacks; 0 when it can be paid.</summary>
    public static long Missing(Price price) => Math.Max(0, price.Amount - Balance(price.Currency));

    public static bool CanPay(Price price) => Missing(price) == 0;

    /// <summary>For what is paid later. A player who is short is told what is lacking.</summary>
    public static bool CanPayOrTell(Price price)
    {
        if (!CanPay(price)) TellOfLack(price.Currency);
        return CanPay(price);
    }

    /// <summary>Takes the whole price or nothing.</summary>
    /// <param name="ifShort">
    /// Instead of the usual popup, which says what is lacking and leads to where there is more. Give it to lead there at once, or to hear
    /// when the player is back.
    /// </param>
    public static bool TryPay(Price price, Receipt? receipt = null, Action? ifShort = null)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(price.Amount);
        if (!CanPay(price))
        {
            if (ifShort is null) TellOfLack(price.Currency);
            else ifShort();
            return false;
        }
        if (price.Amount == 0) return true;

        if (price.Currency == Currency.Coins) Wallet.SpendCoins(price.Amount);
        else if (price.Currency == Currency.Gems) Wallet.SpendGems(price.Amount);
        else Energy.SpendEnergy(price.Amount);
        SaveSoon();
        if (receipt is not null) Report(price, receipt);
        return true;
    }

    /// <summary>Asks first. The balance is tested before the question and again after the answer, since it may change between.</summary>
    /// <param name="bargain">What is got for how much.</param>
    public static void Confirm(Price price, Action paid, Receipt? receipt = null, string? bargain = null)
    {
        if (CanPayOrTell(price))
            GUIManager.ShowPopupOnce<IQuestion>(PopupType.ConfirmPopup,
                popup => popup.Initialize(ConfirmTerm, bargain, Pay, null, isHarmless: true));

        void Pay()
        {
            if (TryPay(price, receipt)) paid();
        }
    }

    /// <summary>By itself, for what was had for a key instead of its price.</summary>
    internal static void Report(Price price, Receipt receipt)
    {
        string currency = price.Currency switch
        {
            Currency.Coins => AnalyticsManager.CoinsName,
            Currency.Gems => AnalyticsManager.GemsName,
            _ => $"{price.Currency}",
        };
        if (ServiceLocator.TryGetManager(out AnalyticsManager? analytics))
            analytics.TrackVirtualCurrencyPayment(receipt.Id, receipt.Type, receipt.Count, price.Amount, currency);
    }

    static void TellOfLack(Currency currency)
    {
        if (currency == Currency.Coins) GUIManager.ShowPopupOnce(PopupType.NotEnoughCoinsPopup);
        else if (currency == Currency.Gems) GUIManager.ShowPopupOnce(PopupType.NotEnoughGemsPopup);
        else GUIManager.ShowPopupOnce(PopupType.EnergyPopup);
    }
}
