namespace Screens;

/// <summary>A price exceeds the balance. It offers the way to the popup that has more of the currency.</summary>
public abstract class NotEnoughPopup(PopupType source) : NoticePopup
{
    public SceneObject MoreButton = null!;

    public void OnMoreButtonClicked()
    {
        if (IsHidden) return;
        OnBackButtonClicked();
        GUIManager.ShowPopupOnce(source);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        MoreButton.Active = !GUIManager.IsPopupOpen(source);
    }
}

public sealed class NotEnoughGemsPopup() : NotEnoughPopup(PopupType.GemsPopup)
{
    /// <summary>It is leaving: the shop, which dimmed itself for it, may brighten again.</summary>
    public static event Action? IncreaseLight;

    protected override void OnLeaving() => IncreaseLight?.Invoke();
}

public sealed class NotEnoughCoinsPopup() : NotEnoughPopup(PopupType.CoinsPopup)
{
    /// <inheritdoc cref="NotEnoughGemsPopup.IncreaseLight"/>
    public static event Action? IncreaseLight;

    protected override void OnLeaving() => IncreaseLight?.Invoke();
}
