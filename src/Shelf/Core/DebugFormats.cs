namespace Game;

/// <summary>Formatted warnings and errors that only development builds write.</summary>
public static class DebugFormats
{
    extension(CustomDebug)
    {
        public static void LogWarningFormat(string format, params object?[] arguments) => CustomDebug.LogWarning(CustomDebug.Format(format, arguments));
        public static void LogErrorFormat(string format, params object?[] arguments) => CustomDebug.LogError(CustomDebug.Format(format, arguments));
    }
}
