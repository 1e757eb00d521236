/*
 * Shows the next robot to be won on the map, with its name, its portrait and the number of lands
 * until then. Build only lays out empty parts; nothing is filled in until Show is called, and it
 * must be called again after progress changes.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The next robot that the map brings, and how many lands away it waits: what the player fights for.</summary>
public sealed class RobotPromise : Script
{
    const float Height = 132, PortraitSize = 124;

    internal Label Way = null!;
    Label robotName = null!;
    Image portrait = null!;
    RobotNameType shown;

    internal static SceneObject Build()
    {
        var promise = new RobotPromise();
        return Ui.Row(gap: Theme.Gap / 2,
                Ui.Icon(size: PortraitSize).As(out promise.portrait),
                Ui.Column(gap: -4,
                    Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).Aligned(Alignment.Left).Filling().As(out promise.robotName),
                    Ui.Label(size: Theme.BodyText).Aligned(Alignment.Left).Filling().As(out promise.Way)))
            .Named("RobotPromise").Padded(new Padding(Theme.Gap / 2, Theme.Gap, 0, Theme.Lift)).High(Height)
            .Backed(Plates.Panel(Theme.Night)).With(promise);
    }

    internal void Show()
    {
        var lands = GetManager<LandsManager>();
        var ahead = lands.All.FindAll(land => !lands.IsLandCompleted(land));
        // The index counts uncompleted lands only. With three lands completed and the robot on the
        // fifth, it is 1 and the text says 2. Without such a land it is -1 and the row hides.
        int index = ahead.FindIndex(land => VehicleManager.NewRobotOf(land) != RobotNameType.None);
        Object.Active = index >= 0;
        if (index < 0) return;

        var robot = ahead[index].UnlockedRobot;
        robotName.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        Way.Text = Texts.Format("lobby.newRobot", index + 1);
        // The texts above are renewed each time, since the distance changes while the robot stays
        // the same; only the portrait load is skipped.
        if (shown == robot) return;
        shown = robot;
        GetManager<VehicleManager>().GetRobotSpriteReference(robot).SetLoadedSprite(portrait, LifeToken);
    }
}
