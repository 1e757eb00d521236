using Newtonsoft.Json;

namespace Engine;

/// <summary>
/// Changes several files all together or not at all, across a kill, a full disk or a power cut. Only temporary files are written to.
/// A list of them lies in the data folder meanwhile, and its name tells the next start whether to drop them or to put them in place.
/// </summary>
public sealed class JointSave
{
    public const string TempExtension = ".tmp", BackupExtension = ".bak";
    const string BegunList = "save.begun", CommittedList = "save.committed";

    readonly Dictionary<string, string> texts = [];
    Changes changes = new();
    IEnumerator<Action>? steps;
    bool stepIsOwed;

    public bool IsEmpty => changes.Written.Count + changes.Deleted.Count == 0;

    /// <summary>The save counts: what this process leaves undone, the next start finishes.</summary>
    public bool IsCommitted { get; private set; }

    /// <summary>Every file is in place.</summary>
    public bool IsDone { get; private set; }

    /// <summary>Notes a file's new text. The version before will be its backup.</summary>
    public void Write(string path, string text)
    {
        changes.Written.Add(Relative(path));
        texts[Relative(path)] = text;
    }

    /// <summary>Notes a file that is to go once the written ones are in place. It may be the backup of one of them.</summary>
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
        [.. changes.Written.Select(path => (Action)(() => PutInPlace(path))), DeleteAndFlush, EmptyList, End];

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
        foreach (var (path, text) in texts)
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

    static void PutInPlace(string path)
    {
        if (!Files.Exists(path + TempExtension)) return;

        // A backup that cannot be made must not hold up a save that counts already.
        if (Files.Exists(path)) Files.Attempt(() => Files.Move(path, path + BackupExtension));
        Files.Move(path + TempExtension, path);
    }

    void DeleteAndFlush()
    {
        changes.Deleted.ForEach(Files.Delete);
        FlushFolders();
    }

    // Not every medium keeps the order of names: after a power cut the deleted list may be back, beside files of the next save.
    // Its content can be forced out on any system, and an empty list puts nothing in place.
    static void EmptyList()
    {
        Files.AwaitFlushes();
        Files.Attempt(() => Files.WriteAll(CommittedList, ""));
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
        return save;
    }

    static string Relative(string path) => Path.GetRelativePath(Files.Folder, Path.Combine(Files.Folder, path));

    static bool IsOutside(string path) =>
        path.Length == 0 || path.Contains('\0') || Path.IsPathRooted(path) || path.Split('/', '\\').Contains("..");

    /// <summary>Paths that start at the data folder, so that the folder can be moved.</summary>
    sealed class Changes
    {
        public List<string> Written = [], Deleted = [];
    }
}
