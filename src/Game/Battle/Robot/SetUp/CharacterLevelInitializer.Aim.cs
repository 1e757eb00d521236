/*
 * Copies the detection numbers into the robot's auto-aim and then starts loading its indicators,
 * one for the aim and one for the reach. Nobody waits for these loads, so the robot can fight
 * before its marks appear. A robot without auto-aim gets none of this.
 */
using ActionKit;

namespace Game;

/// <summary>How far the robot sees, and the marks on the ground that show it.</summary>
public sealed partial class CharacterLevelInitializer
{
    void InitializeEnemyDetection(Character robot, RobotStatsConfig.RobotData data)
    {
        if (robot.Ability<CharacterAutoAim>() is not { } aim) return;

        (aim.Radius, aim.TimeBetweenScans) = (data.DetectionRadius, RobotsConfig.TimeBetweenScans);
        if (aim is SteerableAutoAim steerable)
        {
            steerable.SightAngle = RobotsConfig.SightAngle;
            if (RobotsConfig.AimIndicatorReference.IsValid) ShowAim(robot, steerable).Forget();
        }
        if (data.DrawDetectionRadius && RobotsConfig.DetectionVisualsConfig.IndicatorReference.IsValid) ShowReach(robot, aim).Forget();
    }

    async Task ShowAim(Character robot, SteerableAutoAim aim)
    {
        var template = await AssetLoaderService.GetSceneObjectAssetAsync(RobotsConfig.AimIndicatorReference);
        // The robot may have gone while the asset was loading, so it is checked again after the
        // wait.
        if (robot.IsLive()) aim.Indicator = Objects.Create(template, robot.Object);
    }

    async Task ShowReach(Character robot, CharacterAutoAim aim)
    {
        var visuals = RobotsConfig.DetectionVisualsConfig;
        var template = await AssetLoaderService.GetSceneObjectAssetAsync(visuals.IndicatorReference);
        if (!robot.IsLive()) return;

        var indicator = Objects.Create(template, robot.Object, robot.Transform.Position, robot.Transform.Rotation);
        indicator.Add(new AimIndicatorWrapper()).Initialize(indicator, aim, visuals.IndicatorMultiplier);
        // The radius is read only now, so a change made during the load still shows.
        visuals.Show(indicator, aim.Radius);
    }
}
