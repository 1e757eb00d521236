namespace Game;

/// <summary>Remembers which screens the manager beside it has shown, from the first question on.</summary>
public sealed class ScreenHistory : Script
{
    /// <summary>Opening one of these empties the history first.</summary>
    public List<ScreenType> ClearedBy = [ScreenType.Lobby];

    readonly Stack<ScreenType> shown = [];
    GUIScreen? last;

    /// <summary>The most recent first.</summary>
    public IReadOnlyCollection<ScreenType> Shown => shown;

    public void Forget(ScreenType latest)
    {
        if (shown.TryPeek(out var top) && top == latest) shown.Pop();
    }

    protected override void OnActivated() => Follow();
    protected override void OnFrame(float dt) => Follow();

    void Follow()
    {
        if (Object.Require<GUIScreenManager>().ActiveScreen is not { } screen || screen == last) return;
        last = screen;
        if (ClearedBy.Contains(screen.Type)) shown.Clear();
        shown.Push(screen.Type);
    }
}
