using System.Diagnostics;
using System.Text.Json;

namespace Benchmarks;

/// <summary>Runs a benchmark again where none of its code has run before, and no other has left anything in memory.</summary>
static class FreshProcess
{
    const string Variable = "CORVALT_BENCH_ARGUMENT";

    /// <summary>The first line of a benchmark. In a fresh process it does the work, answers and quits; elsewhere it does nothing.</summary>
    public static void Serve<T>(Func<string, T> work)
    {
        if (Environment.GetEnvironmentVariable(Variable) is not { } argument) return;
        Console.Write(JsonSerializer.Serialize(work(argument)));
        Environment.Exit(0);
    }

    /// <summary>What the benchmark's <see cref="Serve"/> makes of the argument.</summary>
    public static T Ask<T>(IBenchmark benchmark, string argument)
    {
        string program = Environment.ProcessPath!;
        string[] arguments = Path.GetFileNameWithoutExtension(program) == "dotnet"
            ? [typeof(FreshProcess).Assembly.Location, benchmark.Name]
            : [benchmark.Name];
        using var child = Process.Start(new ProcessStartInfo(program, arguments)
        {
            Environment = { [Variable] = argument },
            RedirectStandardOutput = true,
        })!;
        string lastLine = child.StandardOutput.ReadToEnd().Split('\n')[^1];
        child.WaitForExit();
        return child.ExitCode == 0
            ? JsonSerializer.Deserialize<T>(lastLine)!
            : throw new ToolException($"The fresh process of \"{benchmark.Name}\" failed.");
    }
}
