using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Game;

/// <summary>Names the robot and the land that is next, and points at the one thing that is best to do now.</summary>
public sealed class NextStep : Badges
{
    public Label RobotName = null!, RobotLevel = null!, LandNameText = null!;
    public Image LandImage = null!;

    /// <summary>At most one of the three shows.</summary>
    public SceneObject FightHint = null!, UpgradeHint = null!, EnergyHint = null!;

    /// <summary>Of the battle button, which beckons only with its hint.</summary>
    public Beckon FightBeat = null!;

    /// <summary>Shows from a first victory until the player has seen the next land on the map.</summary>
    public SceneObject NewLandMark = null!;

    /// <summary>The robot can be improved now. Not before the first battle, which shows a new player what coins are for.</summary>
    static bool AdvisesUpgrade => CurrentRun.Totals.BattleCount > 0
        && CanImprove(new(GetManager<VehicleManager>().GetSelectedRobot()));

    static bool HasNewLand => GetManager<ProgressManager>().IsHelicopterSupposedToFly;

    public override void Refresh()
    {
        var robot = GetManager<VehicleManager>().GetSelectedRobot();
        RobotName.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        RobotLevel.Text = $"{Texts.Translate("Level")} {new RobotStanding(robot).Level}";

        var lands = GetManager<LandsManager>();
        var land = (lands.GetLandsData().FindLast(lands.IsLandOpen) ?? lands.GetLandsData()[0]).LandVisual;
        LandNameText.Text = Texts.Translate(land.NameOfLandText);
        LandImage.Sprite = AssetLoaderService.GetSpriteAsset(land.LandImageReference);
        NewLandMark.Active = HasNewLand;

        bool upgrades = AdvisesUpgrade;
        bool isTired = GetModelController<EnergyModelController>().EnergyCount < Departure.EnergyCost;

        // The level-up popup leaves these two hints in sight, and gives advice of its own.
        bool advises = !GUIManager.IsPopupOpen(PopupType.ProfileIncreasePopup);
        (UpgradeHint.Active, EnergyHint.Active) = (advises && upgrades, advises && !upgrades && isTired);
        FightBeat.Enabled = FightHint.Active = !upgrades && !isTired;
    }

    static bool CanImprove(RobotStanding robot) => robot.OffersLevel
        ? GetModelController<CurrenciesModelController>().CoinsAmount >= robot.LevelPrice
        : robot.OffersStar && robot.HasCardsForStar;
}
