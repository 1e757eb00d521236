using Newtonsoft.Json;

namespace Engine;

/// <summary>
/// Changes several files and their backups all together or not at all, across a kill, a full disk or a power cut. Only temporary files
/// are written to. A list of them lies in the data folder meanwhile, and its name tells the next start whether to drop them or to put
/// them in place. Whatever counts lies there twice, the list as well: at no moment does one damaged file cost anything.
/// </summary>
/// <remarks>
/// A profile is many files so that a save writes only what has changed, and damage that no backup can heal stays within one of them.
/// </remarks>
public sealed class JointSave
{
    public const string TempExtension = ".tmp", BackupExtension = ".bak";
    const string BegunList = "save.begun", CommittedList = "save.committed", SecondList = "save" + BackupExtension;

    /// <summary>Small enough for a frame, as long as nobody waits for the medium.</summary>
    const int FilesWrittenAtOnce = 2;

    readonly Dictionary<string, byte[]> contents = [];
    Changes changes = new();
    Queue<Action>? steps;

    public bool IsEmpty => changes.Written.Count + changes.Deleted.Count == 0;

    /// <summary>The save counts: what this process leaves undone, the next start finishes.</summary>
    public bool IsCommitted { get; private set; }

    /// <summary>Every file is in place.</summary>
    public bool IsDone { get; private set; }

    /// <summary>False if the disk took the files, but not a backup of each.</summary>
    public bool HasBackups { get; private set; } = true;

    /// <summary>The file's backup holds the same. An earlier version of the game left it one save behind.</summary>
    public static bool IsBackedUp(string path) =>
        BytesOf(path) is { } file && BytesOf(path + BackupExtension) is { } backup && file.SequenceEqual(backup);

    /// <summary>Notes a file's new content.</summary>
    public void Write(string path, byte[] content)
    {
        changes.Written.Add(Relative(path));
        contents[Relative(path)] = content;
    }

    /// <summary>Notes a file that is to go once the written ones are in place.</summary>
    public void Delete(string path) => changes.Deleted.Add(Relative(path));

    /// <summary>
    /// Does the next piece of the work, which is short enough for a frame. If it throws before the save is committed,
    /// the save is over and has changed nothing; afterwards the step can be tried again.
    /// </summary>
    public void Step()
    {
        steps ??= new(Preparation().Concat(Completion()));
        if (!steps.TryPeek(out var step)) return;
        try
        {
            step();
            steps.Dequeue();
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
            bool isCommitted = Files.Exists(CommittedList);
            if (!isCommitted && !Files.Exists(SecondList)) return;

            // Where the first list has vanished, nobody knows whether the save was committed. If it can be finished, either will do.
            var save = Listed(CommittedList);
            if (!save.Mend() && !isCommitted)
            {
                save.Drop();
                return;
            }
            foreach (var step in save.Completion()) step();
            Log.Warning("A save that was interrupted has been finished.");
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            throw new DataFolderException(Files.Folder, error);
        }
    }

    IEnumerable<Action> Preparation() =>
    [
        HashContents, WriteLists, .. changes.Written.Chunk(FilesWrittenAtOnce).Select(paths => (Action)(() => WriteTwice(paths))),
        FlushFolders, Commit,
    ];

    IEnumerable<Action> Completion() => [.. changes.Written.Select(path => (Action)(() => PutInPlace(path))), DeleteAndFlush, End];

    void HashContents()
    {
        foreach (var (path, content) in contents) changes.Hashes[path] = StableHash.Of<byte>(content);
    }

    void WriteLists()
    {
        // Somebody may have deleted it under the running game.
        if (!Files.FolderExists("")) Files.CreateFolder("");
        if (Files.Exists(BegunList)) Listed(BegunList).Drop();
        byte[] list = ProfileJson.Encode(changes);
        Files.WriteAllBytes(BegunList, list);
        Files.Attempt(() => Files.WriteAllBytes(SecondList, list));
        Files.FlushFolder("");
    }

