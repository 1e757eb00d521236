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
        public void SetTimerActive(bool active) => bar.Timer?.Active = active;
    }

    extension(RefillIndicator indicator)
    {
        public void SetSize(float size) => (indicator.UiRect.Width, indicator.UiRect.Height) = (size, size);
    }
}
