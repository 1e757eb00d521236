namespace Publisher.AssetLinks;

/// <summary>Names a file of the project by its identifier or its path. Making an object of it is left to subclasses.</summary>
public class AssetLink : StreamedAsset
{
    public const string RESOURCE_FOLDER = "Resources/";

    /// <summary>Looked up in <see cref="GUIDMapper"/> when no path was given.</summary>
    public string assetGUID = "";

    protected SceneObject? loadedAsset;

    string? fullPath;

    public AssetLink() { }
    public AssetLink(string path) => fullPath = path;
    public AssetLink(SceneObject asset) => SetAsset(asset);

    public override string FullPath => string.IsNullOrEmpty(fullPath) ? fullPath = GUIDMapper.GUIDToAssetPath(assetGUID) : fullPath;

    public string Name => field ??= PathUtils.RemovePathExtension(FullPath).Split('/')[^1];
    public string ResourcePath => field ??= PathUtils.RemovePathExtension(PathBelow(RESOURCE_FOLDER) ?? "");
    public override string StreamingAssetPath => field ??= PathInStreamingFolder() ?? "";

    public bool IsAssetExists => FullPath.Length > 0;
    public bool IsResource => ResourcePath.Length > 0;
    public bool IsStreamingAsset => StreamingAssetPath.Length > 0;

    public virtual void SetAsset(SceneObject asset) { }

    public SceneObject? GetAsset()
    {
        if (!IsLoaded) Load();
        return IsLoaded ? loadedAsset : null;
    }

    public SceneObject? GetInstance() => CopyOf(GetAsset());

    public void GetAssetAsync(Action<SceneObject?> callback)
    {
        if (IsLoaded) callback(loadedAsset);
        else LoadAsync(() => callback(IsLoaded ? loadedAsset : null));
    }

    public void GetInstanceAsync(Action<SceneObject?> callback) => GetAssetAsync(asset => callback(CopyOf(asset)));

    static SceneObject? CopyOf(SceneObject? asset) => asset is null ? null : Objects.Copy(asset);
}