    void WriteTwice(string[] paths)
    {
        // The list must lie there first: a FileLoader takes a temporary file that has no main one for the newest version.
        Files.AwaitFlushes();
        foreach (string path in paths)
        {
            if (Files.FolderExists(path)) throw new IOException($"A folder has the name of the file {path}.");
            string folder = Path.GetDirectoryName(path)!, backup = path + BackupExtension + TempExtension;
            if (!Files.FolderExists(folder)) Files.CreateFolder(folder);
            Files.WriteAllBytes(path + TempExtension, contents[path]);

            // A backup that cannot be made must not hold up the save.
            if (!Files.Attempt(() => Files.WriteAllBytes(backup, contents[path]))) Files.Attempt(() => Files.Delete(backup));
        }
    }

    void Commit()
    {
        foreach (string path in changes.Written) Files.AwaitWritten(path + TempExtension);
        Files.Move(BegunList, CommittedList);
        IsCommitted = true;
        Files.FlushFolder("");
    }

    void PutInPlace(string path)
    {
        if (Files.Exists(path + TempExtension)) Files.Move(path + TempExtension, path);

        // An earlier version of the game wrote no backups.
        string backup = path + BackupExtension;
        if (changes.Hashes.ContainsKey(path)) HasBackups &= Files.Attempt(() => Files.Move(backup + TempExtension, backup));
    }

    void DeleteAndFlush()
    {
        changes.Deleted.ForEach(Files.Delete);
        FlushFolders();
    }

    void End()
    {
        Files.Delete(SecondList);
        Files.Delete(CommittedList);
        IsDone = true;
    }

    // The lists go last, for the same reason as they are written first.
    void Drop()
    {
        foreach (string path in changes.Written)
        {
            Files.Delete(path + TempExtension);
            Files.Delete(path + BackupExtension + TempExtension);
        }
        FlushFolders();
        Files.Delete(SecondList);
        Files.Delete(BegunList);
    }

    /// <summary>Makes good what has been damaged since the save was interrupted. False if a new text has no whole copy.</summary>
    bool Mend()
    {
        bool isWhole = true;
        foreach (var (path, hash) in changes.Hashes)
        {
            string temp = path + TempExtension, backup = path + BackupExtension;
            if (Holds(Files.Exists(temp) ? temp : path, hash)) continue;
            if (Array.Find([path, backup + TempExtension, backup], copy => Holds(copy, hash)) is { } whole)
            {
                Files.Copy(whole, temp);
                continue;
            }
            Files.Delete(temp);
            isWhole = false;
        }
        return isWhole;
    }

    void FlushFolders()
    {
        var folders = changes.Written.Concat(changes.Deleted).Select(path => Path.GetDirectoryName(path)!);
        foreach (string folder in folders.Append("").Distinct()) Files.FlushFolder(folder);
    }

    /// <summary>A list that cannot be read stands in the second one, or was cut off before any of its files was written.</summary>
    static JointSave Listed(string list)
    {
        var save = new JointSave { changes = Read(list) ?? Read(SecondList) ?? new() };
        save.changes.Written.RemoveAll(IsOutside);
        save.changes.Deleted.RemoveAll(IsOutside);
        foreach (string path in save.changes.Hashes.Keys.Where(IsOutside).ToList()) save.changes.Hashes.Remove(path);
        return save;
    }

    static Changes? Read(string list)
    {
        try
        {
            return Files.Exists(list) ? ProfileJson.Read<Changes>(Files.ReadAll(list)) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    static bool Holds(string path, int hash) => BytesOf(path) is { } content && StableHash.Of<byte>(content) == hash;

    /// <summary>None if the file is missing or the disk will not hand it out.</summary>
    static byte[]? BytesOf(string path)
    {
        byte[]? content = null;
        if (Files.Exists(path)) Files.Attempt(() => content = Files.ReadAllBytes(path));
        return content;
    }

    static string Relative(string path) => Path.GetRelativePath(Files.Folder, Path.Combine(Files.Folder, path));

    static bool IsOutside(string path) =>
        path.Length == 0 || path.Contains('\0') || Path.IsPathRooted(path) || path.Split('/', '\\').Contains("..");

    /// <summary>Paths that start at the data folder, so that the folder can be moved.</summary>
    sealed class Changes
    {
        public List<string> Written = [], Deleted = [];

        /// <summary>What the contents of the written files add up to. An earlier version of the game listed none.</summary>
        public Dictionary<string, int> Hashes = [];
    }
}
