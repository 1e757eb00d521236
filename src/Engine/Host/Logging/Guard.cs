namespace Engine;

/// <summary>Calls other people's code so that its fault is logged and stops nothing else.</summary>
public static class Guard
{
    /// <summary>The argument is handed through so that a static lambda serves and no garbage is made.</summary>
    public static void Run<T>(Action<T> callback, T argument, object? context = null)
    {
        try
        {
            callback(argument);
        }
        catch (Exception error)
        {
            Log.Exception(error, context);
        }
    }
}
