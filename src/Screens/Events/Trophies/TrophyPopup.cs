namespace Screens;

/// <summary>The whole trophy road, its end at the top. It opens where the player stands, and two buttons lead back there.</summary>
public sealed class TrophyPopup : TrophyRoadPopup
{
    const float ReturnSeconds = 0.3f, CloseEnough = 0.01f, ReturnSize = 116;

    /// <summary>The right one shows while the list is scrolled below the target row, the left one while it is above.</summary>
    internal SceneObject ButtonRight = null!, ButtonLeft = null!;

    float windowHeight;

    public static SceneObject Build()
    {
        var popup = new TrophyPopup();
        var up = Return("Up", Alignment.TopLeft, -Theme.Gap).Calls<TrophyPopup>(it => it.ScrollRight()).As(out popup.ButtonRight);
        var down = Return("Down", Alignment.BottomLeft, Theme.Gap).Calls<TrophyPopup>(it => it.ScrollLeft()).As(out popup.ButtonLeft);
        down.Find("Icon")!.Transform.Rotate(new(0, 0, 180));
        return popup.Page(PopupType.TrophyPopup, [Currency.Energy, Currency.Coins, Currency.Gems], up, down);
    }

    protected override SceneObject BuildRow() => PathToFameUIElement.Build();

    protected override void OnStarted()
    {
        List<int> steps = [.. Enumerable.Range(0, Steps.Count).Reverse()];
        BuildList(steps, FindTarget(steps));
        windowHeight = ScrollRect.Window.Height;
    }

    protected override void OnFrame(float dt)
    {
        // A resized window has its middle elsewhere.
        if (Steps.Count > 0 && !Maths.Approx(windowHeight, ScrollRect.Window.Height))
        {
            SnapTo(TargetIndex);
            windowHeight = ScrollRect.Window.Height;
        }
        CheckScrollDirection();
    }

    void CheckScrollDirection()
    {
        float away = TargetIndex == 0 ? 0 : ContentPanel.AnchoredPosition.Y - SavedPosition;
        ButtonRight.Active = away > CloseEnough;
        ButtonLeft.Active = away < -CloseEnough;
    }

    void ScrollLeft() => ScrollBack();
    void ScrollRight() => ScrollBack();

    void ScrollBack()
    {
        ScrollRect.Stop();
        Tweens.KillOf(ContentPanel);
        ContentPanel.TweenAnchoredY(SavedPosition, ReturnSeconds).Eased(Ease.InQuad);
    }

    /// <summary>The step in progress; but the highest reward that waits, where that would be out of sight from there.</summary>
    static int FindTarget(List<int> steps)
    {
        int current = steps.FirstOrDefault(IsBegun, defaultValue: steps.Count - 1);
        var waiting = ServiceLocator.GetManager<TrophyManager>().GetWaitingSteps();
        return waiting is [.., int highest] && highest < current - 1 ? highest : current;

        static bool IsBegun(int step) => !Road.IsPathToFameElementCollected(step) && Road.TrophyCount >= StartOf(step);
    }

    static SceneObject Return(string name, Alignment corner, float y) =>
        Ui.IconButton("icons/up", Theme.Blue, ReturnSize).Named(name).Anchored(corner, Theme.Gap, y).Inactive();
}
