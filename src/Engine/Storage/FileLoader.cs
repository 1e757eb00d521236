using Newtonsoft.Json;

namespace Engine;

/// <summary>What a damaged or half-saved file cost the player, from nothing to all of it.</summary>
public enum LoadOutcome
{
    /// <summary>An interrupted save was finished.</summary>
    Completed,

    /// <summary>The backup stood in, which was as new as the file.</summary>
    Restored,

    /// <summary>The backup stood in, and may have been older, as an earlier version of the game left it.</summary>
    RolledBack,

    /// <summary>No version could be read; what the file held starts anew.</summary>
    Lost,

    /// <summary>A later version of the game wrote things into the file that this one had to leave out.</summary>
    Reduced,
}

/// <summary>One model or other file that did not load as usual, and where its damaged file lies now, if there was one.</summary>
public sealed record LoadIncident(string ModelName, LoadOutcome Outcome, string? KeptFile = null);

/// <summary>
/// The disk will not hand out a file, or a damaged one cannot be kept aside, and there is no whole backup. Starting anew would soon
/// overwrite it, so the game must not start.
/// </summary>
public sealed class UnreadableSaveException(string modelName, Exception cause)
    : IOException($"The file of {modelName} cannot be read: {cause.Message}", cause)
{
    public string ModelName => modelName;
}

/// <summary>
/// Finds the newest whole version of a file that <see cref="JointSave"/> writes, puts it in its place and keeps what is damaged aside.
/// A temporary file whose main one is missing is the newest.
/// </summary>
/// <param name="name">For the log and the player.</param>
/// <param name="parse">Answers none, or throws a <see cref="JsonException"/>, for a text that is no such file.</param>
public sealed class FileLoader<T>(string name, string path, Func<string, T?> parse) where T : class
{
    /// <summary>In bytes: the shortest JSON object.</summary>
    const int LeastLength = 2;

    readonly string temp = path + JointSave.TempExtension, backup = path + JointSave.BackupExtension;
    string? keptFile;

    /// <summary>Why the disk did not hand out the file.</summary>
    Exception? refusal;

    /// <summary>Tells whether a content holds what the game never writes. It may spoil the content.</summary>
    public Predicate<T> IsDoubtful { get; init; } = _ => false;

    /// <summary>Is told in a word for analytics which version stood in.</summary>
    public Action<string>? OnRecovery { get; init; }

    /// <summary>Is told in a word for analytics what was wrong with the file.</summary>
    public Action<string>? OnCorruption { get; init; }

    /// <summary>Nothing where the file begins anew.</summary>
    /// <exception cref="UnreadableSaveException">There is something that may be whole, but cannot be read.</exception>
    public (T? Content, LoadIncident? Incident) Load()
    {
        bool hasMain = Files.Exists(path);
        if (!hasMain && ReadSpare(temp) is { } newest)
        {
            Files.Attempt(() => Files.Move(temp, path));
            Recovered($"Recovered {name} from temp file", "temp_file");
            return (newest, Incident(LoadOutcome.Completed));
        }
        Files.Attempt(() => Files.Delete(temp));

        bool readsMain = hasMain && !(IsEmpty() && Files.Exists(backup));
        if (readsMain && ReadMain() is { } content) return (content, null);

        var spare = ReadSpare(backup);
        if (spare is null && refusal is not null) throw new UnreadableSaveException(name, refusal);
        if (hasMain) SetAside(path, isLast: spare is null);
        if (spare is not null)
        {
            RestoreBackup(afterCorruption: readsMain);
            return (spare, Incident(LoadOutcome.Restored));
        }

        bool hasBackup = Files.Exists(backup);
        if (hasBackup) SetAside(backup, isLast: !hasMain);
        return (null, hasMain || hasBackup ? Incident(LoadOutcome.Lost) : null);
    }

    /// <summary>A copy of the file as it is, under the name that a damaged one would get. None if the disk refuses.</summary>
    public string? KeepCopy()
    {
        string aside = path + Files.AsideExtension;
        if (!Files.Attempt(() => Files.Copy(path, aside))) return null;
        Log.Warning($"[SaveCorruption] The file of {name} as it was is kept: {aside}");
        return aside;
    }

    bool IsEmpty() => Files.Length(path) < LeastLength;

    T? ReadMain()
    {
        try
        {
            string json = Files.ReadAll(path);
            if (string.IsNullOrWhiteSpace(json)) return Corrupted($"{name} save file is empty!", "empty_file");
            if (parse(json) is not { } content) return Corrupted($"Deserialized {name} is null", "null_after_deserialize");
            return HasBetterBackup(json) ? Corrupted($"{name} holds an impossible value", "impossible_value") : content;
        }
        catch (JsonException error)
        {
            return Corrupted($"Failed to parse {name} JSON: {error.Message}", "json_parse_error");
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            refusal = error;
            return null;
        }
    }

    /// <summary>Where the backup is no better, the game goes on with this file and replaces the value alone.</summary>
    bool HasBetterBackup(string json) => IsDoubtful(parse(json)!) && ReadSpare(backup) is { } older && !IsDoubtful(older);

    T? ReadSpare(string file)
    {
        try
        {
            return Files.Exists(file) ? parse(Files.ReadAll(file)) : null;
        }
        catch (Exception error) when (error is JsonException || Files.IsFailure(error))
        {
            if (file == backup) Log.Warning($"[SaveRecovery] Backup restoration failed for {name}: {error.Message}");
            return null;
        }
    }

    void RestoreBackup(bool afterCorruption)
    {
        try
        {
            Files.Copy(backup, temp);
            Files.Move(temp, path);
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            // The content is in memory and the backup stays, so the game can go on even on a full disk.
            Log.Warning($"[SaveRecovery] Failed to recover {name} from backup: {error.Message}");
            Files.Attempt(() => Files.Delete(temp));
        }
        if (afterCorruption)
            Recovered($"Restored {name} from backup after main file corruption. Corrupted file: {keptFile}", "backup_after_corruption");
        else Recovered($"Recovered {name} from backup file", "backup");
    }

    /// <param name="isLast">Nothing else is left of the content, so the game must not write over it.</param>
    void SetAside(string file, bool isLast)
    {
        string aside = file + Files.AsideExtension;
        try
        {
            Files.Move(file, aside);
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            if (isLast) throw new UnreadableSaveException(name, error);
            return;
        }
        keptFile ??= Path.Combine(Files.Folder, aside);
        Log.Warning($"[SaveCorruption] The damaged file of {name} was set aside: {aside}");
    }

    LoadIncident Incident(LoadOutcome outcome) => new(name, outcome, keptFile);

    void Recovered(string text, string source)
    {
        Log.Warning($"[SaveRecovery] {text}");
        OnRecovery?.Invoke(source);
    }

    T? Corrupted(string text, string reason)
    {
        Log.Warning($"[SaveCorruption] {text}");
        OnCorruption?.Invoke(reason);
        return null;
    }
}
