namespace Game;

public static class HudExtensions
{
    extension(ReviveWithGemsButton button)
    {
        public void SetInteractable(bool interactable) => button.Button.Interactable = interactable;
    }

    extension(RefillIndicator indicator)
    {
        public void SetSize(float size) => (indicator.RootRectTransform.Width, indicator.RootRectTransform.Height) = (size, size);
    }
}
