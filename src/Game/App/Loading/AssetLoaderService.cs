namespace Game;

/// <summary>Loads assets for the length of a scene: all who ask share one copy, until the next switch lets go of it.</summary>
public static class AssetLoaderService
{
    static int launch;

    /// <summary>How to let go of each asset that this engine has loaded through here, by its address.</summary>
    static Dictionary<string, Action> Held
    {
        get
        {
            if (launch != App.Launch) field.Clear();
            launch = App.Launch;
            return field;
        }
    } = [];

    [Dormant]
    public static Sprite GetSpriteAsset(AssetRef<Sprite> reference) => GetAsset(reference);

    public static Template GetSceneObjectAsset(AssetRef<Template> reference) => GetAsset(reference);

    public static Task<AudioClip> GetAudioClipAssetAsync(AssetRef<AudioClip> reference) => GetAssetAsync(reference);
    public static Task<Sprite> GetSpriteAssetAsync(AssetRef<Sprite> reference) => GetAssetAsync(reference);
    public static Task<Template> GetSceneObjectAssetAsync(AssetRef<Template> reference) => GetAssetAsync(reference);

    /// <summary>What is in use stays usable; the next request builds it anew.</summary>
    public static void ReleaseAllAssets()
    {
        foreach (var release in Held.Values) release();
        Held.Clear();
    }

    static T GetAsset<T>(AssetRef<T> reference) where T : class
    {
        var asset = Assets.Load(reference);
        Held[reference.Address] = () => Assets.Release(reference);
        return asset;
    }

    /// <summary>Ends at once for what is held, else in the next frame.</summary>
    static async Task<T> GetAssetAsync<T>(AssetRef<T> reference) where T : class
    {
        if (!Held.ContainsKey(reference.Address)) await Tasks.NextFrame();
        return GetAsset(reference);
    }
}
