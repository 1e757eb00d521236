using static Game.GameplayStatesType;

namespace Screens;

/// <summary>Which popups may interrupt what, and how fast time goes meanwhile.</summary>
public static class BattleStates
{
    /// <summary>How fast time goes at the two great moments of a boss's death.</summary>
    const float SlowMotion = 0.2f;

    /// <summary>How long each of them lasts, in real time.</summary>
    const float SlowSeconds = 0.6f;

    public static GameplayStatesConfig Config { get; } = new()
    {
        DataList =
        [
            new(Gameplay, TimeScale: 1, GivesWayTo(PostBossFight, Victory, GamePaused, PopupPause, WavePause, BossFight)),
            new(PopupPause, TimeScale: 0, EndsWithChain(PopupPause)),
            new(GamePaused, TimeScale: 0, EndsWithChain(GamePaused)),
            new(WavePause, TimeScale: 1, GivesWayTo(GamePaused), EndsWithChain(WavePause)),
            new(BossFight, TimeScale: 1, GivesWayTo(PostBossFight, Victory, GamePaused), EndsWithChain(BossFight)),
            new(PostBossFight, SlowMotion, new TimeInStateCondition(SlowSeconds, TransitionStateData.Back)),
            new(Victory, TimeScale: 1, GivesWayTo(PostBossFight)),
        ],
    };

    static PopupsInQueueCondition GivesWayTo(params GameplayStatesType[] states) =>
        new([.. states.Select(state => new PopupsInQueueConditionData(state, EqualMode.Greater, 0, new(state)))]);

    static PopupsInQueueCondition EndsWithChain(GameplayStatesType state) =>
        new(new PopupsInQueueConditionData(state, EqualMode.LessOrEqual, 0, TransitionStateData.Back));
}
