namespace Engine;

public enum LogLevel { Info, Warning, Error }

/// <param name="Context">What the line is about, as text.</param>
public sealed record LogLine(LogLevel Level, string Text, string? Context = null, Exception? Cause = null)
{
    public override string ToString() =>
        $"{Level.ToString().ToLowerInvariant()}: {Text}{(Context is null ? "" : $" ({Context})")}"
        + (Cause is null or ContentException ? "" : $"\n{Cause}");
}

/// <summary>Always written, from any thread. The program sends the lines to the console and a file; a test reads them.</summary>
public static class Log
{
    static readonly Lock gate = new();

    public static Signal<LogLine> Written { get; } = new();

    public static void Info(string text, object? context = null) => Write(LogLevel.Info, text, context);
    public static void Warning(string text, object? context = null) => Write(LogLevel.Warning, text, context);
    public static void Error(string text, object? context = null) => Write(LogLevel.Error, text, context);

    /// <summary>In words of one's own; the cause brings the stack.</summary>
    public static void Warning(string text, Exception cause) => Write(LogLevel.Warning, text, null, cause);

    /// <inheritdoc cref="Warning(string, Exception)"/>
    public static void Error(string text, Exception cause) => Write(LogLevel.Error, text, null, cause);

    public static void Exception(Exception error, object? context = null) => Write(LogLevel.Error, error.Message, context, error);

    static void Write(LogLevel level, string text, object? context, Exception? cause = null)
    {
        lock (gate) Written.Raise(new LogLine(level, text, context?.ToString(), cause));
    }
}
