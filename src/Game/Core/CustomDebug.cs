namespace Game;

/// <summary>Log lines that only development builds write. What a player's log must show too goes to <see cref="Engine.Log"/>.</summary>
public static class CustomDebug
{
    public static bool Enable => App.IsDevelopment;

    public static void Log(object? message) => Write(Engine.Log.Info, message);
    public static void LogWarning(object? message) => Write(Engine.Log.Warning, message);
    public static void LogError(object? message) => Write(Engine.Log.Error, message);

    static void Write(Action<string, object?> write, object? message)
    {
        if (Enable) write(message?.ToString() ?? "null", null);
    }
}
