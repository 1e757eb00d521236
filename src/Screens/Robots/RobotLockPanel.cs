/*
 * Shows why a robot is locked, or a button that sells Alfa for gems. Build lays the panel and the
 * button in one box, and Show picks between them, or neither for an unlocked robot. IsForSale
 * decides on the sale for both Show and WayTo. WayTo is also called by the robot grid's cells, so
 * it must work without a panel having been built.
 */
namespace Screens;

/// <summary>Tells where a locked robot is won; or offers Alfa for gems to whoever missed it in the seven-day event.</summary>
public sealed class RobotLockPanel : Component
{
    /// <summary>In gems.</summary>
    public const int AlfaPrice = 350;

    const float ButtonWidth = 640, LockSize = 96;

    internal SceneObject Panel = null!, BuyButton = null!;
    Label text = null!;

    /// <summary>Says that cards won beforehand wait for the robot.</summary>
    SceneObject cards = null!;

    Label cardsText = null!;

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();
    /// <summary>
    /// Null when no such manager is registered; the patterns below then fail, so Alfa is neither
    /// for sale nor described as an event prize.
    /// </summary>
    static SevenDaysManager? Week => ServiceLocator.TryGetManager(out SevenDaysManager? manager) ? manager : null;

    public static SceneObject Build(float height)
    {
        var view = new RobotLockPanel();
        return Ui.Box("Locked").With(view).Holding(
            Ui.Row(
                    Ui.Icon("icons/lock", LockSize),
                    Ui.Column(gap: 0,
                        Ui.Label().Filling().Flexible().As(out view.text),
                        Ui.Row(gap: Theme.Lift, Ui.Icon("icons/card", 48),
                            Ui.Paragraph(size: Theme.SmallText).As(out view.cardsText)).As(out view.cards))
                        .Filling().Flexible().ByShape((it, wide) => it.Padded(new Padding(0, wide ? LockSize : 0, 0, 0))))
                .Padded(new Padding(Theme.Gap, Theme.Gap, Theme.Lift, Theme.Gap)).Stretched()
                .Backed(Plates.Panel(Theme.Deep)).As(out view.Panel),
            Ui.Button("ui.unlock", Theme.Yellow, Ui.Amount("icons/gem", $"{AlfaPrice}")).Sized(ButtonWidth, height)
                .Priced(out _, Price.Gems(AlfaPrice))
                .As(out view.BuyButton).Calls<RobotScreen>(robot => robot.OnAlfaButtonPressed()));
    }

    /// <summary>
    /// All three must hold: the robot is Alfa, it is still locked, and the event's days are all
    /// completed.
    /// </summary>
    public static bool IsForSale(RobotNameType robot) =>
        robot == RobotNameType.Alfa && !Vehicles.IsRobotUnlocked(robot) && Week is { IsAllDaysCompleted: true };

    public void Show(RobotNameType robot)
    {
        BuyButton.Active = IsForSale(robot);
        // Relies on the button's state set just above, so the two are not active together. A
        // locked Alfa on sale gets the button, another locked robot the panel, and an unlocked one
        // neither.
        Panel.Active = !Vehicles.IsRobotUnlocked(robot) && !BuyButton.Active;
        if (Panel.Active) text.Text = WayTo(robot);
        int owned = new RobotStanding(robot).Cards;
        cards.Active = owned > 0;
        cardsText.Text = Texts.Format("robot.cards.waiting", owned);
    }

    public static string WayTo(RobotNameType robot)
    {
        // The order matters: a sale comes before the event, and the event before the robot's own
        // text. Show hides the panel during a sale, so this answer serves other callers such as
        // the grid's cells.
        if (IsForSale(robot)) return Texts.Format("robot.forSale", AlfaPrice);
        bool isEventOn = Week is { IsSevenDaysActive: true, IsAllDaysCompleted: false };
        if (robot == RobotNameType.Alfa && isEventOn) return Texts.Translate("ui.vehicle.description.sevenDays");
        if (Vehicles.GetLook(robot) is { IsUnlockFromPath: false } look) return Texts.Translate(look.OtherUnlockTextKey);

        // Reached by robots unlocked from the path, and by those without a look, since the pattern
        // above fails on null. The land's index must lie within the list.
        var land = ServiceLocator.GetManager<LandsManager>().All[Vehicles.GetUnlockingLandIndex(robot)];
        return land.Goal;
    }
}
