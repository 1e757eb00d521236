namespace Screens;

/// <summary>A button that scrolls a list to its target, and shows only while that is out of sight.</summary>
public sealed class ScrollButtonToContent : Script
{
    public UiRect? ScrollTarget;
    public Button Button = null!;
    public UiGroup Group = null!;
    public ScrollView ScrollView = null!;

    /// <summary>Whole lists a second.</summary>
    public float ScrollSpeed = 1;

    Tween? scrolling;

    public void Scroll() => ScrollOnceLaidOut().Forget();

    public void ScrollToTarget()
    {
        if (IsInsideVisibleScrollRect() || ScrollTarget is null) return;
        bool upright = ScrollView.Vertical;
        var goal = ScrollView.PositionOf(ScrollTarget);
        var (from, to) = upright ? (ScrollView.VerticalPosition, goal.Y) : (ScrollView.HorizontalPosition, goal.X);
        float seconds = MathF.Abs(to - from) / ScrollSpeed;
        scrolling?.Kill();
        scrolling = (upright ? ScrollView.TweenVertical(to, seconds) : ScrollView.TweenHorizontal(to, seconds))
            .Eased(Ease.InOutCubic).BindTo(this);
    }

    /// <summary>Any part of the target shows, or there is no target.</summary>
    public bool IsInsideVisibleScrollRect()
    {
        if (!ScrollTarget.IsLive()) return true;
        var (target, window) = (ScrollTarget.WorldArea, ScrollView.Window.WorldArea);
        return Vector2.LessThanAll(target.Min, window.Max) && Vector2.LessThanAll(window.Min, target.Max);
    }

    protected override void OnCreated() => Button.Clicked.Add(Scroll);

    protected override void OnDestroyed() => Button.Clicked.Remove(Scroll);

    protected override void OnFrame(float dt)
    {
        // Unseen, it must not take the touches that are meant for the list beneath.
        Group.TakesTouches = !IsInsideVisibleScrollRect();
        Group.Alpha = Group.TakesTouches ? 1 : 0;
    }

    async Task ScrollOnceLaidOut()
    {
        await Tasks.EndOfFrame(LifeToken);
        ScrollToTarget();
    }
}
