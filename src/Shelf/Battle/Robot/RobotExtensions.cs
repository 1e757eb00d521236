/*
 * Adds a switch for all controls at once, and a typed lookup of stats.
 */
namespace Game;

public static class RobotExtensions
{
    extension(ControlsManager controls)
    {
        public void SetAllControlsActive(bool active)
        {
            foreach (var control in controls.ControlsObjects) controls.SetControlActiveByType(control.ControlsType, active);
        }
    }

    extension(RobotStatsContext)
    {
        // Null also when the stat is there but is not a T.
        public static T? GetStat<T>(StatType type) where T : class => RobotStatsContext.GetStat(type) as T;
    }
}
