/*
 * Gives the robot's auto-aim its radius from the stats and its scan interval from the config, then
 * shows up to two indicators. Their templates load in tasks that SetUp doesn't wait for, so each
 * task checks that the robot is still live before it creates anything.
 */
using ActionKit;

namespace Game;

/// <summary>How far the robot sees, and the marks on the ground that show it.</summary>
static class RobotSight
{
    public static void SetUp(Character robot, RobotStats stats, RobotStatsConfig config)
    {
        if (robot.Ability<CharacterAutoAim>() is not { } aim) return;

        (aim.Radius, aim.TimeBetweenScans) = (stats.DetectionRadius, config.TimeBetweenScans);
        if (aim is SteerableAutoAim steerable)
        {
            steerable.SightAngle = config.SightAngle;
            if (config.AimIndicatorReference.IsValid) ShowAim(robot, steerable, config.AimIndicatorReference).Forget();
        }
        // Needs both the flag in the stats and a valid reference. A missing visuals config fails
        // the pattern, and then nothing is drawn.
        if (stats.DrawDetectionRadius && config.DetectionVisualsConfig is { IndicatorReference.IsValid: true } visuals)
            ShowReach(robot, aim, visuals).Forget();
    }

    static async Task ShowAim(Character robot, SteerableAutoAim aim, AssetRef<Template> indicator)
    {
        var template = await AssetLoaderService.GetSceneObjectAssetAsync(indicator);
        if (robot.IsLive()) aim.Indicator = Objects.Create(template, robot.Object);
    }

    static async Task ShowReach(Character robot, CharacterAutoAim aim, DetectionIndicatorVisualsConfig visuals)
    {
        var template = await AssetLoaderService.GetSceneObjectAssetAsync(visuals.IndicatorReference);
        if (!robot.IsLive()) return;

        var indicator = Objects.Create(template, robot.Object, robot.Transform.Position, robot.Transform.Rotation);
        indicator.Add(new AimIndicatorWrapper()).Initialize(indicator, aim, visuals.IndicatorMultiplier);
        // The radius is read only now, so a change made while the template loaded is taken into
        // account.
        visuals.Show(indicator, aim.Radius);
    }
}
