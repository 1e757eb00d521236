using System.Collections;

namespace Screens;

/// <summary>Explains the game in three panels, which appear one by one while the battle stands still. The way back comes last.</summary>
public sealed class GameDescriptionPopup : GUIPopup
{
    const float PanelSeconds = 0.3f;

    public SceneObject Root1 = null!, Root2 = null!, Root3 = null!;

    /// <summary>Before each panel, and before the button.</summary>
    public float StepDelay = 0.1f;

    public float ButtonAnimDuration = 0.2f;
    public Ease EaseType = Ease.InCirc;

    public event Action? OnPopupClosed;

    public void OnBackButtonPressed()
    {
        if (IsHidden) return;
        Hide(isNeedUnscaledDeltaTime: true);
        OnPopupClosed?.Invoke();
        if (TimeManager.Instance is { } time) time.SetTimeScale(time.NormalTimeScale);
    }

    // It has no cross, and its dimmer closes nothing.
    protected override void OnActivated()
    {
        foreach (var part in new[] { Root1, Root2, Root3, BackButton!.Object }) part.Active = false;
        Run(ShowPanels());
    }

    IEnumerator ShowPanels()
    {
        yield return null;
        TimeManager.Instance?.SetTimeScale(0);
        foreach (var panel in new[] { Root1, Root2, Root3 })
        {
            yield return Wait.RealSeconds(StepDelay);
            yield return Appear(panel, PanelSeconds);
        }
        yield return Wait.RealSeconds(StepDelay);
        yield return Appear(BackButton!.Object, ButtonAnimDuration);
    }

    Wait Appear(SceneObject part, float seconds)
    {
        part.Active = true;
        part.Transform.LocalScale = Vector3.Zero;
        part.Transform.TweenScale(1, seconds).Eased(EaseType).Unscaled().BindTo(this);
        return Wait.RealSeconds(seconds);
    }
}
