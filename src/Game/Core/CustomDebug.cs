namespace Game;

/// <summary>Log lines that only development builds write. What a player's log must show too goes to <see cref="Engine.Log"/>.</summary>
public static class CustomDebug
{
    public static bool Enable => App.IsDevelopment;

    public static void Log(object? message, object? context = null) => Write(Engine.Log.Info, message, context);
    public static void LogWarning(object? message, object? context = null) => Write(Engine.Log.Warning, message, context);
    public static void LogError(object? message, object? context = null) => Write(Engine.Log.Error, message, context);

    static void Write(Action<string, object?> write, object? message, object? context)
    {
        if (Enable) write(message?.ToString() ?? "null", context);
    }
}
