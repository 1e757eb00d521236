namespace Game;

/// <summary>Formatted lines that only development builds write.</summary>
public static class DebugFormats
{
    extension(CustomDebug)
    {
        public static void LogFormat(string format, params object?[] arguments) => CustomDebug.Log(Format(format, arguments));
        public static void LogWarningFormat(string format, params object?[] arguments) => CustomDebug.LogWarning(Format(format, arguments));
        public static void LogErrorFormat(string format, params object?[] arguments) => CustomDebug.LogError(Format(format, arguments));
    }

    static string Format(string format, object?[] arguments)
    {
        try
        {
            return CustomDebug.Enable ? string.Format(format, arguments) : format;
        }
        catch (FormatException)
        {
            // A slip in a log line must not stop what it reports on.
            return format;
        }
    }
}
