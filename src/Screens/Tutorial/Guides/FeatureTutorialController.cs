using System.Collections;

namespace Screens;

/// <summary>
/// Leads the player through a feature that has just opened, one button after the other. The back key sends the guide away for good.
/// </summary>
public abstract class FeatureTutorialController(SingleSpotTouchBlocker touchBlocker) : Script
{
    /// <summary>Seconds in sight after which a back key means the guide, and no longer what stood there before.</summary>
    const float Glance = 0.5f;

    /// <summary>Since the last back key.</summary>
    float inSight;

    protected SingleSpotTouchBlocker TouchBlocker => touchBlocker;

    protected static TutorialData Data => TutorialManager.Progress.GetTutorialData();

    /// <summary>What the player may press; nothing, while another popup lies over that.</summary>
    protected virtual bool IsPointing => touchBlocker.Live() is { IsRunning: true, InvisibleButton.IsReachable: true };

    public virtual void DisableTutorialController()
    {
        StopAll();
        touchBlocker.Live()?.Object.Active = false;
    }

    /// <param name="additionalAction">Follows the press, when nothing is pointed at any more.</param>
    public virtual void UpdateTargetButton(Button target, Action? additionalAction = null, [Dormant] Vector2? desiredSize = null)
    {
        touchBlocker.Explain(null);
        touchBlocker.SetButton(target, () =>
        {
            DisableTutorialController();
            additionalAction?.Invoke();
        }, desiredSize);
        touchBlocker.Object.Active = true;
        touchBlocker.StartFollowing();
    }

    /// <summary>The guide has led to its end, or the player has had enough of it.</summary>
    protected abstract void Finish();

    // Only when the back key has been offered to all others: what lies under the guide must not take it too.
    protected override void OnLateFrame(float dt)
    {
        bool isMeant = GUIManager.BackWasPressed && IsPointing && inSight >= Glance;
        inSight = IsPointing && !GUIManager.BackWasPressed ? inSight + dt : 0;
        if (!isMeant) return;
        DisableTutorialController();
        Finish();
    }

    protected override void OnDeactivated() => DisableTutorialController();

    /// <summary>Points as soon as a press would be heard, unless the target goes away before that.</summary>
    /// <param name="delay">Real seconds that what has only just appeared is left alone.</param>
    /// <param name="reason">The term of a sentence that says why.</param>
    protected void PointSoon(Button target, Action? additionalAction = null, float delay = 0.3f, string? reason = null)
    {
        StopAll();
        Run(Steps());

        IEnumerator Steps()
        {
            yield return Wait.RealSeconds(delay);
            yield return Wait.Until(() => target.IsDestroyed || IsListening(target));
            if (target.IsDestroyed) yield break;
            UpdateTargetButton(target, additionalAction);
            touchBlocker.Explain(reason);
        }
    }

    static bool IsListening(Button target) => target.IsReachable && target.InParents<GUIPopup>() is not { IsHidden: true };
}
