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
        var start = new ProcessStartInfo("dotnet", [typeof(Launcher).Assembly.Location, .. args])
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

    public void Send(string signal) => Process.Start("bash", ["-c", $"kill -{signal} {process.Id}"]).WaitForExit();

    public (int Code, string Output, string[] Complaints) End()
    {
        Assert.True(process.WaitForExit(Patience), "The program did not end.");
        return (process.ExitCode, output.Result, complaints.Result.Split('\n', StringSplitOptions.RemoveEmptyEntries));
    }

    public void Dispose()
    {
        process.Kill();
        process.Dispose();
    }
}
