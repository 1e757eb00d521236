using System.ComponentModel;
using System.Diagnostics;

namespace Corvalt;

/// <summary>The player's web browser. Raylib's own way there passes the address through a shell.</summary>
static class Browser
{
    public static void Open(Uri page)
    {
        try
        {
            Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Win32Exception)
        {
            Log.Warning($"No browser could be found to show {page.AbsoluteUri}");
        }
    }
}
