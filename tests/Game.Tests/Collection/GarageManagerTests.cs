/*
 * Takes the garage through switches with no stage, with one and after its destruction, and checks
 * which robot counts as selected. The nested Stage plays the part of the garage scene: it keeps
 * the shown robot as its distance from Rocky, while its effect and camera calls do nothing.
 */
using static Game.RobotNameType;

namespace Game.Tests;

public class GarageManagerTests : ProfileTest
{
    [Fact]
    public void The_selected_robot_is_the_shown_one_and_without_a_stage_the_equipped_one()
    {
        var garage = AddManager(new GarageManager());
        var vehicles = AddManager(new VehicleManager());
        List<int> switches = [];
        GarageManager.OnVehicleSwitched.Add(switches.Add);
        garage.SwitchVehicleForward();
        Assert.Equal(Rocky, vehicles.GetSelectedRobot());

        var stage = Objects.New("Stage").Add<Stage>();
        garage.SetGarage(stage);
        Controller<LoadedLevelModelController>().SetRobot(Jackie);
        garage.ResetSelectedRobot();
        garage.SwitchVehicleForward();
        Assert.Equal(Spectre, vehicles.GetSelectedRobot());

        Objects.DestroyNow(stage.Object);
        garage.SwitchVehicleBack();
        // The event is static and outlives this garage, so the handler is taken off again. A
        // second delegate made from switches.Add equals the first because target and method match.
        GarageManager.OnVehicleSwitched.Remove(switches.Add);
        Assert.Equal((Jackie, 0), (vehicles.GetSelectedRobot(), garage.ActiveVehicleIndex));
        Assert.Equal([1, 2], switches);
    }

    /// <summary>Shows the robots in the order of their numbers.</summary>
    sealed class Stage : Script, IGarageView
    {
        public int ActiveVehicleIndex { get; private set; }
        public GarageVehicle CurrentActiveVehicle => new(Rocky + ActiveVehicleIndex);

        public void UpdateGarageVehicle(RobotNameType type) => ActiveVehicleIndex = type - Rocky;
        public void PlayRobotGlowParticle() { }
        public void PlayStarUpgradeParticles() { }
        public void SetCameraScreen(float screenX, float screenY, Vector3 offset) { }
        public void UpdateGameState(GameState previous, GameState state) { }
    }
}
