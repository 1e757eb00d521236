namespace Game;

/// <summary>Covers the game while a scene loads, and says so when one cannot be loaded.</summary>
public sealed class LoadingScreen : Script
{
    public LoadingScreenSlider Slider = null!;

    /// <summary>Takes the bar's place after a failure.</summary>
    public SceneObject ErrorRoot = null!;

    public Label ErrorText = null!;
    /// <summary>What the player can do about it.</summary>
    public Label AdviceText = null!;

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
        Error = error.Message.ReplaceLineEndings(" ");
        (ErrorText.Text, AdviceText.Text) = error is UnreadableSaveException save
            ? (Texts.Format("ui.loading.saveUnreadable", save.ModelName), Texts.Format("ui.loading.saveAdvice", PathHelper.ModelsFolder))
            : (Error, Texts.Translate("ui.loading.advice"));
        Object.Active = true;
        Slider.Object.Active = false;
        ErrorRoot.Active = true;
    }
}
