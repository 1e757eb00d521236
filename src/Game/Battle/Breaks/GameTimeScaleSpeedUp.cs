using ActionKit;

namespace Game;

/// <summary>Quickens the game while the last enemies of a wave are hunted.</summary>
public sealed class GameTimeScaleSpeedUp : Script
{
    /// <summary>The time scale that is reached, and the seconds of play it takes.</summary>
    const float MaxSpeedUp = 2, Duration = 5;

    public EnemySpawnContext SpawnContext = null!;
    public GameplayStatesManager StatesManager = null!;

    /// <summary>The normal time scale without the hunt; none while there is no hunt.</summary>
    float? initial;

    float elapsed, reached;

    bool IsRamping => initial is not null && elapsed < Duration;
    bool IsPlaying => StatesManager.CurrentGameplayState == GameplayStatesType.Gameplay;

    public void StartSpeedUp()
    {
        StopSpeedUp();
        (initial, elapsed) = (TimeManager.Instance?.NormalTimeScale, 0);
        reached = initial ?? 1;
    }

    public void StopSpeedUp()
    {
        HeedPlayer();
        if (initial is { } scale) SetPace(scale);
        initial = null;
    }

    protected override void OnActivated()
    {
        Listen(SpawnContext.OnStageEnded, StartSpeedUp);
        Listen(SpawnContext.OnStageChanged, StopSpeedUp);
    }

    protected override void OnFixedStep(float dt)
    {
        if (!IsRamping || !IsPlaying) return;
        HeedPlayer();
        elapsed += dt;
        SetPace(float.Lerp(initial!.Value, MaxSpeedUp, Maths.Clamp01(elapsed / Duration)));
    }

    /// <summary>Whoever changes the pace in the middle of a hunt means the pace after it.</summary>
    void HeedPlayer()
    {
        if (initial is not null && TimeManager.Instance is { } time && time.NormalTimeScale != reached) initial = time.NormalTimeScale;
    }

    void SetPace(float scale)
    {
        if (TimeManager.Instance is not { } time) return;
        time.NormalTimeScale = reached = scale;
        if (IsPlaying) time.SetTimeScale(scale);
    }
}
