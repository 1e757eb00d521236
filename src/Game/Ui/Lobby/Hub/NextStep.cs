using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Game;

/// <summary>Names the robot and the land that is next, and points at the one thing that is best to do now.</summary>
public sealed class NextStep : Badges
{
    public Label RobotName = null!, RobotLevel = null!, LandNameText = null!;
    public Image LandImage = null!;

    /// <summary>Exactly one of the three shows.</summary>
    public SceneObject FightHint = null!, UpgradeHint = null!, EnergyHint = null!;

    /// <summary>Of the battle button, which beckons only with its hint.</summary>
    public Beckon FightBeat = null!;

    public override void Refresh()
    {
        var robot = GetManager<VehicleManager>().GetSelectedRobot();
        var standing = new RobotStanding(robot);
        RobotName.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        RobotLevel.Text = $"{Texts.Translate("Level")} {standing.Level}";

        var lands = GetManager<LandsManager>();
        var land = (lands.GetLandsData().FindLast(lands.IsLandOpen) ?? lands.GetLandsData()[0]).LandVisual;
        LandNameText.Text = Texts.Translate(land.NameOfLandText);
        LandImage.Sprite = AssetLoaderService.GetSpriteAsset(land.LandImageReference);

        // A new player has coins, but should first see what they are for.
        bool upgrades = CurrentRun.Totals.BattleCount > 0 && GUIManager.HasScreen(ScreenType.SelectVehicle) && CanImprove(standing);
        bool isTired = GetModelController<EnergyModelController>().EnergyCount < Departure.EnergyCost;
        (UpgradeHint.Active, EnergyHint.Active) = (upgrades, !upgrades && isTired);
        FightBeat.Enabled = FightHint.Active = !upgrades && !isTired;
    }

    static bool CanImprove(RobotStanding robot) => robot.OffersLevel
        ? GetModelController<CurrenciesModelController>().CoinsAmount >= robot.LevelPrice
        : robot.OffersStar && robot.HasCardsForStar;
}
