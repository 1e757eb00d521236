/*
 * Builds the samples of missions and of the seven-day event by playing the profile forward through
 * the managers. AdvanceMissions and ReachDay run as preparations, so the popups open on progress
 * already made. The class is not a SampleArea, so the search for areas passes it by and its
 * samples must be listed by one.
 */
using Game;
using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Harness;

/// <summary>The missions and the seven days, for <see cref="EventSamples"/>.</summary>
public static class TaskSamples
{
    /// <summary>
    /// Preparations run in the order written: the week sample passes 19 days first, so that the
    /// missions are refreshed on the later date.
    /// </summary>
    internal static Sample[] All =>
    [
        Sample.Popup("missions-first", PopupType.MissionsPopup).Given(_ => AdvanceMissions(UpdateMissionType.Day, claimed: 0, finished: 1)),
        Sample.Popup("missions-week", PopupType.MissionsPopup)
            .Given(stage => stage.WinLands(6).Give(coins: 12400, gems: 310).Pass(TimeSpan.FromDays(19)))
            .Given(_ => AdvanceMissions(UpdateMissionType.Day, claimed: 0, finished: 2))
            .Given(_ => AdvanceMissions(UpdateMissionType.Week, claimed: 2, finished: 3))
            .Then(stage => stage.Press("missions.week")),
        Sample.Popup("missions-done", PopupType.MissionsPopup).Given(_ => AdvanceMissions(UpdateMissionType.Day, claimed: 5, finished: 5)),
        Sample.Popup("seven-days-first", PopupType.SevenDaysMainPopup).Given(stage => ReachDay(stage, 1, points: 0)),
        Sample.Popup("seven-days-fourth", PopupType.SevenDaysMainPopup).Given(stage => ReachDay(stage, 4, points: 320)),
        Sample.Popup("seven-days-won", PopupType.SevenDaysMainPopup).Given(stage => ReachDay(stage, 7, points: 600)),
        Sample.Popup("seven-days-card", PopupType.SevenDaysMainPopup).Given(stage => ReachDay(stage, 7, points: 320))
            .Given(_ => VehicleManager.Robots.UnlockRobot(RobotNameType.Alfa)),
        Sample.Popup("seven-days-gifts-first", PopupType.SevenDaysDailyPopup).Given(stage => ReachDay(stage, 1, points: 0)),
        Sample.Popup("seven-days-gifts-last", PopupType.SevenDaysDailyPopup).Given(stage => ReachDay(stage, 7, points: 0)),
        Sample.Popup("seven-days-gifts-card", PopupType.SevenDaysDailyPopup).Given(stage => ReachDay(stage, 7, points: 0))
            .Given(_ => VehicleManager.Robots.UnlockRobot(RobotNameType.Alfa)),
    ];

    /// <summary>Finishes the period's first missions and claims the first of those; the others get halfway.</summary>
    public static void AdvanceMissions(UpdateMissionType period, int claimed, int finished)
    {
        var missions = GetManager<MissionManager>();
        // Comes before the saves are read, so that the loop works on the missions of the current
        // period.
        missions.RefreshMissions(period);
        foreach (var (index, id) in missions.GetMissionSaves(period).Select(save => save.MissionId).Index())
        {
            int target = missions.GetMissionData(id).Target;
            // Halves are whole numbers: a target of 5 leaves 2, and a target of 1 leaves 0.
            missions.IncreaseMissionProgress([id], index < finished ? target : target / 2);
            // Keep claimed no greater than finished, or a mission would be completed at half its
            // target.
            if (index < claimed) missions.CompleteMission(id);
        }
    }

    /// <summary>Collects tasks for so many points and finishes two more. The two newest gifts and the newest milestone wait.</summary>
    static void ReachDay(SampleStage stage, int day, int points)
    {
        // The first day needs no time to pass, so day 4 advances the clock by three.
        stage.WinLands(2).Pass(TimeSpan.FromDays(day - 1));
        var (week, model) = (GetManager<SevenDaysManager>(), GetModelController<SevenDaysModelController>());
        for (int next = 2; next <= day; next++) week.UnlockDay(next);
        // Stops two short of the day: on day 4 the gifts of days 1 and 2 are collected, and on day
        // 1 or 2 none.
        for (int past = 1; past < day - 1; past++) week.SetDayUnlockRewardCollected(past);

        // Takes the first task's Target as the points of each: with a Target of 10, 320 points
        // mean 32 collected tasks.
        int collected = points / week.Config.Day1Tasks[0].Target;
        foreach (var (index, task) in week.Config.GetAllTasks().Take(collected + 2).Index())
        {
            model.SetProgress(task.TaskType, task.RequiredCount);
            // Adds only what the save still lacks: 10 required with 4 saved adds 6.
            week.IncreaseTaskProgress(task.TaskType, task.RequiredCount - week.GetTaskSave(task.TaskId).Progress);
            if (index < collected) week.CollectTaskReward(task.TaskId);
        }
        // Set after the loop, so the total is exactly the points asked for, whatever collecting
        // has added.
        model.SetProgressValue(points);
        int reached = week.Config.ProgressValues.Count(milestone => milestone.MaxValue <= points);
        // The count serves as an index, so milestones must be in ascending order. Three reached
        // collect 0 and 1; one or none collects nothing.
        for (int index = 0; index < reached - 1; index++) week.SetProgressRewardCollected(index);
    }
}
