namespace Screens;

/// <summary>A popup that only says what its template says, and closes.</summary>
public class NoticePopup : GUIPopup
{
    /// <summary>It may lie over a stopped battle, and must leave all the same.</summary>
    protected virtual bool LeavesOnRealTime => false;

    public void OnBackButtonClicked()
    {
        if (IsHidden) return;
        OnLeaving();
        Hide(isNeedUnscaledDeltaTime: LeavesOnRealTime);
    }

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    protected virtual void OnLeaving() { }
}

/// <summary>An advertisement or the store needs a connection, and there is none.</summary>
public sealed class ErrorNetworkPopup : NoticePopup
{
    public static SceneObject Build() =>
        NoticeDialogs.Refusal(PopupType.ErrorNetworkPopup, new ErrorNetworkPopup(), "noNetwork", "icons/network", Theme.Cyan);

    protected override bool LeavesOnRealTime => true;
}

/// <summary>There is no advertisement to show.</summary>
public sealed class NoAdvertisingPopup : NoticePopup
{
    public static SceneObject Build() =>
        NoticeDialogs.Refusal(PopupType.NoAdvertisingPopup, new NoAdvertisingPopup(), "noAd", "icons/video", Theme.Blue);

    protected override bool LeavesOnRealTime => true;
}

/// <summary>Explains how an ordinary battle goes.</summary>
[Dormant]
public sealed class ArcadeInfoPopup : NoticePopup
{
    public static SceneObject Build() =>
        NoticeDialogs.About(PopupType.ArcadeInfoPopup, new ArcadeInfoPopup(), "battles", "icons/swords", Theme.Orange);
}

/// <summary>Explains the sphere that shields a base.</summary>
[Dormant]
public sealed class ForceShieldInfoPopup : NoticePopup
{
    public static SceneObject Build() =>
        NoticeDialogs.About(PopupType.ForceShieldInfoPopup, new ForceShieldInfoPopup(), "shield", "icons/base", Theme.Cyan);
}
