using Newtonsoft.Json;

namespace Engine;

/// <summary>
/// Changes several files all together or not at all, across a kill, a full disk or a power cut, and then their backups. Only temporary
/// files are written to. A list of them lies in the data folder meanwhile, and its name tells the next start whether to drop them or to
/// put them in place. It holds their texts as well: at no moment does one damaged file cost anything.
/// </summary>
public sealed class JointSave
{
    public const string TempExtension = ".tmp", BackupExtension = ".bak";
    const string BegunList = "save.begun", CommittedList = "save.committed";

    Changes changes = new();
    IEnumerator<Action>? steps;
    bool stepIsOwed;

    public bool IsEmpty => changes.Written.Count + changes.Deleted.Count == 0;

    /// <summary>The save counts: what this process leaves undone, the next start finishes.</summary>
    public bool IsCommitted { get; private set; }

    /// <summary>Every file is in place.</summary>
    public bool IsDone { get; private set; }

    /// <summary>False if the disk took the files, but not a backup of each.</summary>
    public bool HasBackups { get; private set; } = true;

    /// <summary>The file's backup holds the same. An earlier version of the game left it one save behind.</summary>
    public static bool IsBackedUp(string path)
    {
        string text = "";
        return Files.Attempt(() => text = Files.ReadAll(path)) && Holds(path + BackupExtension, text);
    }

    /// <summary>Notes a file's new text.</summary>
    public void Write(string path, string text)
    {
        changes.Written.Add(Relative(path));
        changes.Texts[Relative(path)] = text;
    }

    /// <summary>Notes a file that is to go once the written ones are in place.</summary>
    public void Delete(string path) => changes.Deleted.Add(Relative(path));

    /// <summary>
    /// Does the next piece of the work, which is short enough for a frame. If it throws before the save is committed,
    /// the save is over and has changed nothing; afterwards the step can be tried again.
    /// </summary>
    public void Step()
    {
        steps ??= Preparation().Concat(Completion()).GetEnumerator();
        if (!stepIsOwed && !steps.MoveNext()) return;
        try
        {
            stepIsOwed = true;
            steps.Current();
            stepIsOwed = false;
        }
        catch when (!IsCommitted)
        {
            Files.Attempt(Drop);
            throw;
        }
    }

    /// <summary>Before any file is read: finishes a save that was committed, and drops one that was only begun.</summary>
    /// <exception cref="DataFolderException">The files would be a mix of two saves.</exception>
    internal static void SettleInterrupted()
    {
        try
        {
            if (Files.Exists(BegunList)) Listed(BegunList).Drop();
            if (!Files.Exists(CommittedList)) return;
            foreach (var step in Listed(CommittedList).Completion()) step();
            Log.Warning("A save that was interrupted has been finished.");
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            throw new DataFolderException(Files.Folder, error);
        }
    }

    IEnumerable<Action> Preparation() => [WriteList, WriteTemporaryFiles, Commit];

    IEnumerable<Action> Completion() =>
    [
        .. changes.Written.Select(path => (Action)(() => PutInPlace(path, changes.Texts.GetValueOrDefault(path)))),
        WriteBackups, .. changes.Texts.Select(file => (Action)(() => RenewBackup(file.Key, file.Value))), DeleteAndFlush, End,
    ];

    void WriteList()
    {
        // Somebody may have deleted it under the running game.
        if (!Files.FolderExists("")) Files.CreateFolder("");
        if (Files.Exists(BegunList)) Listed(BegunList).Drop();
        Files.WriteAll(BegunList, ProfileJson.Write(changes));
        Files.FlushFolder("");
    }

    void WriteTemporaryFiles()
    {
        // Without its list, a file that is new would be taken for whole.
        Files.AwaitFlushes();
        foreach (string folder in Folders().Where(folder => !Files.FolderExists(folder))) Files.CreateFolder(folder);
        foreach (var (path, text) in changes.Texts)
        {
            if (Files.FolderExists(path)) throw new IOException($"A folder has the name of the file {path}.");
            Files.WriteAll(path + TempExtension, text);
        }
        FlushFolders();
    }

    void Commit()
    {
        foreach (string path in changes.Written) Files.AwaitWritten(path + TempExtension);
        Files.Move(BegunList, CommittedList);
        IsCommitted = true;
        Files.FlushFolder("");
    }

    static void PutInPlace(string path, string? text)
    {
        string temp = path + TempExtension;
        if (text is not null && !Holds(temp, text))
        {
            // It is there already, or has been damaged since the save was interrupted.
            if (Holds(path, text)) return;
            Files.WriteAll(temp, text);
        }
        if (Files.Exists(temp)) Files.Move(temp, path);
    }

    void WriteBackups()
    {
        foreach (var (path, text) in changes.Texts) Files.Attempt(() => Files.WriteAll(path + BackupExtension + TempExtension, text));
    }

    // One that cannot be made must not hold up a save that counts already.
    void RenewBackup(string path, string text) => HasBackups &= Files.Attempt(() => PutInPlace(path + BackupExtension, text));

    void DeleteAndFlush()
    {
        changes.Deleted.ForEach(Files.Delete);
        FlushFolders();
    }

    void End()
    {
        Files.Delete(CommittedList);
        IsDone = true;
    }

    // The list goes last: without it, a temporary file whose main one is missing would be taken for the newest version.
    void Drop()
    {
        foreach (string path in changes.Written) Files.Delete(path + TempExtension);
        FlushFolders();
        Files.Delete(BegunList);
    }

    void FlushFolders()
    {
        foreach (string folder in Folders()) Files.FlushFolder(folder);
    }

    IEnumerable<string> Folders() =>
        changes.Written.Concat(changes.Deleted).Select(path => Path.GetDirectoryName(path)!).Append("").Distinct();

    static JointSave Listed(string list)
    {
        var save = new JointSave();
        try
        {
            save.changes = ProfileJson.Read<Changes>(Files.ReadAll(list)) ?? save.changes;
        }
        catch (JsonException)
        {
            // A torn list was cut off before any of its files was written.
        }
        save.changes.Written.RemoveAll(IsOutside);
        save.changes.Deleted.RemoveAll(IsOutside);
        foreach (string path in save.changes.Texts.Keys.Where(IsOutside).ToList()) save.changes.Texts.Remove(path);
        return save;
    }

    static bool Holds(string path, string text)
    {
        bool holds = false;
        Files.Attempt(() => holds = Files.Exists(path) && Files.ReadAll(path) == text);
        return holds;
    }

    static string Relative(string path) => Path.GetRelativePath(Files.Folder, Path.Combine(Files.Folder, path));

    static bool IsOutside(string path) =>
        path.Length == 0 || path.Contains('\0') || Path.IsPathRooted(path) || path.Split('/', '\\').Contains("..");

    /// <summary>Paths that start at the data folder, so that the folder can be moved.</summary>
    sealed class Changes
    {
        public List<string> Written = [], Deleted = [];

        /// <summary>Of the written files. An earlier version of the game listed none.</summary>
        public Dictionary<string, string> Texts = [];
    }
}
