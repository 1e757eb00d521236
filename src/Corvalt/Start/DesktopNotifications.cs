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
            Process.Start(Command(notification))?.Dispose();
        }
        catch (Win32Exception)
        {
            Log.Info($"A reminder was not shown, as this desktop has no notify-send: {notification.Text}");
        }
    }

    /// <summary>No shell reads the text, and after "--" it cannot be taken for an option.</summary>
    public static ProcessStartInfo Command(Notification notification) =>
        new("notify-send", [$"--app-name={GameWindow.Title}", "--", GameWindow.Title, notification.Text]);
}
