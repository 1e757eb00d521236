using System.Collections;

namespace Game;

/// <summary>A bar of buttons in which the one pressed stands out for a while, and then falls back.</summary>
public sealed class NavigationBarRoot : Script
{
    const int None = -1;
    const float HighlightSeconds = 3;

    public NavigationButton[] Buttons = [];

    public int CurrentSelectedIndex { get; private set; } = None;

    public void OnBottomButtonClicked(int index)
    {
        if (index == CurrentSelectedIndex) return;
        Select(index);
        StopAll();
        Run(FallBack());
    }

    // Its buttons are at rest when it shows again, so none may count as chosen then.
    protected override void OnDeactivated()
    {
        StopAll();
        CurrentSelectedIndex = None;
    }

    IEnumerator FallBack()
    {
        yield return Wait.Seconds(HighlightSeconds);
        Select(None);
    }

    void Select(int index)
    {
        CurrentSelectedIndex = index;
        foreach (var (place, button) in Buttons.Index())
            if (place == index) button.ActivateButton();
            else button.DeactivateButton();
    }
}

/// <summary>One button of a <see cref="NavigationBarRoot"/>: at rest it is smaller and lies lower.</summary>
public sealed class NavigationButton : Script
{
    /// <summary>Canvas units by which the content sinks at rest.</summary>
    const float RestingDrop = 20;

    public Transform AnimatedContentTransform = null!;
    public Vector3 InactiveLocalscale = new(0.9f, 0.9f, 1), ActiveLocalscale = Vector3.One;

    /// <summary>Goes when the button is chosen.</summary>
    public SceneObject? RedIndicatorObject;

    public void ActivateButton()
    {
        Pose(drop: 0, ActiveLocalscale);
        RedIndicatorObject?.Active = false;
    }

    public void DeactivateButton() => Pose(RestingDrop, InactiveLocalscale);

    protected override void OnActivated() => DeactivateButton();

    void Pose(float drop, Vector3 scale)
    {
        AnimatedContentTransform.LocalPosition = new(0, -drop, 0);
        AnimatedContentTransform.LocalScale = scale;
    }
}
