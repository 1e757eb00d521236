using ActionKit;
using Game;

namespace Content;

// Popups and screens as the game's managers open them: each carries its script, and comes and goes with motion.
public static partial class Ui
{
    /// <summary>
    /// A framed popup. Its cross, its dimmer and the back key close it, through <see cref="GUIPopup.CloseButton_OnClick"/>.
    /// </summary>
    /// <param name="script">Stands after the content, so that its fields can name parts of it.</param>
    public static SceneObject Popup(PopupType type, string titleTerm, SceneObject content, GUIPopup script,
        Swatch? ribbon = null, bool closable = true, float width = 920)
    {
        script.TouchBlockerCanClose |= closable;
        return Popup(titleTerm, content, ribbon, closable, width).RunBy(script, type);
    }

    /// <summary>The same without a frame. A button named <see cref="Close"/> is its close button.</summary>
    public static SceneObject Overlay(PopupType type, SceneObject content, GUIPopup script) => Overlay(content).RunBy(script, type);

    /// <summary>A full screen, which fades in and out.</summary>
    public static SceneObject Screen(ScreenType type, SceneObject content, GUIScreen script)
    {
        var screen = Canvas(type.ToString()).With(new UiGroup()).As(out UiGroup group).Holding(content);
        var fade = screen.Add(new FeedbackPlayer(new AlphaFeedback { Target = group, From = 0, To = 1 }) { Unscaled = true });
        script.Type = type;
        script.ShowScreenPlayers = [fade];
        script.HideScreenPlayers = [fade];
        return screen.With(script);
    }

    static SceneObject RunBy(this SceneObject popup, GUIPopup script, PopupType type)
    {
        const float ExitSeconds = 0.16f;
        var arrival = popup.Children[^1].Require<Arrival>();
        var entry = new FeedbackPlayer(new SoundFeedback("sounds/popup-open")) { Unscaled = true };
        var exit = new FeedbackPlayer(
            new ScaleFeedback { Target = arrival.Transform, From = new(arrival.FromScale), To = Vector3.One, Seconds = ExitSeconds },
            new AlphaFeedback { Target = arrival.Fading, From = 0, To = 1, Seconds = ExitSeconds },
            // Played in reverse, what comes last comes first.
            new SoundFeedback("sounds/popup-close") { Delay = ExitSeconds })
        { Unscaled = true };

        script.Type = type;
        script.TouchBlocker ??= popup.Find(Blocker)?.Get<Button>();
        if (script.TouchBlockerCanClose) script.TouchBlocker?.Object.Sounding(ClickSound);
        script.CloseButton ??= popup.Find(Close)?.Get<Button>();
        popup.Get<FocusScope>()?.Exit = script.CloseButton;
        script.ShowScreenPlayers = [entry, .. script.ShowScreenPlayers];
        script.HideScreenPlayers = [exit, .. script.HideScreenPlayers];

        // It is switched off only while the popup comes and goes, and must not flash grey then.
        script.CloseButton?.Get<ButtonLook>()?.GreysWhenOff = false;
        return popup.Named(type.ToString()).With(entry).With(exit).With(script);
    }
}
