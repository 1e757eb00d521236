using System.Diagnostics;

namespace Corvalt.Tests;

/// <summary>The real program in a process of its own.</summary>
sealed class RunningProgram : IDisposable
{
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    readonly Process process;
    readonly Task<string> output, complaints;

    public RunningProgram(string[] args, params (string Name, string? Value)[] environment)
    {
        // Under "nohup" the tests ignore a hang-up, and their children would do the same.
        string[] command = OperatingSystem.IsLinux() ? ["env", "--default-signal=HUP", "dotnet"] : ["dotnet"];
        var start = new ProcessStartInfo(command[0], [.. command[1..], typeof(Launcher).Assembly.Location, .. args])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        foreach (var (name, value) in environment) start.Environment[name] = value;
        process = Process.Start(start)!;
        output = process.StandardOutput.ReadToEndAsync();
        complaints = process.StandardError.ReadToEndAsync();
    }

    /// <summary>Only on X11 may a window open on a test's thread, and only there can a test tell that there is a screen.</summary>
    public static void NeedScreen() =>
        Assert.SkipUnless(OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") is [_, ..], "Needs an X display.");

    public static void WaitUntil(Func<bool> done) => Assert.True(SpinWait.SpinUntil(done, Patience), "It did not happen.");

    /// <summary>Waits until the log of the game that plays in that folder has such a line.</summary>
    public static void AwaitLine(string dataFolder, string text)
    {
        string log = Path.Combine(dataFolder, LogFile.Name);
        WaitUntil(() => File.Exists(log) && File.ReadAllText(log).Contains(text));
    }

    public void Send(string signal) => Process.Start("bash", ["-c", $"kill -{signal} {process.Id}"]).WaitForExit();

    public bool HasEnded(TimeSpan within) => process.WaitForExit(within);

    public (int Code, string Output, string[] Complaints) End()
    {
        Assert.True(HasEnded(Patience), "The program did not end.");
        return (process.ExitCode, output.Result, complaints.Result.Split('\n', StringSplitOptions.RemoveEmptyEntries));
    }

    public void Dispose()
    {
        process.Kill();
        process.Dispose();
    }
}
