using System.Collections;

namespace Screens;

/// <summary>
/// Swallows all touches on its screen but those on its invisible buttons, which lie over real ones and press them instead.
/// It is told its real buttons, switched on, and told to follow them; switching it off ends that.
/// </summary>
public abstract class SpotTouchBlocker : Script
{
    bool isFollowing;

    /// <summary>Game seconds after which it looks again where the real buttons are.</summary>
    protected abstract float Interval { get; }

    protected abstract IReadOnlyList<TranslatingButton> InvisibleButtons { get; }

    /// <summary>One for each invisible button.</summary>
    protected abstract IReadOnlyList<Button?> ActualButtons { get; }

    /// <summary>The size of every invisible button; none for that of the real one with its lettering.</summary>
    protected virtual Vector2? DesiredSize => null;

    /// <summary>From the end of this frame. Nothing while it is switched off.</summary>
    public void StartFollowing()
    {
        StopFollowing();
        isFollowing = Object.ActiveInScene;
        if (isFollowing) Run(Follow());
    }

    public void FinishFollowing()
    {
        foreach (var button in InvisibleButtons) button.Clicked.RemoveAll();
        isFollowing = false;
        StopAll();
    }

    protected override void OnCreated()
    {
        for (int spot = 0; spot < InvisibleButtons.Count; spot++)
        {
            int pressed = spot;
            InvisibleButtons[spot].Clicked.AddFixed(() => Relay(pressed));
        }
    }

    protected override void OnDeactivated() => FinishFollowing();

    /// <summary>Called before it points somewhere else.</summary>
    protected void StopFollowing()
    {
        isFollowing = false;
        StopAll();
        foreach (var button in InvisibleButtons) button.Object.Active = false;
    }

    /// <summary>Also a button that does not react just now hears of the press.</summary>
    void Relay(int spot)
    {
        if (isFollowing) ActualButtons[spot].Live()?.Clicked.Raise();
    }

    IEnumerator Follow()
    {
        while (true)
        {
            yield return Wait.EndOfFrame;
            Align();
            var (due, window) = (Clock.Now + Interval, Screen.Size);
            yield return Wait.Until(() => Clock.Now >= due || Screen.Size != window);
        }
    }

    void Align()
    {
        bool leadsOn = false;
        foreach (var (cover, target) in InvisibleButtons.Zip(ActualButtons))
        {
            cover.Object.Active = target is { IsRunning: true };
            if (!cover.Object.Active) continue;
            leadsOn = true;
            if (DesiredSize is { } size) cover.UiRect.LayOver(target!.UiRect, size);
            else cover.UiRect.LayOver(target!.UiRect, target.UiRect.LetteredArea());
        }

        // With nothing left to press, it would lock the player in.
        if (!leadsOn) Object.Active = false;
    }
}
