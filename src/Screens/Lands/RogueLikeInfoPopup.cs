namespace Screens;

/// <summary>Explains that the cards of a battle are drawn anew each time.</summary>
[Dormant]
public sealed class RogueLikeInfoPopup : NoticePopup
{
    public static SceneObject Build() =>
        NoticeDialogs.About(PopupType.RogueLikeInfoPopup, new RogueLikeInfoPopup(), "runs", "icons/upgrade", Theme.Purple);
}
