/*
 * Builds a notice popup through NoticeDialogs.About and adds no behaviour of its own to
 * NoticePopup.
 */
namespace Screens;

/// <summary>Says where advertisements are switched off.</summary>
[Dormant]
public sealed class RemoveAdsOffer : NoticePopup
{
    public static SceneObject Build() => NoticeDialogs.About(
        PopupType.RemoveAdsOffer, new RemoveAdsOffer(), "removeAds", "icons/no-ads", Theme.Purple, ribbon: Theme.Purple);
}
