namespace Screens;

/// <summary>Tells where a locked robot is won; or offers Alfa for gems to whoever missed it in the seven-day event.</summary>
public sealed class RobotLockPanel : Component
{
    /// <summary>In gems.</summary>
    public const int AlfaPrice = 350;

    const float ButtonWidth = 640;

    internal SceneObject Panel = null!, BuyButton = null!;
    Label text = null!, price = null!;

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();
    static SevenDaysManager? SevenDays => ServiceLocator.TryGetManager(out SevenDaysManager? manager) ? manager : null;

    public static SceneObject Build(float height)
    {
        var view = new RobotLockPanel();
        return Ui.Box("Locked").With(view).Holding(
            Ui.Row(Ui.Icon("icons/lock", 96), Ui.Label().Filling().Flexible().As(out view.text))
                .Padded(Theme.Gap).Stretched().Backed(Plates.Panel(Theme.Deep)).As(out view.Panel),
            Ui.Button("ui.unlock", Theme.Green, Ui.Amount("icons/gem").Having(out view.price)).Sized(ButtonWidth, height)
                .Priced(out _, Price.Gems(AlfaPrice))
                .As(out view.BuyButton).Calls<RobotScreen>(robot => robot.OnAlfaButtonPressed()));
    }

    public static bool IsForSale(RobotNameType robot) =>
        robot == RobotNameType.Alfa && !Vehicles.IsRobotUnlocked(robot) && SevenDays is { IsAllDaysCompleted: true };

    public void Show(RobotNameType robot)
    {
        BuyButton.Active = IsForSale(robot);
        Panel.Active = !Vehicles.IsRobotUnlocked(robot) && !BuyButton.Active;
        price.SetConvertedValue(AlfaPrice);
        if (Panel.Active) text.Text = WayTo(robot);
    }

    public static string WayTo(RobotNameType robot)
    {
        if (IsForSale(robot)) return Texts.Format("robot.forSale", AlfaPrice);
        bool isEventOn = SevenDays is { IsSevenDaysActive: true, IsAllDaysCompleted: false };
        if (robot == RobotNameType.Alfa && isEventOn) return Texts.Translate("ui.vehicle.description.sevenDays");
        if (Vehicles.GetRobotData(robot) is { IsUnlockFromPath: false } data) return Texts.Translate(data.OtherUnlockTextKey);

        var land = ServiceLocator.GetManager<LandsManager>().GetLandsData()[Vehicles.GetUnlockPathLevel(robot)];
        return land.Goal;
    }
}
