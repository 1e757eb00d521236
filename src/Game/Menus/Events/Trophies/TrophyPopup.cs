namespace Game;

/// <summary>The whole trophy road, its end at the top. It opens where the player stands, and two buttons lead back there.</summary>
public sealed class TrophyPopup : TrophyRoadPopup
{
    const float ReturnSeconds = 0.3f, CloseEnough = 0.01f;

    /// <summary>The right one shows while the list is scrolled below the target row, the left one while it is above.</summary>
    public SceneObject ButtonRight = null!, ButtonLeft = null!;

    float windowHeight;

    public void ScrollLeft() => ScrollBack();
    public void ScrollRight() => ScrollBack();

    public void CheckScrollDirection()
    {
        float away = TargetIndex == 0 ? 0 : ContentPanel.AnchoredPosition.Y - SavedPosition;
        ButtonRight.Active = away > CloseEnough;
        ButtonLeft.Active = away < -CloseEnough;
    }

    protected override void OnStarted()
    {
        List<int> steps = [.. Enumerable.Range(0, Steps.Count).Reverse()];
        BuildList(steps, FindTarget(steps));
        windowHeight = ScrollRect.Window.Height;
    }

    protected override void OnFrame(float dt)
    {
        // A resized window has its middle elsewhere.
        if (Rows.Count > 0 && !Maths.Approx(windowHeight, ScrollRect.Window.Height))
        {
            SnapTo(TargetIndex);
            windowHeight = ScrollRect.Window.Height;
        }
        CheckScrollDirection();
    }

    /// <summary>The step in progress; but the highest reward that waits, where that would be out of sight from there.</summary>
    static int FindTarget(List<int> steps)
    {
        int current = steps.FirstOrDefault(IsBegun, defaultValue: steps.Count - 1);
        var waiting = ServiceLocator.GetManager<TrophyManger>().GetWaitingSteps();
        return waiting is [.., int highest] && highest < current - 1 ? highest : current;

        static bool IsBegun(int step) => !Road.IsPathToFameElementCollected(step) && Road.TrophyCount >= StartOf(step);
    }

    void ScrollBack()
    {
        ScrollRect.Stop();
        Tweens.KillOf(ContentPanel);
        ContentPanel.TweenAnchoredY(SavedPosition, ReturnSeconds).Eased(Ease.InQuad);
    }
}
