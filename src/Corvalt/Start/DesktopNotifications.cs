using System.ComponentModel;
using System.Diagnostics;

namespace Corvalt;

/// <summary>The desktop's own notifications, through its <c>notify-send</c>. Where there is none, nothing is shown.</summary>
static class DesktopNotifications
{
    public static void Show(Notification notification)
    {
        try
        {
            // No shell reads the text, and after "--" it cannot be taken for an option.
            Process.Start("notify-send", [$"--app-name={GameWindow.Title}", "--", GameWindow.Title, notification.Text]).Dispose();
        }
        catch (Win32Exception)
        {
            Log.Info($"A reminder was not shown, as this desktop has no notify-send: {notification.Text}");
        }
    }
}
