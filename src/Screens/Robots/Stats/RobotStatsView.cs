namespace Screens;

/// <summary>Damage per second, health and speed. A gain first stands beside the old number, then flows into it.</summary>
public sealed class RobotStatsView : Script
{
    /// <summary>Seconds that a gain stands still, and seconds in which it is counted up.</summary>
    const float SnoozeDelaySeconds = 2, UpdateStatsDelaySeconds = 1;

    public RobotStatsElementView DamageView = null!, HealthView = null!, MovementSpeedView = null!;

    Vector3 shown, target;
    Tween? countUp;

    /// <summary>At once, whatever was being counted.</summary>
    public void ForceUpdateStats(RobotNameType robot)
    {
        countUp?.Kill();
        DamageView.TextMultiplier = ServiceLocator.GetManager<VehicleManager>().GetRobotStats(robot).VisualDamageMultiplier;
        Show(target = NumbersOf(robot));
    }

    /// <summary>Counts on from the numbers that are shown.</summary>
    public void UpdateStats(RobotNameType robot)
    {
        countUp?.Kill();
        (var from, target) = (shown, NumbersOf(robot));
        Show(from);
        countUp = Tweens.Of(this, () => from, Show, target, UpdateStatsDelaySeconds).Eased(Ease.Linear).Delayed(SnoozeDelaySeconds)
            .OnComplete(() => Show(target));
    }

    static Vector3 NumbersOf(RobotNameType robot)
    {
        var stats = robot.GetCurrentCommonStats();
        return new(stats.DamagePerShot / stats.RateOfFire, stats.Health, stats.MovementSpeed);
    }

    void Show(Vector3 numbers)
    {
        shown = numbers;
        DamageView.UpdateText(shown.X, target.X - shown.X);
        HealthView.UpdateText(shown.Y, target.Y - shown.Y);
        MovementSpeedView.UpdateText(shown.Z, target.Z - shown.Z);
    }
}
