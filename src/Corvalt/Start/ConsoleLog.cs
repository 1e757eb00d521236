namespace Corvalt;

/// <summary>Shows the log on the console and remembers whether anything went wrong.</summary>
public sealed class ConsoleLog : IDisposable
{
    /// <summary>An error that comes in every frame must not bury the other lines.</summary>
    const int MostRepeats = 10;

    readonly Dictionary<string, int> errorCounts = [];

    public ConsoleLog() => Log.Written.Add(Show);

    public bool SawError => errorCounts.Count > 0;

    public void Dispose() => Log.Written.Remove(Show);

    void Show(LogLine line)
    {
        if (line.Level == LogLevel.Error)
        {
            int count = errorCounts[line.Text] = errorCounts.GetValueOrDefault(line.Text) + 1;
            if (count > MostRepeats) return;
        }
        (line.Level == LogLevel.Info ? Console.Out : Console.Error).WriteLine(line);
    }
}
