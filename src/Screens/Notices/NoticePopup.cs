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
        HideWithClick(LeavesOnRealTime);
    }

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    protected virtual void OnLeaving() { }
}

/// <summary>An advertisement or the store needs a connection, and there is none.</summary>
public sealed class ErrorNetworkPopup : NoticePopup
{
    protected override bool LeavesOnRealTime => true;
}

/// <summary>There is no advertisement to show.</summary>
public sealed class NoAdvertisingPopup : NoticePopup
{
    protected override bool LeavesOnRealTime => true;
}

/// <summary>Explains how an ordinary battle goes.</summary>
public sealed class ArcadeinfoPopup : NoticePopup;

/// <summary>Explains the sphere that shields a base.</summary>
public sealed class ForceShieldInfoPopup : NoticePopup;
