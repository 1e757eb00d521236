namespace Publisher.AssetLinks;

/// <summary>Names a raw file by its path.</summary>
public sealed class AssetStreaming(string? path) : StreamedAsset
{
    public string Name { get; } = Path.GetFileNameWithoutExtension(path) ?? "";

    public override string FullPath { get; } = path ?? "";

    /// <summary>A path that does not lead through the streaming folder is taken as it is.</summary>
    public override string StreamingAssetPath => field ??= PathInStreamingFolder() ?? FullPath;

    public override void Unload()
    {
        if (!IsLoaded) return;
        loadedRequest!.Dispose();
        loadedRequest = null;
    }
}
