/*
 * Holds the battle's table of states, which the training scene hands to its GameplayStatesManager.
 * Each row joins a state to a time scale and to conditions on the popup queue, made by the two
 * helpers below.
 */
using static Game.GameplayStatesType;

namespace Screens;

/// <summary>Which popups may interrupt what, and how fast time goes meanwhile.</summary>
public static class BattleStates
{
    public static GameplayStatesConfig Config { get; } = new()
    {
        DataList =
        [
            new(Gameplay, TimeScale: 1, GivesWayTo(Victory, GamePaused, PopupPause, WavePause, BossFight)),
            new(PopupPause, TimeScale: 0, EndsWithChain(PopupPause)),
            new(GamePaused, TimeScale: 0, EndsWithChain(GamePaused)),
            new(WavePause, TimeScale: 1, GivesWayTo(GamePaused), EndsWithChain(WavePause)),
            new(BossFight, TimeScale: 1, GivesWayTo(GamePaused), EndsWithChain(BossFight)),
            new(Victory, TimeScale: 1),
        ],
    };

    /// <summary>
    /// Makes one condition for each state passed: a count above 0 for that state leads into it.
    /// </summary>
    static PopupsInQueueCondition GivesWayTo(params GameplayStatesType[] states) =>
        new([.. states.Select(state => new PopupsInQueueConditionData(state, EqualMode.Greater, 0, new(state)))]);

    /// <summary>
    /// The reverse test: at a count of 0 or less the state leads back, not to a named one.
    /// </summary>
    static PopupsInQueueCondition EndsWithChain(GameplayStatesType state) =>
        new(new PopupsInQueueConditionData(state, EqualMode.LessOrEqual, 0, TransitionStateData.Back));
}
