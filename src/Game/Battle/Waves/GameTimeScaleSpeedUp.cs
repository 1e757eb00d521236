using ActionKit;

namespace Game;

/// <summary>Quickens the game while the last enemies of a wave are hunted.</summary>
public sealed class GameTimeScaleSpeedUp : Script
{
    public EnemySpawnContext SpawnContext = null!;
    public GameplayStatesManager StatesManager = null!;
    /// <summary>The time scale that is reached, and the seconds of play it takes.</summary>
    public float MaxSpeedUp = 2, Duration = 5;

    /// <summary>The normal time scale before the hunt; none while there is no hunt.</summary>
    float? initial;
    float elapsed;

    bool IsRamping => initial is not null && elapsed < Duration;
    bool IsPlaying => StatesManager.CurrentGameplayState == GameplayStatesType.Gameplay;

    public void StartSpeedUp()
    {
        StopSpeedUp();
        (initial, elapsed) = (TimeManager.Instance?.NormalTimeScale, 0);
    }

    public void StopSpeedUp()
    {
        if (initial is { } scale) SetPace(scale);
        initial = null;
    }

    protected override void OnActivated()
    {
        SpawnContext.OnStageEnded += StartSpeedUp;
        SpawnContext.OnStageChanged += StopSpeedUp;
    }

    protected override void OnDeactivated()
    {
        SpawnContext.OnStageEnded -= StartSpeedUp;
        SpawnContext.OnStageChanged -= StopSpeedUp;
    }

    protected override void OnFixedStep(float dt)
    {
        if (!IsRamping || !IsPlaying) return;
        elapsed += dt;
        SetPace(float.Lerp(initial!.Value, MaxSpeedUp, Maths.Clamp01(elapsed / Duration)));
    }

    void SetPace(float scale)
    {
        if (TimeManager.Instance is not { } time) return;
        time.NormalTimeScale = scale;
        if (IsPlaying) time.SetTimeScale(scale);
    }
}
