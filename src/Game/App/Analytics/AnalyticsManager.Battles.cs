/*
 * Reports the course and result of battles to the analytics services. Most methods pass their
 * arguments to TrackAsText as named values, while progression and land completion also go to
 * Product through Send or out through TrackMMPEvent. Nothing is remembered between calls, so
 * callers decide when an event is due and must not repeat one meant to happen once. The duration
 * of a finished battle is rounded to whole seconds, halves to the even one: 90.5 is sent as 90.
 */
using static Game.AnalyticsService;

namespace Game;

// What happens in a battle, and what comes of it.
public sealed partial class AnalyticsManager
{
    /// <summary>
    /// One start makes two reports: Product gets only the level, the text event also the robot and
    /// the win count.
    /// </summary>
    public void TrackGameLevelStart(string? levelName, string robotName, int robotLevel, int winCount)
    {
        Send(Product, "progression_start", ("level", levelName));
        TrackAsText("GameLevelStarted",
            ("GameLevel", levelName), ("UsedRobot", robotName), ("RobotLevel", robotLevel), ("WinCount", winCount));
    }

    /// <summary>
    /// The result goes out as "Win" or "Lose" through Outcome, whereas progression_end carries the
    /// plain bool.
    /// </summary>
    public void TrackGameLevelComplete(string? levelName, string modeName, bool isCompleted,
        string robotName, int robotLevel, int winCount, int battleCount, int xpLevel) =>
        TrackAsText("GameLevelCompleted", ("GameLevel", levelName), ("DifficultyMode", modeName), ("IsCompleted", Outcome(isCompleted)),
            ("UsedRobot", robotName), ("RobotLevel", robotLevel), ("WinCount", winCount),
            ("BattleCount", battleCount), ("XpLevel", xpLevel));

    /// <param name="levelTime">In seconds.</param>
    public void TrackFinishProgressionEvent(string? levelName, bool isWin, float levelTime, Dictionary<string, long> earnedCurrencies) =>
        Send(Product, "progression_end", ("level", levelName), ("success", isWin), ("duration", (int)MathF.Round(levelTime)),
            ("earned", earnedCurrencies));

    /// <summary>A land was completed for the first time.</summary>
    public void TrackLevelCompleteIndex(int levelIndex)
    {
        // The product report below carries LandsCount as its level, not levelIndex, together with
        // the balances at the moment of the call.
        var wallet = Till.Wallet;
        TrackMMPEvent($"LevelFinished_{levelIndex}");
        TrackMMPEvent("af_level_achieved");
        Send(Product, "level_up", ("level", LandsCount), (CoinsName, wallet.CoinsAmount), (GemsName, wallet.GemsAmount));
        TrackEvent("GameLevelCompletedFirstTime", "levelIndex", levelIndex);
    }

    /// <summary>A land was completed in madness for the first time.</summary>
    public void TrackMadnessLevelCompleteIndex(int levelIndex)
    {
        // The index is part of the first event's name, so index 3 sends MadnessLevelFinished_3,
        // while the second name is the same for every land. Unlike a normal completion, this sends
        // no level_up.
        TrackMMPEvent($"MadnessLevelFinished_{levelIndex}");
        TrackMMPEvent("af_madness_level_achieved");
        TrackEvent("MadnessLevelCompletedFirstTime", "levelIndex", levelIndex);
    }

    public void TrackWaveCompleted(string? levelName, int completedWave, int experienceLevel) =>
        TrackAsText("GameWaveCompleted", ("GameLevel", levelName), ("CompletedWave", completedWave), ("ExperienceLevel", experienceLevel));

    /// <summary>
    /// The robot goes under RobotName here and in the report by seconds, but under UsedRobot in the
    /// start and completion reports; a query that joins them must map the two.
    /// </summary>
    public void TrackWaveHealthEvent(
        string? levelName, int healthPercentage, int waveCompleted, string robotName, int robotLevel, int experienceLevel) =>
        TrackAsText("GameWaveHealthTracking", ("GameLevel", levelName), ("HealthPercentage", healthPercentage),
            ("WaveCompleted", waveCompleted), ("RobotName", robotName), ("RobotLevel", robotLevel), ("ExperienceLevel", experienceLevel));

    public void TrackLevelProgressionBySeconds(string? levelName, string robotName, int robotLevel, int elapsedSeconds) =>
        TrackAsText("GameLevelProgressionBySeconds",
            ("GameLevel", levelName), ("RobotName", robotName), ("RobotLevel", robotLevel), ("ElapsedSeconds", elapsedSeconds));

    /// <summary>
    /// The time key is ElapsedTime here, not ElapsedSeconds as in the report above, though both
    /// take whole seconds.
    /// </summary>
    public void TrackLevelProgressionByInputs(int elapsedSeconds, bool isUserRun, bool isUserShoot) =>
        TrackAsText("InGameUserProgression", ("ElapsedTime", elapsedSeconds), ("IsUserRun", isUserRun), ("IsUserShoot", isUserShoot));

    public void TrackGameStuckEvent(string? levelName) => TrackAsText("GameStuck", ("GameLevel", levelName));

    public void TrackEscortModePassing(int missionIndex, bool isWin, int cargoHealthPercentage) =>
        TrackAsText("EscortModePassing",
            ("MissionIndex", missionIndex), ("IsWin", Outcome(isWin)), ("CargoHealthPercentage", cargoHealthPercentage));

    /// <summary>
    /// Shared by the completion and escort reports, so both spell a result the same way.
    /// </summary>
    static string Outcome(bool isWin) => isWin ? "Win" : "Lose";
}
