/*
 * Works out each tab's mark afresh from the profile and the managers whenever Refresh runs, and
 * keeps no result between calls.
 */
using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Game;

/// <summary>The marks on the tabs of the <see cref="BottomBar"/>. A tab that isn't there has none.</summary>
public sealed class BottomBarBadges : Badges
{
    /// <summary>The player's levels from which equipment and talents call for attention.</summary>
    const int EquipmentLevel = 8, TalentsLevel = 10;

    /// <summary>
    /// None is left out, so that the vehicle manager is asked about real robots only.
    /// </summary>
    static readonly RobotNameType[] Robots = [.. Enum.GetValues<RobotNameType>().Where(robot => robot != RobotNameType.None)];

    public NewItemsIndicator? RobotNewIndicator, TrophyNewIndicator, ShopAlarm, EquipmentIndicator;

    static bool HasNewEquipment => GetManager<EquipmentManager>().GetEquipment().AllEquipmentItems.Exists(item => !item.IsReviewed);

    /// <summary>
    /// Either bank being full is enough, but neither counts once HasAds is false.
    /// </summary>
    static bool HasFullPiggyBank => GetModelController<AdModelController>().HasAds()
        && GetModelController<PiggyBankModelController>() is var banks && (banks.IsCoinsPiggyFull() || banks.IsGemsPiggyFull());

    public override void Refresh()
    {
        var trophies = GetManager<TrophyManger>();
        int level = trophies.GetStanding().Level;
        RobotNewIndicator?.SetText(Robots.Any(GetManager<VehicleManager>().ShouldShowIndicator));
        ShopAlarm?.SetText(HasFullPiggyBank || ChainOfferRobots.GetActiveChainRobots().Count > 0);
        // The level is tested first, so below level 8 the items are not searched; at 8 or above,
        // one unreviewed item lights the mark.
        EquipmentIndicator?.SetText(level >= EquipmentLevel && HasNewEquipment);
        TrophyNewIndicator?.SetText(level >= TalentsLevel && trophies.GetWaitingSteps().Count > 0);
    }
}
