namespace Publisher.AssetLinks;

/// <summary>A reference to something that can be loaded.</summary>
public abstract class Asset : IDisposable
{
    public abstract bool IsLoaded { get; }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        Unload();
    }

    public virtual void Load() { }
    public virtual void LoadAsync(Action? completed) { }
    public virtual void Unload() { }
    public virtual Asset Copy() => this;
}

/// <summary>A reference whose file is read by a request, out of the streaming folder beside the program.</summary>
public abstract class StreamedAsset : Asset
{
    public const string STREAMING_ASSETS_FOLDER = "StreamingAssets/";

    private protected FileRequest? loadedRequest;

    public abstract string FullPath { get; }
    public abstract string StreamingAssetPath { get; }

    /// <summary>The address that the file would have inside a package.</summary>
    public string CachedWWWStreamingAssetPath => field ??=
        StreamingAssetPath.Length == 0 ? "" : PathUtils.AppendWwwJarPrefix(PathUtils.AppendWwwFilePrefix(StreamingAssetPath));

    public override bool IsLoaded => loadedRequest is { Error: null };

    public FileRequest? GetRequest() => loadedRequest;

    /// <summary>Calls back at once when it is loaded, else in a later frame.</summary>
    public void GetRequestAsync(Action<FileRequest>? callback)
    {
        if (IsLoaded) callback?.Invoke(loadedRequest!);
        else LoadAsync(callback);
    }

    /// <summary>Reads the file anew. A failure is told in <see cref="FileRequest.Error"/>.</summary>
    public void LoadAsync(Action<FileRequest>? callback) => Read(callback).Forget();

    /// <summary>None when the path does not lead through that folder.</summary>
    private protected string? PathBelow(string folder) =>
        FullPath.IndexOf(folder, StringComparison.Ordinal) is >= 0 and var at ? FullPath[(at + folder.Length)..] : null;

    private protected string? PathInStreamingFolder() =>
        PathBelow(STREAMING_ASSETS_FOLDER) is { } inside ? Path.Join(PathUtils.GetDataRoot(), inside) : null;

    async Task Read(Action<FileRequest>? callback)
    {
        await Tasks.NextFrame();
        loadedRequest = await FileRequest.Read(StreamingAssetPath);
        callback?.Invoke(loadedRequest);
    }
}
