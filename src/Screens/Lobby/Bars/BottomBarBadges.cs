using static Game.ServiceLocator;

namespace Screens;

/// <summary>The marks on the tabs of the <see cref="BottomBar"/>. A tab that isn't there has none.</summary>
public sealed class BottomBarBadges : Badges
{
    internal NewItemsIndicator? RobotNewIndicator, TrophyNewIndicator, ShopAlarm, EquipmentIndicator, LandsIndicator, TalentsIndicator;

    /// <summary>Shows in place of the <see cref="ShopAlarm"/> once that is out.</summary>
    internal NewItemsIndicator? ShopGifts;

    static bool HasNewEquipment => GetManager<EquipmentManager>().GetEquipment().AllEquipmentItems.Exists(item => !item.IsReviewed);

    static AdModelController Ads => AdErrand.Ads;
    static PiggyBankModelController Banks => PiggyBank.Banks;
    static bool HasFullPiggyBank => Ads.HasAds() && PiggyBank.ReadyCount > 0;

    public override void Refresh()
    {
        var (vehicles, trophies) = (GetManager<VehicleManager>(), GetManager<TrophyManager>());
        RobotNewIndicator?.SetText(vehicles.CountLevelsInReach() > 0 || vehicles.UnlockedRobots.Any(vehicles.ShouldShowIndicator));
        EquipmentIndicator?.SetText(FeatureTutorialType.Equipment.IsOpen() && HasNewEquipment);
        TrophyNewIndicator?.SetText(FeatureTutorialType.Talents.IsOpen() && trophies.GetWaitingSteps().Count > 0);
        LandsIndicator?.SetText(GetManager<LandsManager>().HasGifts);
        TalentsIndicator?.SetText(TalentsPopup.CanRaise);
        ShopGifts?.SetText(ShopAlarm?.Object.Active != true && ShopPopup.HasGift);
    }

    // The shop's mark greets a newcomer, and comes again with each key. A visit puts it out, although its reasons may remain.
    protected override void OnActivated()
    {
        base.OnActivated();
        Listen(Banks.OnCoinsBankStateChanged, UpdateShopAlarm);
        Listen(Banks.OnGemsBankStateChanged, UpdateShopAlarm);
        Listen(Ads.OnNoAdsStateChanged, UpdateShopAlarm);
        Listen(OffersManager.ShopAlarmChanged, SetShopAlarm);
        UpdateShopAlarm();
    }

    void UpdateShopAlarm() =>
        SetShopAlarm(OffersManager.ShopAlarm && (ChestKeys.HasAny || HasFullPiggyBank || RobotChains.GetActiveRobots().Count > 0));

    void SetShopAlarm(bool isLit)
    {
        ShopAlarm?.SetText(isLit);
        if (isLit) ShopGifts?.SetText(false);
    }
}
