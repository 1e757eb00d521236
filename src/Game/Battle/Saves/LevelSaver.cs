using ActionKit;

namespace Game;

/// <summary>Writes the running battle into the profile, so that it survives the window and the process.</summary>
public abstract class LevelSaver : Script
{
    /// <summary>Seconds of play that make another save worth it.</summary>
    const float MinTimeDelta = 1;

    public EnemySpawnContext SpawnContext = null!;
    public BoostersStateRestorer BoosterRestorer = null!;
    public CameraStateRestorer CameraRestorer = null!;
    public LayerSet EnemiesLayers;

    float savedAt;

    /// <summary>The timeline's clock at the last save.</summary>
    public float LastElapsedTimeSave { get; private set; }

    protected virtual bool CanSave => LevelManager.Player is { IsDead: false };

    /// <summary>The timeline's clock as a continued battle will find it.</summary>
    protected virtual float ElapsedTime => SpawnContext.ElapsedTime;

    /// <summary>How many elements of the timeline a continued battle will skip.</summary>
    int SpentElements
    {
        get
        {
            var all = SpawnContext.AllSpawnElements;

            // A wave's element is gone before its break is over; a save made then must bring the break back, with its repair.
            if (SpawnContext.WaveOnHold is { } wave) return all.TakeWhile(element => element != wave).Count();

            return all.Count - SpawnContext.RemainingSpawnElements.Count(element => !element.IsSpent);
        }
    }

    public void Initialize(float lastElapsedTime) => (LastElapsedTimeSave, savedAt) = (lastElapsedTime, Clock.Now);

    /// <summary>Writes nothing under the loading screen, where a battle is half restored or over, nor for a dead robot.</summary>
    public void Save()
    {
        if (ServiceLocator.TryGetManager(out ApplicationManager? application) && application.IsLoading) return;
        if (!CanSave) return;
        (LastElapsedTimeSave, savedAt) = (SpawnContext.ElapsedTime, Clock.Now);
        CurrentRun.Controller.SetLevelData(Collect());
    }

    /// <summary>Collects a save and throws it away: the first takes two frames, which should pass under the loading screen.</summary>
    public void Rehearse() => Collect();

    /// <summary>With what only this game mode has to save.</summary>
    protected abstract BattleSaveData NewRecord();

    protected override void OnActivated() =>
        Listen<Action>(SaveWhatWasPlayed, h => PlayerProfile.BeforeSave += h, h => PlayerProfile.BeforeSave -= h);

    protected override void OnAppQuit()
    {
        if (!CurrentRun.IsTutorial) Save();
    }

    /// <summary>Goes by game time too: the timeline's clock stands still for a boss, and for the last enemies of a wave.</summary>
    void SaveWhatWasPlayed()
    {
        float played = MathF.Max(SpawnContext.ElapsedTime - LastElapsedTimeSave, Clock.Now - savedAt);
        if (played >= MinTimeDelta && !CurrentRun.IsTutorial) Save();
    }

    LevelSaveData Collect()
    {
        var battle = NewRecord();
        battle.ElementNumber = SpentElements;
        battle.ElapsedTime = ElapsedTime;
        battle.LastElapsedSaveTime = LastElapsedTimeSave;
        battle.StageIndex = SpawnContext.CurrentStageIndex;
        battle.CameraSaveData = CameraRestorer.GetData();
        battle.EnemiesSaveData = [.. LevelSaverExtensions.GetEnemiesSaveData(EnemiesLayers), .. SpawnContext.WaitingBosses];
        battle.PickablesSaveData = LevelSaverExtensions.GetPickableSaveData();
        battle.BoosterSaveData = BoosterRestorer.GetData();
        return LevelSaverExtensions.GetLevelSaveData(CompactJson.Write(battle));
    }
}
