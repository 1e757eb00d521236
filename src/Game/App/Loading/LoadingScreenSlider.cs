namespace Game;

/// <summary>A bar that counts tasks, not time, and glides towards each new count.</summary>
public sealed class LoadingScreenSlider : Script
{
    /// <summary>Real seconds of the glide after a task, and of the last one to the end.</summary>
    const float TaskGlide = 1, LastGlide = 0.3f;

    /// <summary>From 0 to 1.</summary>
    public Slider Slider = null!;

    public Label LoadingText = null!;

    int completedTasks, remainingTasks = 1;
    float startValue;
    CancellationTokenSource? glide;

    public void ResetSlider(int tasks)
    {
        glide?.Cancel();
        completedTasks = 0;
        remainingTasks = tasks;
        startValue = 0;
        SetValue(0);
    }

    public void SetValue(float value)
    {
        Slider.Value = value;
        LoadingText.Text = $"{value * 100:F0}%";
    }

    /// <summary>What is left of the bar is shared out anew, so that it never moves back.</summary>
    public void AddRemainingTasks(int count) =>
        (completedTasks, remainingTasks, startValue) = (0, remainingTasks - completedTasks + count, Slider.Value);

    public void CompleteTask() => UpdateSlider(Maths.Lerp(startValue, 1, (float)++completedTasks / remainingTasks), TaskGlide).Forget();

    public Task FillMax() => UpdateSlider(1, LastGlide);

    /// <summary>Cancels the glide before it.</summary>
    public async Task UpdateSlider(float endValue, float duration)
    {
        glide?.Cancel();
        glide = new CancellationTokenSource();
        var token = glide.Token;
        for (float elapsed = 0, start = Slider.Value; elapsed < duration;)
        {
            elapsed += Clock.RealDelta;
            SetValue(Maths.Lerp(start, endValue, Maths.Clamp01(elapsed / duration)));
            await Tasks.NextFrame(token);
        }
        SetValue(endValue);
    }

    protected override void OnDestroyed() => glide?.Cancel();
}
