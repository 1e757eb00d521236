using System.Diagnostics;

namespace Corvalt.Tests;

/// <summary>
/// An X server for one test, which may hang it or end it. The games of other tests never take the focus there, without which a game rests.
/// </summary>
sealed class OwnDisplay : IDisposable
{
    const string Server = "/usr/bin/Xvfb";

    readonly Process server;

    public OwnDisplay()
    {
        Assert.SkipUnless(File.Exists(Server), "Needs an X server of its own.");
        server = Process.Start(new ProcessStartInfo(Server, "-displayfd 1 -screen 0 1920x1080x24") { RedirectStandardOutput = true })!;
        Name = $":{server.StandardOutput.ReadLine()}";
    }

    public string Name { get; }

    public void Hang() => Process.Start("kill", ["-STOP", $"{server.Id}"]).WaitForExit();

    /// <summary>As when its cable is pulled.</summary>
    public void GoAway() => server.Kill();

    public void Dispose()
    {
        GoAway();
        server.Dispose();
    }
}
