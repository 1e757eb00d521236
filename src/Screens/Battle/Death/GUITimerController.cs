namespace Screens;

/// <summary>Counts down in real time on its view, and then calls back, once for each start.</summary>
public sealed class GUITimerController : Script
{
    internal GUITimerView View = null!;

    Action? onStop;
    float time, elapsed;
    bool isStarted, isPaused;

    public void Initialize(float seconds, Action? onTimerStopCallback) => (time, onStop) = (seconds, onTimerStopCallback);

    public void StartTimer()
    {
        elapsed = 0;
        isStarted = true;
        isPaused = false;
        View.Show();
    }

    /// <summary>Until it is stopped or started anew.</summary>
    public void PauseTimer() => isPaused = true;

    public void StopTimer()
    {
        bool wasStarted = isStarted;
        isStarted = false;
        View.Hide();
        if (wasStarted) onStop?.Invoke();
    }

    protected override void OnDeactivated() => isPaused = true;

    protected override void OnFrame(float dt)
    {
        if (!isStarted || isPaused) return;
        elapsed += Clock.RealDelta;
        if (elapsed < time) View.UpdateTimer(time, elapsed);
        else StopTimer();
    }
}

/// <summary>What a <see cref="GUITimerController"/> shows its time on.</summary>
public abstract class GUITimerView : Component
{
    public abstract void UpdateTimer(float time, float elapsedTime);
    public abstract void Show();
    public abstract void Hide();
}
