namespace Game;

/// <summary>Keeps a panel inside the part of the screen that nothing covers.</summary>
public sealed class SafeAreaManager : Script
{
    /// <summary>Along an axis that does not conform, the panel spans the whole screen.</summary>
    public bool ConformX = true, ConformY = true;

    /// <summary>Writes a line at each fitting.</summary>
    public bool Logging;

    Rect lastSafeArea;
    Vector2 lastScreenSize;

    public Signal OnUpdated { get; } = new();

    /// <summary>In pixels. An area that reaches beyond the screen changes nothing.</summary>
    public void ApplySafeArea(Rect area)
    {
        (lastSafeArea, lastScreenSize) = (area, Screen.Size);
        area = new Rect(
            new(ConformX ? area.Min.X : 0, ConformY ? area.Min.Y : 0),
            new(ConformX ? area.Width : Screen.Width, ConformY ? area.Height : Screen.Height));
        if (!Vector2.GreaterThanOrEqualAll(area.Min, Vector2.Zero) || !Vector2.LessThanOrEqualAll(area.Max, Screen.Size)) return;

        UiRect.SetAnchors(area.Min / Screen.Size, area.Max / Screen.Size);
        if (Logging) Log.Info($"Applied SafeArea to {Object.Name}: x={area.Min.X}, y={area.Min.Y}, w={area.Width}, h={area.Height}");
        OnUpdated.Raise();
    }

    protected override void OnCreated()
    {
        if (Transform is UiRect)
        {
            ApplySafeArea(Screen.SafeArea);
            return;
        }
        Log.Error($"Object \"{Object}\": the safe area requires a UI rectangle.", this);
        Enabled = false;
    }

    protected override void OnFrame(float dt)
    {
        if (Screen.SafeArea != lastSafeArea || Screen.Size != lastScreenSize) ApplySafeArea(Screen.SafeArea);
    }

    protected override void OnAppFocus(bool focused)
    {
        if (focused && Enabled) ApplySafeArea(Screen.SafeArea);
    }
}
