namespace Screens;

/// <summary>A square picture that fills.</summary>
public class RefillIndicator : Script
{
    public UiRect RootRectTransform = null!;
    public Image ProgressImage = null!;

    /// <param name="progress">From 0 to 1.</param>
    public virtual void SetProgress(float progress) => ProgressImage.Fill = progress;
}
