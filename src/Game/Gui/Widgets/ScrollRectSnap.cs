using System.Collections;

namespace Game;

/// <summary>Glides a vertical list until one of its elements sits in the middle, as far as the list reaches.</summary>
public sealed class ScrollRectSnap : Script
{
    /// <summary>Canvas units from the target at which the content is put on it.</summary>
    const float CloseEnough = 0.1f;

    /// <summary>The share of the remaining distance that each frame covers.</summary>
    const float SnapSpeed = 0.2f;

    /// <summary>Real seconds from a request to its motion.</summary>
    const float SnapDelay = 0.25f;

    public UiRect ContentRect = null!, ViewportRect = null!;

    public bool IsSnapping { get; private set; }

    /// <param name="targetElement">Its anchored position counts as its offset from the top of the content.</param>
    public void SnapToElement(UiRect targetElement) => Run(SnapAfterDelay(targetElement));

    /// <summary>Dropped while a motion runs.</summary>
    public void StartSnap(UiRect targetElement)
    {
        if (IsSnapping || !targetElement.IsLive()) return;
        float window = ViewportRect.Size.Y, mostOffset = Math.Max(0, ContentRect.Size.Y - window);
        float y = Math.Clamp(-targetElement.AnchoredPosition.Y - window / 2, 0, mostOffset);
        Run(SnapCoroutine(ContentRect.AnchoredPosition with { Y = y }));
    }

    // Deactivation ends the motion, and a list on a tab must be able to snap again when it returns.
    protected override void OnDeactivated() => IsSnapping = false;

    IEnumerator SnapAfterDelay(UiRect targetElement)
    {
        yield return Wait.RealSeconds(SnapDelay);
        StartSnap(targetElement);
    }

    IEnumerator SnapCoroutine(Vector2 target)
    {
        IsSnapping = true;
        while (Vector2.Distance(ContentRect.AnchoredPosition, target) > CloseEnough)
        {
            ContentRect.AnchoredPosition = Vector2.Lerp(ContentRect.AnchoredPosition, target, Maths.Clamp01(SnapSpeed));
            yield return null;
        }
        ContentRect.AnchoredPosition = target;
        IsSnapping = false;
    }
}
