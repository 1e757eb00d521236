namespace Game;

/// <summary>Covers the game while a scene loads, and says so when one cannot be loaded.</summary>
public sealed class LoadingScreen : Script
{
    public LoadingScreenSlider Slider = null!;

    /// <summary>Takes the bar's place after a failure.</summary>
    public SceneObject ErrorRoot = null!;

    public Label ErrorText = null!;

    /// <summary>What stopped the loading for good, if anything has.</summary>
    public string? Error { get; private set; }

    public void Show(int tasks)
    {
        Object.Active = true;
        Slider.ResetSlider(tasks);
    }

    public void Hide() => Object.Active = false;

    public void ShowError(Exception error)
    {
        ErrorText.Text = Error = error.Message.ReplaceLineEndings(" ");
        Slider.Object.Active = false;
        ErrorRoot.Active = true;
    }
}
