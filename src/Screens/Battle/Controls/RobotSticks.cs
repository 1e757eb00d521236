namespace Screens;

/// <summary>The sticks with which the robot walks and aims; keys, mouse and gamepad go through them.</summary>
static class RobotSticks
{
    public static SceneObject Add(InputManager input)
    {
        var canvas = Ui.Canvas("Sticks", order: -1, navigable: false).Widescreen().Holding(
            Stick(PlayerControlsType.Movement, Alignment.BottomLeft, inwards: 1).As(out TouchJoystick walk),
            Stick(PlayerControlsType.Shooting, Alignment.BottomRight, inwards: -1).As(out TouchJoystick aim));
        (walk.Keys, aim.Keys) = (new SteeringKeys(), new AimKeys());
        walk.KeysResumeOnTurn = true;
        (input.MovementStick, input.AimStick) = (walk, aim);
        aim.Value.Add(BattleSetup.Place(new ControllableAutoAimConnector()).SetDirection);
        return canvas;
    }

    /// <summary>The sticks stand above the health and the skill.</summary>
    static SceneObject Stick(PlayerControlsType use, Alignment corner, int inwards) => Ui.Joystick(size: 200).As(out TouchJoystick stick)
        .With(new ShyStick(offersItself: use == PlayerControlsType.Movement))
        .With(new JoystickControls { ControlsType = use, Joystick = stick })
        .Anchored(corner, inwards * Theme.Gap, SkillHud.Height);
}
