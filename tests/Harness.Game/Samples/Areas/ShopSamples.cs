/*
 * Describes the shop, its deals, and the energy, coins and gems popups in the states a player can
 * meet them. Given steps change the profile and run in order before the popup opens; Then steps
 * press tabs or scroll in the popup that stands. Expiry times are set relative to the game clock,
 * so they lie ahead whenever a sample is opened.
 */
using Game;

namespace Harness;

public sealed class ShopSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        Sample.Popup("shop-chests", PopupType.ShopPopup).Given(stage => stage.Give(gems: 200)),
        Sample.Popup("shop-chests-keys", PopupType.ShopPopup).Given(stage =>
        {
            Prizes.Give([new Prize.Keys(ChestType.Bronze), new Prize.Keys(ChestType.Silver, 7), new Prize.Keys(ChestType.Gold, 12)]);
            // A reset time in the future keeps the free chest on its countdown, here with five
            // hours left.
            PlayerProfile.GetModelController<ShopModelController>().FreeChestResetTime = Clock.Utc.AddHours(5);
        }),
        Sample.Popup("shop-bank", PopupType.ShopPopup).Given(stage => stage.WinLands(5).Give(gems: 200))
            .Then(stage => stage.Press("shop.tab.currencies")),
        Sample.Popup("shop-tab-offers", PopupType.ShopPopup).Given(stage => stage.WinLands(5))
            .Then(stage => stage.Press("shop.tab.offers")),
        Sample.Popup("shop-tab-savings", PopupType.ShopPopup).Then(stage => stage.Press("shop.tab.savings")),
        Sample.Popup("deals-daily", PopupType.ShopPopup).Given(stage =>
        {
            stage.Give(coins: 1000);
            ServiceLocator.GetManager<DailyOffersManager>().MarkOfferAsPurchased(1, isEquipment: false);
        }).Then(stage => stage.Press("shop.tab.daily")),
        Sample.Popup("deals-biomes", PopupType.ShopPopup).Given(stage => StartDiscount(stage.WinLands(10).Give(gems: 150)))
            .Then(stage => stage.Press("shop.tab.offers")).Then(ScrollToTheEnd),
        Sample.Popup("deals-piggy-filling", PopupType.PiggyBankOfferPopup).Given(stage => stage.Give(coins: 5000, gems: 9))
            .Then(stage => stage.Press("deals.piggy.pink")),
        Sample.Popup("deals-piggy-full", PopupType.PiggyBankOfferPopup).Given(stage => stage.Give(coins: 5000, gems: 20)),
        Sample.Popup("deals-piggy-later", PopupType.PiggyBankOfferPopup).Given(stage =>
        {
            stage.Give(coins: 5000);
            // Forget does not await the purchase, so the coins below are given as soon as the call
            // returns, whether or not its task has ended.
            Till.Purchase(PiggyBank.Gold.Offer, PiggyBank.Gold.PayOut).Forget();
            stage.Give(coins: 5000);
        }),
        Sample.Popup("deals-no-ads", PopupType.NoAdsOfferPopup),
        Sample.Popup("deals-no-ads-special", PopupType.NoAdsOfferPopup).InBattle().Given(StartDiscount),
        Sample.Popup("deals-remove-ads", PopupType.RemoveAdsOffer),
        Sample.Popup("energy", PopupType.EnergyPopup).Given(stage => stage.Give(gems: 120)),
        Sample.Popup("coins", PopupType.CoinsPopup).Given(stage => stage.WinLands(2).Give(gems: 60)),
        Sample.Popup("gems", PopupType.GemsPopup),
        Sample.Popup("gems-taken", PopupType.GemsPopup).InBattle().Given(stage =>
        {
            // The pay-out is an empty action, so this purchase hands out nothing through it; the
            // pack is entered in the gems offer data separately below.
            Till.Purchase(StoreOffer.Daily("gems_pack_2"), () => { }).Forget();
            PlayerProfile.GetModelController<ShopModelController>().GetGemsOfferData().AddOffer("gems_pack_2");
            // The call in the condition does the work: it repeats until TryGive returns false,
            // which leaves no free gems to take.
            while (GemsPopup.GemsForAds.TryGive()) { }
        }),
    ];

    /// <summary>
    /// Works only after a tab with a ShopSection has been pressed, since a missing section or list
    /// would throw here.
    /// </summary>
    static void ScrollToTheEnd(SampleStage stage) => stage.Shown.InChildren<ShopSection>()!.InChildren<ScrollView>()!.VerticalPosition = 0;

    /// <summary>
    /// The stage is unused, but the parameter lets the method be passed to Given directly.
    /// </summary>
    static void StartDiscount(SampleStage stage) => AdErrand.Ads.GetAdData().DiscountExpiryTime = Clock.Utc.AddHours(2);
}
