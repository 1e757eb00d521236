using ActionKit;

namespace Game;

/// <summary>Leads the aiming stick to the robot's auto-aim, whichever robot was spawned.</summary>
public sealed class ControllableAutoAimConnector : Script
{
    public void SetDirection(Vector2 direction)
    {
        if (IsRunning && LevelManager.Player is { Condition.Current: not CharacterCondition.Dead } robot)
            robot.Ability<SteerableAutoAim>()?.InputDirection = direction;
    }
}
