namespace Screens;

/// <summary>A square picture that fills.</summary>
public class RefillIndicator : Script
{
    protected Image Filling = null!;

    /// <param name="progress">From 0 to 1.</param>
    public virtual void SetProgress(float progress) => Filling.Fill = progress;
}
