/*
 * Extension members for parts of the battle display, mostly thin forwards to what the elements
 * already have.
 */
namespace Game;

public static class HudExtensions
{
    extension(ReviveWithGemsButton button)
    {
        public void SetInteractable(bool interactable) => button.Button.Interactable = interactable;
    }

    extension(BossBar bar)
    {
        public SceneObject? Timer => bar.Object.Find("Timer");
        // Does nothing on a bar that has no "Timer" object.
        public void SetTimerActive(bool active) => bar.Timer?.Active = active;
    }

    extension(WaveProgressUIElement link)
    {
        /// <param name="duration">Real seconds; at 0 the bar is set at once, and there is no tween.</param>
        public Tween? SetProgress(float value, float duration)
        {
            // Ended before either branch, or a tween still running on the bar would go on writing
            // over the new value.
            Tweens.KillOf(link.Bar);
            if (duration > 0) return link.Bar.TweenValue(value, duration).Unscaled().BindTo(link);
            link.SetProgress(value);
            return null;
        }
    }

    extension(RefillIndicator indicator)
    {
        public void SetSize(float size) => (indicator.UiRect.Width, indicator.UiRect.Height) = (size, size);
    }
}
