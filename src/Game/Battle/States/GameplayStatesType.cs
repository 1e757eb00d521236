namespace Game;

/// <summary>What a battle is doing. Each state has its own speed of time and its own chain of popups.</summary>
public enum GameplayStatesType
{
    Initialize = 0,
    Gameplay = 1,
    PopupPause = 2,
    GamePaused = 3,
    WavePause = 4,
    BossFight = 5,
    Victory = 6,
    PostBossFight = 7,
}

/// <summary>Raised on the level bus at every switch.</summary>
public readonly record struct GameplayStateChanged(GameplayStatesType NewStateType);
