using ActionKit;

namespace Game;

/// <summary>Writes the running battle into the profile, so that it survives the window and the process.</summary>
public abstract class LevelSaver : Script, IAutoSaved
{
    /// <summary>Seconds of play that make another save worth it.</summary>
    const float MinTimeDelta = 1;

    public EnemySpawnContext SpawnContext = null!;

    float savedAt;

    /// <summary>The timeline's clock at the last save.</summary>
    public float LastElapsedTimeSave { get; private set; }

    /// <summary>
    /// The element of a boss outlasts it by a moment; a save made then must not bring the boss back. That of a wave is gone before its
    /// break is over; a save made then must bring the break back, with its repair.
    /// </summary>
    protected int SpentElements => SpawnContext.WaveOnHold is { } wave
        ? SpawnContext.AllSpawnElements.TakeWhile(element => element != wave).Count()
        : SpawnContext.AllSpawnElements.Count
            - SpawnContext.RemainingSpawnElements.Count(element => element is not BossSpawnElement { IsEntered: true, CanTick: true });

    public void Initialize(float lastElapsedTime) => (LastElapsedTimeSave, savedAt) = (lastElapsedTime, Clock.Now);

    /// <summary>Writes nothing under the loading screen, where a battle is half restored or over, nor for a dead robot.</summary>
    public void Save()
    {
        if (ServiceLocator.TryGetManager(out ApplicationManager? application) && application.IsLoading) return;
        if (LevelManager.Player is not { IsDead: false }) return;
        Initialize(SpawnContext.ElapsedTime);
        SaveData();
    }

    /// <summary>Goes by game time too: the timeline's clock stands still for a boss, and for the last enemies of a wave.</summary>
    public void BeforeAutoSave()
    {
        float played = MathF.Max(SpawnContext.ElapsedTime - LastElapsedTimeSave, Clock.Now - savedAt);
        if (played >= MinTimeDelta && !CurrentRun.IsTutorial) Save();
    }

    /// <summary>Keeps nothing. The first collecting takes as long as two frames, and that should pass under the loading screen.</summary>
    public void Rehearse() => Collect();

    protected abstract LevelSaveData Collect();

    void SaveData() => CurrentRun.Controller.SetLevelData(Collect());

    protected override void OnAppPause(bool paused)
    {
        if (paused) BeforeAutoSave();
    }

    protected override void OnAppQuit()
    {
        if (!CurrentRun.IsTutorial) Save();
    }
}
