using static Game.ServiceLocator;

namespace Screens;

/// <summary>Coins or gems for a few advertisements, and then a wait. All places that offer a currency share its views.</summary>
/// <param name="Source">Where the gain is reported to come from.</param>
/// <param name="WaitMinutes">After the last view, for a player with advertisements.</param>
public sealed record AdOffer(Currency Currency, string RewardName, string Source, int WaitMinutes = 30)
{
    public Prize Prize => Currency == Currency.Coins
        ? new Prize.Coins(GetManager<BalanceManager>().CountVideoRewardForCoins)
        : new Prize.Gems(GetManager<BalanceManager>().CountVideoRewardForGems);

    public AdErrand Errand => new(nameof(ShopPopup), RewardName, AdOrder.RewardedFirst);

    internal AdAllowance Views =>
        AdAllowance.OfShop(Currency == Currency.Coins ? Shop.GetCoinsOfferData() : Shop.GetGemsOfferData(), WaitMinutes);

    static ShopModelController Shop => OffersManager.Shop;

    /// <summary>Uses a view and gives its prize; with no view left, nothing.</summary>
    public bool TryGive()
    {
        if (!Views.TryUse()) return false;
        Prizes.Give(Prize, Source, AccrualType.Bought);
        return true;
    }
}
