namespace Screens;

/// <summary>Explains that the cards of a battle are drawn anew each time.</summary>
[Dormant]
public sealed class RogneLikeInfoPopup : NoticePopup
{
    public static SceneObject Build() =>
        NoticeDialogs.About(PopupType.RogueLikePopup, new RogneLikeInfoPopup(), "runs", "icons/upgrade", Theme.Purple);
}
