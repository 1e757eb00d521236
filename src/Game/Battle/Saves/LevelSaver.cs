using ActionKit;
using static Game.GameplayStatesType;

namespace Game;

/// <summary>Writes the running battle into the profile, so that it survives the window and the process.</summary>
public abstract class LevelSaver : Script, IBusListener<GameplayStateChanged>
{
    /// <summary>Seconds of play that make another save worth it.</summary>
    const float MinTimeDelta = 1;

    public EnemySpawnContext SpawnContext = null!;

    float savedAt;

    /// <summary>The timeline's clock at the last save.</summary>
    public float LastElapsedTimeSave { get; private set; }

    /// <summary>The robot lies there, or what it escorts is broken.</summary>
    protected virtual bool HasFallen => LevelManager.Player is { IsDead: true };

    /// <summary>A defeat that has been paid must not be fought again.</summary>
    bool CanSave => LevelManager.Player is not null && (!HasFallen || CurrentRun.Record.Revivals is { IsAwaited: true });

    public void Initialize(float lastElapsedTime) => (LastElapsedTimeSave, savedAt) = (lastElapsedTime, Clock.Now);

    /// <summary>Writes nothing under the loading screen, where a battle is half restored or over, nor once nobody can be revived.</summary>
    public void Save()
    {
        if (ApplicationManager.HidesScene || !CanSave) return;
        (LastElapsedTimeSave, savedAt) = (SpawnContext.ElapsedTime, Clock.Now);
        CurrentRun.Controller.SetLevelData(SavedBattle.Write(NewRecord()));
    }

    /// <summary>Writes a save and throws it away: the first takes two frames, which should pass under the loading screen.</summary>
    public void Rehearse() => SavedBattle.Write(NewRecord());

    /// <summary>For what was given or drawn: it waits for no automatic save, however little was played since the last one.</summary>
    public void SaveSoon()
    {
        savedAt = float.NegativeInfinity;
        PlayerProfile.SaveSoon();
    }

    /// <summary>
    /// What stops a battle mostly gives something, like a card, or offers a choice: whoever ends the process must not be dealt another.
    /// Between two waves, in a pause and over a fallen robot the game may stand for long.
    /// </summary>
    public void OnBusEvent(GameplayStateChanged e)
    {
        if (e.NewStateType is Gameplay or PopupPause or WavePause or GamePaused) SaveSoon();
    }

    /// <summary>An empty one, of the battle's mode.</summary>
    protected abstract BattleSaveData NewRecord();

    protected override void OnActivated()
    {
        Listen(PlayerProfile.BeforeSave, SaveWhatWasPlayed);
        this.ListenToBus();
    }

    protected override void OnAppQuit() => Save();

    /// <summary>Goes by game time too: the timeline's clock stands still for a boss, and for the last enemies of a wave.</summary>
    void SaveWhatWasPlayed()
    {
        float played = MathF.Max(SpawnContext.ElapsedTime - LastElapsedTimeSave, Clock.Now - savedAt);
        if (played >= MinTimeDelta) Save();
    }
}
