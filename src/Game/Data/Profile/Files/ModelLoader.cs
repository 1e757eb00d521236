using Newtonsoft.Json;

namespace Game;

/// <summary>What a damaged or half-saved file cost the player, from nothing to all of it.</summary>
public enum LoadOutcome
{
    /// <summary>An interrupted save was finished.</summary>
    Completed,

    /// <summary>The backup stood in, which was as new as the file.</summary>
    Restored,

    /// <summary>The backup stood in, and may have been older, as an earlier version of the game left it.</summary>
    RolledBack,

    /// <summary>No version could be read; the model starts anew.</summary>
    Lost,
}

/// <summary>One model that did not load as usual, and where its damaged file lies now, if there was one.</summary>
public sealed record LoadIncident(string ModelName, LoadOutcome Outcome, string? KeptFile = null);

/// <summary>The disk will not hand out a model's file. Starting anew would soon overwrite it, so the game must not start.</summary>
public sealed class UnreadableSaveException(string modelName, Exception cause)
    : IOException($"The file of {modelName} cannot be read: {cause.Message}", cause)
{
    public string ModelName => modelName;
}

/// <summary>Raised while models load, with the short name of the model and a word for analytics.</summary>
public static class ModelControllerEvents
{
    public static Signal<string, string> OnSaveRecovery { get; } = new();
    public static Signal<string, string> OnSaveCorruption { get; } = new();

    public static void InvokeSaveRecovery(string modelName, string sourceType) => OnSaveRecovery.Raise(modelName, sourceType);
    public static void InvokeSaveCorruption(string modelName, string reason) => OnSaveCorruption.Raise(modelName, reason);
}

/// <summary>Finds the newest whole version of a model, puts its files in order and keeps what is damaged aside.</summary>
/// <param name="isDoubtful">Tells whether a model holds what the game never writes. It may spoil the model.</param>
sealed class ModelLoader(ModelFile file, Predicate<Model> isDoubtful)
{
    public const string AsideExtension = ".corrupted";

    string? keptFile;

    string Name => file.Type.Name;

    /// <summary>No model where a new one is needed.</summary>
    /// <exception cref="UnreadableSaveException">The main file is there but cannot be read.</exception>
    public (Model? Model, LoadIncident? Incident) Load()
    {
        bool hasMain = Files.Exists(file.Main);
        if (!hasMain && ReadSpare(file.Temp) is { } newest)
        {
            Files.Attempt(() => Files.Move(file.Temp, file.Main));
            Recovered($"Recovered {Name} from temp file", "temp_file");
            return (newest, Incident(LoadOutcome.Completed));
        }
        file.DeleteTemp();

        bool readsMain = hasMain && !(ModelFile.IsEmpty(file.Main) && Files.Exists(file.Backup));
        if (readsMain && ReadMain() is { } model) return (model, null);
        if (hasMain) SetAside(file.Main);

        if (ReadSpare(file.Backup) is { } older)
        {
            RestoreBackup(afterCorruption: readsMain);
            return (older, Incident(LoadOutcome.Restored));
        }

        bool hasBackup = Files.Exists(file.Backup);
        if (hasBackup) SetAside(file.Backup);
        return (null, hasMain || hasBackup ? Incident(LoadOutcome.Lost) : null);
    }

    Model? ReadMain()
    {
        string json = MainText();
        if (string.IsNullOrWhiteSpace(json)) return Corrupted($"{Name} save file is empty!", "empty_file");
        try
        {
            var model = Parse(json);
            if (model is null) return Corrupted($"Deserialized {Name} is null", "null_after_deserialize");
            return HasBetterBackup(json) ? Corrupted($"{Name} holds an impossible number", "impossible_number") : model;
        }
        catch (JsonException error)
        {
            return Corrupted($"Failed to parse {Name} JSON: {error.Message}", "json_parse_error");
        }
    }

    /// <summary>Where the backup is no better, the game goes on with this file and replaces the value alone.</summary>
    bool HasBetterBackup(string json) =>
        isDoubtful(Parse(json)!) && ReadSpare(file.Backup) is { } older && !isDoubtful(older);

    string MainText()
    {
        try
        {
            return Files.ReadAll(file.Main);
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            throw new UnreadableSaveException(Name, error);
        }
    }

    Model? ReadSpare(string path)
    {
        try
        {
            return Files.Exists(path) ? Parse(Files.ReadAll(path)) : null;
        }
        catch (Exception error) when (error is JsonException || Files.IsFailure(error))
        {
            if (path == file.Backup) Log.Warning($"[SaveRecovery] Backup restoration failed for {Name}: {error.Message}");
            return null;
        }
    }

    Model? Parse(string json) => (Model?)ProfileJson.ReadFile(json, file.Type);

    void RestoreBackup(bool afterCorruption)
    {
        try
        {
            file.RestoreBackup();
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            // The model is in memory and the backup stays, so the game can go on even on a full disk.
            Log.Warning($"[SaveRecovery] Failed to recover {Name} from backup: {error.Message}");
            file.DeleteTemp();
        }
        if (afterCorruption)
            Recovered($"Restored {Name} from backup after main file corruption. Corrupted file: {keptFile}", "backup_after_corruption");
        else Recovered($"Recovered {Name} from backup file", "backup");
    }

    void SetAside(string path)
    {
        if (!Files.Attempt(() => Files.Move(path, path + AsideExtension))) return;
        keptFile ??= path + AsideExtension;
        Log.Warning($"[SaveCorruption] The damaged file of {Name} was set aside: {path + AsideExtension}");
    }

    LoadIncident Incident(LoadOutcome outcome) => new(Name, outcome, keptFile);

    void Recovered(string text, string source)
    {
        Log.Warning($"[SaveRecovery] {text}");
        ModelControllerEvents.InvokeSaveRecovery(Name, source);
    }

    Model? Corrupted(string text, string reason)
    {
        Log.Warning($"[SaveCorruption] {text}");
        ModelControllerEvents.InvokeSaveCorruption(Name, reason);
        return null;
    }
}
