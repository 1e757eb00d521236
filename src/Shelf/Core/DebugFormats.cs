/*
 * Adds two kinds of log call to CustomDebug. Those with a context go through Write, which checks
 * the Enable switch itself and hands the text to the engine's log. Those with a format build their
 * text in Format and pass it to CustomDebug's own one-argument methods.
 */
namespace Game;

/// <summary>Lines with a format or a context, which only development builds write.</summary>
public static class DebugFormats
{
    extension(CustomDebug)
    {
        public static void Log(object? message, object? context) => Write(Engine.Log.Info, message, context);
        public static void LogWarning(object? message, object? context) => Write(Engine.Log.Warning, message, context);
        public static void LogError(object? message, object? context) => Write(Engine.Log.Error, message, context);

        public static void LogFormat(string format, params object?[] arguments) => CustomDebug.Log(Format(format, arguments));
        public static void LogWarningFormat(string format, params object?[] arguments) => CustomDebug.LogWarning(Format(format, arguments));
        public static void LogErrorFormat(string format, params object?[] arguments) => CustomDebug.LogError(Format(format, arguments));
    }

    static void Write(Action<string, object?> write, object? message, object? context)
    {
        if (CustomDebug.Enable) write(message?.ToString() ?? "null", context);
    }

    static string Format(string format, object?[] arguments)
    {
        try
        {
            // While logging is off the pattern comes back unfilled, which spares the arguments'
            // conversion to text, though callers still evaluate them.
            return CustomDebug.Enable ? string.Format(format, arguments) : format;
        }
        catch (FormatException)
        {
            // A slip in a log line must not stop what it reports on.
            return format;
        }
    }
}
