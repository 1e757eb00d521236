/*
 * Build lays out the overlay and hands the three panels to the script, which runs them from then
 * on. Activation hides the panels and the button and starts ShowPanels, which stops the battle's
 * time and reveals them in turn. As the time scale is zero meanwhile, waits count real seconds and
 * tweens run unscaled. OnBackButtonPressed ends it by hiding the popup, raising OnPopupClosed and
 * restoring the time scale.
 */
using System.Collections;

namespace Screens;

/// <summary>
/// Explains the game in three pictures, side by side in a wide window and one above the other in a tall one.
/// They appear one by one while the battle stands still; the way back comes last.
/// </summary>
[Dormant]
public sealed class GameDescriptionPopup : GUIPopup
{
    const float PanelWidth = 620, PanelHeight = 720, TallPanelHeight = 400, Picture = 230;

    /// <summary>Seconds before each panel and before the button.</summary>
    const float StepDelay = 0.1f;

    /// <summary>In which they grow.</summary>
    const float PanelSeconds = 0.3f, ButtonSeconds = 0.2f;

    SceneObject[] panels = [];

    public Signal OnPopupClosed { get; } = new();

    public static SceneObject Build()
    {
        var popup = new GameDescriptionPopup
        {
            panels =
            [
                Panel("steer", "icons/robot", Theme.Blue),
                Panel("cards", "icons/upgrade", Theme.Purple),
                Panel("garage", "icons/trophy", Theme.Orange),
            ],
        };
        var back = Ui.Button("notice.ok", Theme.Blue).Named("Back").As(out popup.BackButton)
            .Calls<GameDescriptionPopup>(it => it.OnBackButtonPressed());
        var content = Ui.Box("Description").Stretched().Holding(
            back.ByShape((it, wide) => it.Pinned(Alignment.Centre, y: wide ? -520 : -800)));
        // Place 2 in a tall window gets y -340 less the margin, the lowest panel, with the button
        // below it at -800.
        foreach (var (place, panel) in popup.panels.Index())
            content.Holding(panel.Placed(
                tall: new(new(0, (1 - place) * (TallPanelHeight + Theme.Margin) + 60), new(980, TallPanelHeight)),
                wide: new(new((place - 1) * (PanelWidth + Theme.Margin), 60), new(PanelWidth, PanelHeight))));
        return Ui.Overlay(PopupType.GameDescriptionPopup, content, popup).Dimming(0.9f).With(new PopupZoom())
            .Focusing(back.Require<Button>());
    }

    public void OnBackButtonPressed()
    {
        // A press on a hidden popup is dropped, so it neither raises the signal nor touches the
        // time scale.
        if (IsHidden) return;
        // The time scale may still be zero here, and a closing on scaled time would then never
        // advance.
        Hide(isNeedUnscaledDeltaTime: true);
        OnPopupClosed.Raise();
        // The scale returns to the manager's own normal value, not to a fixed 1. Without this step
        // the battle would stay frozen.
        if (TimeManager.Instance is { } time) time.SetTimeScale(time.NormalTimeScale);
    }

    // It has no cross, and its dimmer closes nothing.
    protected override void OnActivated()
    {
        foreach (var part in panels.Append(BackButton!.Object)) part.Active = false;
        Run(ShowPanels());
    }

    /// <summary>
    /// Three panels take 3 × (0.1 + 0.3) = 1.2 seconds and the button another 0.1 + 0.2, so all
    /// stands at full size after about 1.5 seconds.
    /// </summary>
    IEnumerator ShowPanels()
    {
        yield return null;
        TimeManager.Instance?.SetTimeScale(0);
        foreach (var panel in panels)
        {
            yield return Wait.RealSeconds(StepDelay);
            yield return Appear(panel, PanelSeconds);
        }
        yield return Wait.RealSeconds(StepDelay);
        yield return Appear(BackButton!.Object, ButtonSeconds);
    }

    /// <summary>
    /// The wait is returned, not awaited here: the caller must yield it, or the next part would
    /// start growing at the same time.
    /// </summary>
    Wait Appear(SceneObject part, float seconds)
    {
        part.Active = true;
        // The tween starts from the current scale, so this must be set before it.
        part.Transform.LocalScale = Vector3.Zero;
        part.Transform.TweenScale(1, seconds).Eased(Ease.InCirc).Unscaled().BindTo(this);
        return Wait.RealSeconds(seconds);
    }

    /// <param name="name">Its texts are "guide.NAME.title" and "guide.NAME.text".</param>
    static SceneObject Panel(string name, AssetRef<Sprite> icon, Swatch swatch)
    {
        var picture = NoticeDialogs.Lit(icon, swatch)
            .ByShape((it, wide) => it.Pinned(
                wide ? Alignment.Top : Alignment.Left, wide ? 0 : Picture * 0.75f, wide ? -Picture * 0.85f : 0));
        var words = Ui.Column(gap: Theme.Lift,
                Ui.Title($"guide.{name}.title", Theme.ButtonText).Filling(),
                Ui.Paragraph($"guide.{name}.text", Theme.LabelText).Filling())
            .Named("Words").Sized(0)
            .ByShape(
                tall => tall.Stretched(Picture * 1.4f, Theme.Margin, Theme.Gap, Theme.Gap).Aligned(Alignment.Centre),
                wide => wide.Stretched(Theme.Margin, Theme.Margin, Picture * 1.6f, Theme.Gap).Aligned(Alignment.Top));
        return Ui.Panel(Theme.Slate).Named(name).Holding(picture, words);
    }
}
