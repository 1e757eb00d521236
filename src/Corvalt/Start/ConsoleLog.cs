namespace Corvalt;

/// <summary>Shows the log on the console and remembers whether anything went wrong.</summary>
public sealed class ConsoleLog : IDisposable
{
    public ConsoleLog() => Log.Written += Show;

    public bool SawError { get; private set; }

    public void Dispose() => Log.Written -= Show;

    void Show(LogLine line)
    {
        SawError |= line.Level == LogLevel.Error;
        (line.Level == LogLevel.Info ? Console.Out : Console.Error).WriteLine(line);
    }
}
