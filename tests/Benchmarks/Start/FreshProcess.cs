using System.Diagnostics;

namespace Benchmarks;

/// <summary>Runs a benchmark again where none of its code has run before. There it writes one figure to the error stream.</summary>
static class FreshProcess
{
    public static double Measure(IBenchmark benchmark, string folderVariable, string folder)
    {
        string program = Environment.ProcessPath!;
        string[] arguments = Path.GetFileNameWithoutExtension(program) == "dotnet"
            ? [typeof(FreshProcess).Assembly.Location, benchmark.Name]
            : [benchmark.Name];
        using var child = Process.Start(new ProcessStartInfo(program, arguments)
        {
            Environment = { [folderVariable] = folder },
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        string answer = child.StandardError.ReadToEnd();
        child.WaitForExit();
        return double.Parse(answer);
    }
}
