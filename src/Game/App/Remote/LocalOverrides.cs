using System.Text.Json;

namespace Game;

/// <summary>Reads the optional file in the data folder that tunes remote values without a server: one JSON object, key by key.</summary>
static class LocalOverrides
{
    const string FileName = "remote-config.json";

    /// <summary>What is wrong in the file is left out with a warning, so that a slip never keeps the game from starting.</summary>
    public static Dictionary<string, string> Read(Dictionary<string, object> defaults)
    {
        Dictionary<string, string> values = [];
        foreach (var (key, value) in Entries())
        {
            if (Objection(key, value, defaults.GetValueOrDefault(key)) is { } why) Log.Warning($"{FileName}: \"{key}\" is ignored: {why}.");
            else values[key] = value.ToString();
        }
        return values;
    }

    static Dictionary<string, JsonElement> Entries()
    {
        try
        {
            return Files.Exists(FileName) ? JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(Files.ReadAll(FileName)) ?? [] : [];
        }
        catch (Exception error) when (error is JsonException || Files.IsFailure(error))
        {
            Log.Warning($"{FileName} is ignored: expected a JSON object. {error.Message}");
            return [];
        }
    }

    static string? Objection(string key, JsonElement value, object? builtIn) => (builtIn, value.ValueKind) switch
    {
        (null, _) => "there is no such value",
        _ when key is AnalyticsManager.USE_REMOTE_TIMELINE or AnalyticsManager.ADS_OFFER_REWARDS => "only a server can set it",
        (bool, not (JsonValueKind.True or JsonValueKind.False)) => "expected true or false",
        (int, not JsonValueKind.Number) => "expected a number",
        (string, not (JsonValueKind.String or JsonValueKind.Object or JsonValueKind.Array)) => "expected a text",
        _ => null,
    };
}
