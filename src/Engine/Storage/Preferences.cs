using Newtonsoft.Json;

namespace Engine;

/// <summary>One flat store of small values. A key holds one value; asked for as another type it gives the default.</summary>
public static class Preferences
{
    const string FileName = "preferences.json", TempName = FileName + ".tmp", AsideName = FileName + ".corrupted";

    static Store store = new();
    static bool changed;

    /// <summary>Where the file lies that this start could not read, if there was one: the store has begun empty.</summary>
    public static string? KeptFile { get; private set; }

    public static bool Has(string key) => store.Ints.ContainsKey(key) || store.Floats.ContainsKey(key) || store.Strings.ContainsKey(key);

    public static int GetInt(string key, int fallback = 0) => store.Ints.GetValueOrDefault(key, fallback);
    public static float GetFloat(string key, float fallback = 0) => store.Floats.GetValueOrDefault(key, fallback);
    public static string GetString(string key, string fallback = "") => store.Strings.GetValueOrDefault(key) ?? fallback;

    public static void SetInt(string key, int value) => Set(store.Ints, key, value);
    public static void SetFloat(string key, float value) => Set(store.Floats, key, value);
    public static void SetString(string key, string? value) => Set(store.Strings, key, value ?? "");

    public static void Delete(string key) => changed |= store.Ints.Remove(key) | store.Floats.Remove(key) | store.Strings.Remove(key);

    public static void DeleteAll()
    {
        store = new Store();
        changed = true;
    }

    /// <summary>Also on pause and at quit. A failure is logged, leaves the last file whole, and is made up by the next save.</summary>
    public static void Save()
    {
        if (!changed) return;
        try
        {
            Files.WriteAll(TempName, ProfileJson.Write(store));
            Files.Move(TempName, FileName);
            changed = false;
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            Log.Error($"{FileName} could not be saved: {error.Message}");
        }
    }

    internal static void Reset()
    {
        store = new Store();
        changed = false;
        KeptFile = null;
        if (!Files.Exists(FileName)) return;
        try
        {
            store = ProfileJson.Read<Store>(Files.ReadAll(FileName)) ?? throw new JsonException("It is empty.");
        }
        catch (Exception error) when (error is JsonException || Files.IsFailure(error))
        {
            SetAside(error.Message);
        }
    }

    static void SetAside(string reason)
    {
        try
        {
            Files.Move(FileName, AsideName);
            KeptFile = Path.Combine(Files.Folder, AsideName);
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            throw new DataFolderException(Files.Folder, error);
        }
        Log.Warning($"{FileName} could not be read and was set aside as {AsideName}: {reason}");
    }

    static void Set<T>(Dictionary<string, T> values, string key, T value) where T : IEquatable<T>
    {
        if (values.TryGetValue(key, out var old) && value.Equals(old)) return;
        Delete(key);
        values[key] = value;
        changed = true;
    }

    sealed class Store
    {
        [JsonRequired] public Dictionary<string, int> Ints = [];
        [JsonRequired] public Dictionary<string, float> Floats = [];
        [JsonRequired] public Dictionary<string, string> Strings = [];
    }
}
