namespace Screens;

/// <summary>Counts down to the next wave, and then the enemies that hold it up.</summary>
public sealed class LevelTimerController : Script, IBattleParticipant
{
    const int SecondsPerMinute = 60;

    public EnemySpawnContext SpawnContext = null!;
    public SceneObject TimerTextRoot = null!, EnemyCountRoot = null!;
    public Label TimerText = null!, EnemyCountText = null!;
    /// <summary>Which wave of how many.</summary>
    public Label? WaveText;
    /// <summary>The timer stays, at zero, while the last enemies are hunted.</summary>
    public bool BlockShowEnemyCount;

    float waveEndTime;
    int? shownSeconds;

    public void JoinBattle(BattleStart start) => Initialize();

    /// <summary>It listens from now on, also while it is hidden.</summary>
    public void Initialize()
    {
        SpawnContext.OnTimerTicked += OnTimerTicked;
        SpawnContext.OnStageChanged += OnStageChanged;
        SpawnContext.OnStageEnded += OnStageEnded;
        SpawnContext.EntityCounter.OnCountChanged += ShowEnemyCount;
        LocalizationItemManager.OnLanguageChanged += ShowWave;
        OnStageChanged();
    }

    protected override void OnDestroyed()
    {
        SpawnContext.OnTimerTicked -= OnTimerTicked;
        SpawnContext.OnStageChanged -= OnStageChanged;
        SpawnContext.OnStageEnded -= OnStageEnded;
        SpawnContext.EntityCounter.OnCountChanged -= ShowEnemyCount;
        LocalizationItemManager.OnLanguageChanged -= ShowWave;
    }

    void OnStageChanged()
    {
        // By the index and not the clock: a battle that is resumed during a hunt stands past the start of a wave it has not entered.
        var next = SpawnContext.GetWaves().ElementAtOrDefault(Math.Max(0, SpawnContext.CurrentStageIndex) + 1);
        waveEndTime = next?.StartTime ?? SpawnContext.EndTime;
        ShowRoots(isTimer: true);
        ShowWave();
        OnTimerTicked(SpawnContext.ElapsedTime, SpawnContext.EndTime);
    }

    void OnStageEnded()
    {
        ShowRoots(BlockShowEnemyCount);
        ShowEnemyCount();
    }

    void OnTimerTicked(float elapsed, float endTime)
    {
        int seconds = Math.Max(0, Maths.CeilToInt(waveEndTime - elapsed));
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        Span<char> text = stackalloc char[16];
        text.TryWrite($"{seconds / SecondsPerMinute:00}:{seconds % SecondsPerMinute:00}", out int length);
        TimerText.SetText(text[..length]);
    }

    void ShowRoots(bool isTimer) => (TimerTextRoot.Active, EnemyCountRoot.Active) = (isTimer, !isTimer);

    void ShowEnemyCount()
    {
        if (EnemyCountRoot.Active) EnemyCountText.SetNumber(SpawnContext.EntityCounter.Count);
    }

    void ShowWave()
    {
        int waves = SpawnContext.GetWaves().Count, wave = Math.Max(1, SpawnContext.CurrentStageIndex + 1);
        WaveText?.Text = waves == 0 ? "" : Texts.Format("wave_number", $"{wave}/{waves}");
    }
}
