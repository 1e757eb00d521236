using Game;

namespace Content;

/// <summary>Questions and short notices, which any screen may open.</summary>
static class NoticePopups
{
    public static PopupList All => new()
    {
        [PopupType.ConfirmPopup] = ConfirmDialog.Build,
    };
}
