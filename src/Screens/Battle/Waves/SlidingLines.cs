namespace Screens;

/// <summary>For lines that slide in from the right.</summary>
static class SlidingLines
{
    /// <summary>Shows it beyond the right edge of the window, and says where that is.</summary>
    public static float WaitOutside(this UiRect line)
    {
        line.Object.Active = true;
        float outside = (line.Width + (line.Canvas?.Size.X ?? Screen.Width)) / 2;
        line.AnchoredPosition = line.AnchoredPosition with { X = outside };
        return outside;
    }
}
