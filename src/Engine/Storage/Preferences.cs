using Newtonsoft.Json;

namespace Engine;

/// <summary>One flat store of small values. A key holds one value; asked for as another type it gives the default.</summary>
public static class Preferences
{
    const string FileName = "preferences.json";

    static Store store = new();
    static bool changed;
    static JointSave? lastSave;

    /// <summary>What this start had to repair, if anything.</summary>
    public static LoadIncident? Incident { get; private set; }

    public static bool HasFile => Files.Exists(FileName);

    /// <summary>The file or its backup is behind the store.</summary>
    public static bool IsDirty => changed || lastSave is { IsDone: false } or { HasBackups: false };

    /// <summary>
    /// Set by whoever keeps files that the values belong with. <see cref="Save"/> then only calls this,
    /// and the values reach the disk through <see cref="AddTo"/>.
    /// </summary>
    public static Action? RequestJointSave { get; set; }

    public static bool Has(string key) => store.Ints.ContainsKey(key) || store.Floats.ContainsKey(key) || store.Strings.ContainsKey(key);

    /// <summary>Every text in the store, whatever its key.</summary>
    public static IEnumerable<string> Texts => store.Strings.Values;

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

    /// <summary>The next save writes the file even if no value has changed.</summary>
    public static void MarkAsDirty() => changed = true;

    /// <summary>Also on pause and at quit. A failure is logged, leaves the last file whole, and is made up by the next save.</summary>
    public static void Save()
    {
        if (!IsDirty) return;
        if (RequestJointSave is { } request) request();
        else SaveAlone();
    }

    /// <summary>Hands the values as they are now to the save, if they are dirty.</summary>
    public static void AddTo(JointSave save)
    {
        if (!IsDirty) return;
        save.Write(FileName, ProfileJson.Encode(store));
        changed = false;
        lastSave = save;
    }

    internal static void Reset()
    {
        lastSave = null;
        RequestJointSave = null;
        try
        {
            (var stored, Incident) = new FileLoader<Store>(nameof(Preferences), FileName, ProfileJson.Read<Store>).Load();
            store = stored ?? new();
            changed = stored is not null && !JointSave.IsBackedUp(FileName);
        }
        catch (UnreadableSaveException error)
        {
            throw new DataFolderException(Files.Folder, error);
        }
    }

    static void SaveAlone()
    {
        var save = new JointSave();
        AddTo(save);
        try
        {
            while (!save.IsDone) save.Step();
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            Log.Error($"{FileName} could not be saved: {error.Message}");
        }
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
