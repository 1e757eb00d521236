using ActionKit;
using Game;

namespace Content;

/// <summary>The sticks with which the robot walks and aims; keys, mouse and gamepad go through them.</summary>
static class RobotSticks
{
    public static SceneObject Add(InputManager input)
    {
        var canvas = Ui.Canvas("Sticks", order: -1, navigable: false).Holding(
            Ui.Joystick(size: 240).With(Faint()).Anchored(Alignment.BottomLeft, x: 70, y: 100).As(out TouchJoystick walk),
            Ui.Joystick(size: 220).With(Faint()).Anchored(Alignment.BottomRight, x: -70, y: 130).As(out TouchJoystick aim));
        (walk.Keys, aim.Keys) = (new SteeringKeys(), new AimKeys());
        (input.MovementStick, input.AimStick) = (walk, aim);
        aim.Value.Add(BattleStage.Place(new ControllableAutoAimConnector()).SetDirection);
        return canvas;

        // On a desktop they only echo the keys.
        static UiGroup Faint() => new() { Alpha = 0.3f };
    }
}
