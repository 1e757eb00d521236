namespace ActionKit;

/// <summary>Changes the scene without a loading screen.</summary>
public static class SceneLoader
{
    /// <summary>The old scene lives on until the new one has loaded. An unknown name is an error in the log.</summary>
    public static void Load(string name) => LoadAsync(name).Forget();

    static async Task LoadAsync(string name) => await Scenes.LoadAsync(name);
}
