/*
 * Tells the player that gems or coins are short and offers a button to the popup that has more.
 * The base class builds the notice and handles the button; each subclass supplies the popup to
 * lead to, the look, and a signal raised on leaving.
 */
namespace Screens;

/// <summary>A price exceeds the balance. It offers the way to the popup that has more of the currency.</summary>
public abstract class NotEnoughPopup(PopupType source) : NoticePopup
{
    const float MoreWidth = 440;

    internal SceneObject MoreButton = null!;

    protected SceneObject Build(PopupType type, string name, AssetRef<Sprite> icon, Swatch light)
    {
        // Must be made before the refusal below, which places it as the way on.
        Ui.Button($"notice.{name}.more", Theme.Green).Named("More").Wide(MoreWidth)
            .Calls<NotEnoughPopup>(it => it.OnMoreButtonClicked()).As(out MoreButton);
        return NoticeDialogs.Refusal(type, this, name, icon, light, wayOn: MoreButton);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        // If the source is already open, there is nowhere to lead, so the button is hidden; this
        // is judged at each activation.
        MoreButton.Active = !GUIManager.IsPopupOpen(source);
    }

    void OnMoreButtonClicked()
    {
        // A press while the popup counts as hidden neither closes it again nor opens the source.
        if (IsHidden) return;
        OnBackButtonClicked();
        GUIManager.ShowPopupOnce(source);
    }
}

public sealed class NotEnoughGemsPopup() : NotEnoughPopup(PopupType.GemsPopup)
{
    /// <summary>It is leaving: the shop, which dimmed itself for it, may brighten again.</summary>
    public static Signal IncreaseLight { get; } = new();

    public static SceneObject Build() =>
        new NotEnoughGemsPopup().Build(PopupType.NotEnoughGemsPopup, "noGems", "icons/gems", Theme.Green);

    /// <summary>
    /// Each subclass raises its own static signal, so a listener for gems hears nothing when the
    /// coins notice leaves.
    /// </summary>
    protected override void OnLeaving() => IncreaseLight.Raise();
}

public sealed class NotEnoughCoinsPopup() : NotEnoughPopup(PopupType.CoinsPopup)
{
    /// <inheritdoc cref="NotEnoughGemsPopup.IncreaseLight"/>
    [Dormant] public static Signal IncreaseLight { get; } = new();

    public static SceneObject Build() =>
        new NotEnoughCoinsPopup().Build(PopupType.NotEnoughCoinsPopup, "noCoins", "icons/coins", Theme.Yellow);

    protected override void OnLeaving() => IncreaseLight.Raise();
}
