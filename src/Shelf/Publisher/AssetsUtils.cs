namespace OrvennaGames.PlexaCore;

/// <summary>Loads what is packed with the program by its path, and keeps it whoever else releases it.</summary>
public static class AssetsUtils
{
    static readonly Dictionary<(string Path, Type Type), object> map = [];
    static int launch;

    public static T? TryGetAsset<T>(string path) where T : class
    {
        // Another engine of the same process has another catalogue.
        if (launch != App.Launch) map.Clear();
        launch = App.Launch;

        if (map.TryGetValue((path, typeof(T)), out var known)) return (T)known;
        return Assets.Has<T>(path) ? (T)(map[(path, typeof(T))] = Assets.Load<T>(path)) : null;
    }

    /// <exception cref="ContentException">Nothing of that type has the path.</exception>
    public static T GetAsset<T>(string path) where T : class
    {
        if (TryGetAsset<T>(path) is { } asset) return asset;
        string message = $"Resource {path} not found!";
        Log.Warning(message);
        throw new ContentException(message);
    }
}
