using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Ends a battle, once: stores its result, books it and leads back to the lobby.</summary>
public sealed class BattleOutcome : Script, IBusListener<BossFell>
{
    public GameplayStatesManager GameplayStatesManager = null!;
    public EnemySpawnContext SpawnContext = null!;
    public ExistingPopup VictorySplash = null!;
    public FeedbackPlayer? WinPlayer;
    public HeroShot? HeroShot;

    /// <summary>Seconds between the victory and the return to the lobby.</summary>
    public float DelayedExitTime = 2;

    /// <summary>Seconds after a boss's death before the victory splash may cover it.</summary>
    public float BossDeathTime;

    IGameModeRewards? modeRewards;
    BattlePayout? defeat;
    float bossGoneAt;

    /// <summary>How the battle counts. It is won from the last boss's death on, whatever the player does while he still bursts.</summary>
    GameExitType? booked;

    public Signal<GameExitType> OnBattleFinished { get; } = new();

    public float SpentTime => SpawnContext.ElapsedTime;
    public int DefeatedBossCount { get; private set; }

    /// <summary>None while the battle goes on.</summary>
    public GameExitType? ExitType { get; private set; }

    /// <summary>Whoever leaves now takes something along.</summary>
    public bool HasLoot => modeRewards?.GetLoseRewards() is [_, ..];

    /// <summary>By a stored result, or as a defeat.</summary>
    bool IsPaid => ExitType is not null || defeat is not null;

    static MatchResultModelController Results => ResultSaver.Results;
    static int XpLevel => LeveledCharacter.XpLevel ?? 1;

    public void Initialize(IGameModeRewards rewards) => modeRewards = rewards;

    public void TriggerWin()
    {
        if (IsPaid) return;
        FinishBattle(GameExitType.Win);
        GameplayStatesManager.RequestShowExistedPopup(Celebrate, VictorySplash, GameplayStatesType.Victory);
    }

    /// <summary>
    /// Pays and books the run of a robot that stays down, before <see cref="TriggerLose"/> ends the battle. Once, and nothing if the battle
    /// has ended otherwise: then its stored result pays.
    /// </summary>
    public BattlePayout PayDefeat()
    {
        if (defeat is not null) return defeat;
        defeat = BattlePayout.OfDefeat(booked is null ? modeRewards?.GetLoseRewards() ?? [] : [], SpentTime);
        if (booked is null) ProgressManager.FinishBattle(isWin: false, XpLevel);
        return defeat;
    }

    /// <summary>Stores no result: <see cref="PayDefeat"/> has paid.</summary>
    public void TriggerLose()
    {
        if (ExitType is not null) return;
        CurrentRun.Controller.ClearLevelData();
        FinishBattle(GameExitType.Lose);
        ExitLocation(ExitType == GameExitType.Win ? GameState.Result : GameState.Lobby);
    }

    public void TriggerLeaveLocation()
    {
        if (IsPaid) return;
        FinishBattle(GameExitType.LeaveLocation);
        CurrentRun.Controller.ClearLevelData();
        ExitLocation(GameState.Result);
    }

    /// <summary>Notes how the battle stood, in case the player never comes back to it.</summary>
    public void TriggerLeaveGame()
    {
        if (ExitType is null && !Results.HasResultData) SaveData(GameExitType.LeaveGame);
    }

    /// <summary>
    /// Where a fallen robot's last shots or its turrets have felled the last boss, it gets up by itself and has won. Otherwise false.
    /// </summary>
    public bool TryRaiseWinner()
    {
        if (!SpawnContext.IsDecided) return false;
        LevelBus.Raise(new LevelEvent(LevelEventKind.RespawnStarted));
        return true;
    }

    public void OnBusEvent(BossFell e)
    {
        DefeatedBossCount++;
        bossGoneAt = Clock.Now + BossDeathTime;
        if (!IsPaid && SpawnContext.IsDecided) Book(GameExitType.Win);
    }

    protected override void OnCreated() => Results.ClearResultData();

    protected override void OnActivated()
    {
        this.ListenToBus();
        Listen(SpawnContext.OnSpawnEnded, TriggerWin);
    }

    protected override void OnAppQuit() => TriggerLeaveGame();

    protected override void OnAppPause(bool paused)
    {
        if (paused) TriggerLeaveGame();
        else if (Results.GetResultData()?.GameExitType == GameExitType.LeaveGame) Results.ClearResultData();
    }

    /// <summary>Ends the battle for all who listen, and leads to the lobby.</summary>
    public static void ExitLocation(GameState state)
    {
        LevelBus.Raise(new LevelEvent(LevelEventKind.LevelEnd));
        if (GameManager.Instance is { Paused: true }) LevelBus.Raise(new LevelEvent(LevelEventKind.UnPause));
        Leave(ServiceLocator.GetManager<ApplicationManager>(), state).Forget();
    }

    void SaveData(GameExitType exitType)
    {
        if (modeRewards is null) return;
        string data = CompactJson.Write(new ArcadeResultData
        {
            SpentTime = SpentTime,
            DefeatedBossCount = DefeatedBossCount,
            WaveCompleted = Math.Max(0, SpawnContext.CurrentStageIndex + (exitType == GameExitType.Win ? 1 : 0)),
        });
        ResultSaver.Save(CurrentRun.Record.LocationId, exitType, data, XpLevel, modeRewards);
    }

    void FinishBattle(GameExitType exitType)
    {
        if (booked is null) Book(exitType);
        ExitType = exitType = booked ?? exitType;
        OnBattleFinished.Raise(exitType);
    }

    void Book(GameExitType exitType)
    {
        booked = exitType;
        if (exitType != GameExitType.Lose) SaveData(exitType);
        if (defeat is null) ProgressManager.FinishBattle(exitType == GameExitType.Win, XpLevel);
        if (!PlayerProgress.IsTutorial) return;

        var tutorial = ServiceLocator.GetManager<TutorialManager>();
        if (exitType == GameExitType.LeaveLocation) tutorial.SkipTutorial();
        tutorial.TriggerLevelCompleted(PlayerProgress.Totals.BattleCount);
    }

    void Celebrate()
    {
        HudManager.Instance?.SetElementsVisible(false);
        Run(CheerAndExit());
    }

    IEnumerator CheerAndExit()
    {
        if (bossGoneAt > Clock.Now) yield return Wait.Seconds(bossGoneAt - Clock.Now);
        HeroShot?.Take();
        WinPlayer?.Play();
        VictorySplash.Object.Active = true;
        yield return Wait.Seconds(DelayedExitTime);
        ExitLocation(GameState.Result);
    }

    // A battle can end under the loading screen that it began with, and no switch is taken until that has gone.
    static async Task Leave(ApplicationManager application, GameState state)
    {
        if (application.IsLoading) await Tasks.Until(() => !application.IsLoading);
        await application.SwitchToLobby(state);
    }
}
