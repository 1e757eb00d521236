/*
 * Reports tutorial steps, views, robots, seven-day progress, trophies and save trouble. Tutorial
 * milestones run through TrackTutorial, which gives Product a step number, sends a general event
 * and then updates the crash keys. Most other gameplay events take TrackAsText, while views and
 * profile levels go straight to one service. The trophy and save handlers are not called by
 * features: InitializeAsync subscribes them to signals.
 */
using static Game.AnalyticsService;

namespace Game;

// The player's way through the tutorial, the lobby and its events.
public sealed partial class AnalyticsManager
{
    /// <summary>What the product analytics takes in place of a step's number, which counts from 1.</summary>
    const int TutorialStarted = -1, TutorialSkipped = 0, TutorialEnded = -2;

    public void TrackTutorialStart() => TrackTutorial(TutorialStarted, "TutorialStart");
    public void TrackTutorialSkip() => TrackTutorial(TutorialSkipped, "TutorialSkip");

    /// <summary>
    /// Expects stepId to count from 0. Product gets it plus one, so step 0 is sent as 1 and stays
    /// apart from TutorialSkipped, which is 0. The general event carries the unshifted number, here
    /// "0".
    /// </summary>
    public void TrackTutorialState(int stepId, string? stepName)
    {
        Send(Product, "tutorial", ("step", stepId + 1));
        TrackAsText("TutorialStateChanged", ("StepId", stepId), ("StepName", stepName));
        UpdateTutorialKey(stepName);
    }

    public void TrackTutorialEnd()
    {
        Send(Social, "tutorial_completed");
        TrackTutorial(TutorialEnded, "TutorialEnd");
    }

    public void TrackPopupOpen(string popupName) => TrackView("popup_open", popupName);
    public void TrackPopupClose(string popupName) => TrackView("popup_close", popupName);
    public void TrackScreenOpen(string screenName) => TrackView("screen_view", screenName);

    /// <summary>Goes to the event analytics alone, as it is.</summary>
    public void LogPlatformEvent(string eventName, params IEnumerable<(string Key, object? Value)> parameters) =>
        Send(Events, eventName, [.. parameters]);

    public void TrackPlayerProfileLevel(int level) => Send(Social, "level_achieved", ("level", level));

    public void TrackRobotUnlocked(string unlockedRobotTypeName) => TrackAsText("RobotUnlocked", ("RobotType", unlockedRobotTypeName));

    public void TrackRobotUpgradeLevel(string robotName, int robotLevel) =>
        TrackAsText("RobotUpgraded", ("UpgradedRobot", robotName), ("RobotLevel", robotLevel));

    public void TrackSevenDaysRewardCollected(int day) => TrackAsText("SevenDaysRewardCollected", ("Day", day));

    public void TrackSevenDaysCompletedTask(int day, string? taskId) =>
        TrackAsText("SevenDaysTaskCompleted", ("taskDay", day), ("TaskId", taskId));

    /// <summary>Each day is reported once in a player's life.</summary>
    public void TrackSevenDaysCompletedDays(int day)
    {
        // The day is part of the stored key, so day 3 uses "SevenDaysCompletedDays_3" and does not
        // block day 4. The mark is set before the report, and a repeated call ends at the check.
        string key = $"SevenDaysCompletedDays_{day}";
        if (CustomPlayerPrefs.GetBool(key)) return;
        CustomPlayerPrefs.SetBool(key, true);
        TrackAsText("SevenDaysDayCompleted", ("Day", day));
    }

    /// <summary>
    /// Reports the total after the change, not the delta. The field cannot be null here, because
    /// InitializeAsync assigns it before it adds this handler.
    /// </summary>
    void TrackTrophy(int delta) => TrackEvent("TrophyChanged", "TrophyCount", trophies!.TrophyCount);

    void HandleSaveRecovery(string modelName, string sourceType)
    {
        TrackAsText("SaveRecovery", ("ModelName", modelName), ("SourceType", sourceType));
        CustomDebug.LogWarning($"[Analytics] SaveRecovery event tracked: {modelName} from {sourceType}");
    }

    void HandleSaveCorruption(string modelName, string reason)
    {
        TrackAsText("SaveCorruption", ("ModelName", modelName), ("Reason", reason));
        CustomDebug.LogError($"[Analytics] SaveCorruption event tracked: {modelName}, reason: {reason}");
    }

    void TrackTutorial(int step, string status)
    {
        Send(Product, "tutorial", ("step", step));
        TrackEvent(status);
        UpdateTutorialKey(status);
    }

    /// <summary>
    /// Puts the same name under both keys and bypasses Track, so a view is not held back while the
    /// game analytics starts.
    /// </summary>
    void TrackView(string eventName, string view) => Send(Events, eventName, ("screen_name", view), ("screen_class", view));
}
