using System.Diagnostics;
using Newtonsoft.Json;

namespace Publisher.AssetLinks;

/// <summary>The path of each asset identifier, out of the streaming file "guids". The file is tried once.</summary>
public static class GUIDMapper
{
    const string FileName = "guids";

    static Dictionary<string, string?> guidMap = [];
    static bool isParse;

    public static void RuntimeInitialize() => Parse();

    public static void Parse()
    {
        if (isParse) return;
        isParse = true;
        string path = PathUtils.GetStreamingAssetsFile(FileName);
        var watch = Stopwatch.StartNew();
        try
        {
            guidMap = CompactJson.Read<Dictionary<string, string?>>(File.ReadAllText(path)) ?? [];
            Debug(Log.Info, $"GUIDMapper.Parse by : {watch.Elapsed.TotalMilliseconds:f10} milliseconds for {guidMap.Count}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Debug(Log.Error, $"GUIDMapper.Error can't find file : {path}");
        }
        catch (JsonException error)
        {
            Log.Error($"{path}: expected an object of identifiers and paths. {error.Message}");
        }
    }

    /// <summary>Empty for an unknown identifier.</summary>
    public static string GUIDToAssetPath(string identifier)
    {
        Parse();
        if (guidMap.GetValueOrDefault(identifier) is { } path) return path;
        Debug(Log.Info, $"GUIDMapper.Log can't find path for Guid : {identifier}");
        return "";
    }

    internal static void Forget()
    {
        guidMap = [];
        isParse = false;
    }

    static void Debug(Action<string, object?> write, string line)
    {
        if (App.IsDevelopment) write(line, null);
    }
}
