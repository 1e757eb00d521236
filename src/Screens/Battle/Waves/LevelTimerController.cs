namespace Screens;

/// <summary>Counts down to the next wave, and then the enemies that hold it up.</summary>
public sealed class LevelTimerController : Script, IBattleParticipant
{
    const int SecondsPerMinute = 60;

    /// <summary>Seconds that must be left of a battle for it to come back after a boss.</summary>
    public const float WorthTiming = 3;

    /// <summary>Which wave of how many; none where there is but one.</summary>
    internal Label? WaveText;

    EnemySpawnContext spawns = null!;
    Label time = null!, enemies = null!;
    SceneObject enemyCounter = null!;
    float waveEndTime;
    int? shownSeconds;

    public static SceneObject Build(EnemySpawnContext spawns)
    {
        var timer = new LevelTimerController { spawns = spawns };
        return TopBar.Pill(Theme.Margin, Theme.Gap, [Ui.Label().As(out timer.WaveText), .. timer.Countdown()]).Named("WaveTimer")
            .ByShape(
                tall => tall.Pinned(Alignment.Top, y: -TopBar.SecondLine),
                wide => wide.Anchored(Alignment.TopLeft, x: TopBar.BesideLevel, y: TopBar.PillHeight / 2 - TopBar.OnlyLine))
            .With(timer).With(new HideWhenBossAlive(spawns, WorthTiming));
    }

    /// <summary>For a siege, which is one long wave.</summary>
    [Dormant]
    public static SceneObject BuildClock(EnemySpawnContext spawns)
    {
        var timer = new LevelTimerController { spawns = spawns };
        return TopBar.Pill(Theme.Gap, Theme.Margin, [Ui.Icon("icons/clock", 52), .. timer.Countdown()]).With(timer);
    }

    /// <summary>It listens from now on, also while it is hidden.</summary>
    public void JoinBattle(BattleStart start)
    {
        spawns.OnTimerTicked.Add(OnTimerTicked);
        spawns.OnStageChanged.Add(OnStageChanged);
        spawns.OnStageEnded.Add(OnStageEnded);
        spawns.EntityCounter.OnCountChanged.Add(ShowEnemyCount);
        LocalizationItemManager.OnLanguageChanged.Add(ShowWave);
        OnStageChanged();
    }

    protected override void OnDestroyed()
    {
        spawns.OnTimerTicked.Remove(OnTimerTicked);
        spawns.OnStageChanged.Remove(OnStageChanged);
        spawns.OnStageEnded.Remove(OnStageEnded);
        spawns.EntityCounter.OnCountChanged.Remove(ShowEnemyCount);
        LocalizationItemManager.OnLanguageChanged.Remove(ShowWave);
    }

    void OnStageChanged()
    {
        // By the index and not the clock: a battle that is resumed during a hunt stands past the start of a wave it has not entered.
        var next = spawns.GetWaves().ElementAtOrDefault(Math.Max(0, spawns.CurrentStageIndex) + 1);
        waveEndTime = next?.StartTime ?? spawns.EndTime;
        ShowRoots(isTimer: true);
        ShowWave();
        OnTimerTicked(spawns.ElapsedTime, spawns.EndTime);
    }

    void OnStageEnded()
    {
        ShowRoots(isTimer: false);
        ShowEnemyCount();
    }

    void OnTimerTicked(float elapsed, float endTime)
    {
        int seconds = Math.Max(0, Maths.CeilToInt(waveEndTime - elapsed));
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        Span<char> text = stackalloc char[16];
        text.TryWrite($"{seconds / SecondsPerMinute:00}:{seconds % SecondsPerMinute:00}", out int length);
        time.SetText(text[..length]);
    }

    void ShowRoots(bool isTimer) => (time.Object.Active, enemyCounter.Active) = (isTimer, !isTimer);

    void ShowEnemyCount()
    {
        if (enemyCounter.Active) enemies.SetNumber(spawns.EntityCounter.Count);
    }

    void ShowWave()
    {
        int waves = spawns.GetWaves().Count, wave = Math.Max(1, spawns.CurrentStageIndex + 1);
        WaveText?.Text = waves == 0 ? "" : Texts.Format("wave_number", $"{wave}/{waves}");
    }

    /// <summary>The time that is left, and the enemies who hold up what comes then.</summary>
    SceneObject[] Countdown()
    {
        const float Width = 176;
        return
        [
            Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).Wide(Width).As(out time),
            Ui.Amount("icons/skull", size: Theme.LabelText).Wide(Width).With(new Arrival { FromScale = 1.8f })
                .Having(out enemies).As(out enemyCounter).Inactive(),
        ];
    }
}
