namespace Engine.Tests;

/// <summary>
/// A disk in memory that promises as little as any may: a power cut keeps whichever changes of names it likes, in no order,
/// and any part of a content, unless they were forced out.
/// </summary>
/// <param name="flushesFolders">False where names cannot be forced out, as on Windows.</param>
/// <param name="keepsOrder">True where no change of names outlasts a power cut without all those before it.</param>
sealed class UnorderedDisk(bool flushesFolders = true, bool keepsOrder = false) : IFileSystem
{
    readonly List<Action<Dictionary<string, Content>>> nameChanges = [];
    readonly Queue<(string Path, Action Run)> flushes = [];
    Dictionary<string, Content> files = [];
    readonly Dictionary<string, Content> safeFiles = [];
    readonly HashSet<string> refused = [];

    /// <summary>How many more changes succeed before the power goes.</summary>
    public int? ChangesLeft { get; set; }

    /// <summary>Which files can be written to, but do not reach the medium.</summary>
    public Predicate<string>? RefusesLate { get; set; }

    public IEnumerable<string> Files => files.Keys;

    public bool IsBusy => flushes.Count > 0;

    public bool Exists(string file) => files.ContainsKey(file);
    public long Length(string file) => files[file].Now.Length;
    public byte[] Read(string file) => files[file].Now;
    public bool FolderExists(string folder) => files.Keys.Any(file => file.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal));
    public void CreateFolder(string folder) { }
    public void DeleteFolder(string folder) { }
    public IEnumerable<string> List(string folder) => files.Keys.Where(file => Path.GetDirectoryName(file) == folder);

    public void Write(string file, ReadOnlySpan<byte> content)
    {
        Change();
        AwaitWritten(file);
        if (!files.ContainsKey(file))
        {
            var created = new Content();
            Rename(names => names[file] = created);
        }
        var held = files[file];
        held.Now = content.ToArray();
        flushes.Enqueue((file, () =>
        {
            if (RefusesLate?.Invoke(file) == true) refused.Add(file);
            else held.Safe = held.Now;
        }
        ));
    }

    public void AwaitWritten(string file)
    {
        while (flushes.Any(flush => flush.Path == file)) flushes.Dequeue().Run();
        if (refused.Remove(file)) throw new IOException("The medium did not take the last write.");
    }

    public void AwaitFlushes()
    {
        while (IsBusy) flushes.Dequeue().Run();
    }

    public void Move(string from, string to)
    {
        Change();
        AwaitFlushes();
        AwaitWritten(from);
        Rename(names =>
        {
            if (names.Remove(from, out var moved)) names[to] = moved;
        });
    }

    public void Delete(string file)
    {
        Change();
        AwaitFlushes();
        refused.Remove(file);
        Rename(names => names.Remove(file));
    }

    public void FlushFolder(string folder) => flushes.Enqueue((folder, () =>
    {
        if (flushesFolders) KeepNames();
    }
    ));

    /// <summary>As every medium does after some time.</summary>
    public void KeepNames()
    {
        foreach (var change in nameChanges) change(safeFiles);
        nameChanges.Clear();
    }

    /// <summary>Leaves what the next start finds.</summary>
    public void LosePower(Random dice)
    {
        for (int done = dice.Next(flushes.Count + 1); done > 0; done--) flushes.Dequeue().Run();
        flushes.Clear();
        int kept = dice.Next(nameChanges.Count + 1);
        foreach (var change in keepsOrder ? nameChanges.Take(kept) : nameChanges.Where(_ => dice.Next(2) == 0)) change(safeFiles);
        nameChanges.Clear();
        files = new(safeFiles);
        foreach (var content in files.Values.Where(content => content.Now != content.Safe))
            content.Safe = content.Now = dice.Next(3) switch { 0 => content.Safe, 1 => content.Now, _ => content.Now[..(content.Now.Length / 2)] };
        ChangesLeft = null;
    }

    void Rename(Action<Dictionary<string, Content>> change)
    {
        change(files);
        nameChanges.Add(change);
    }

    void Change()
    {
        if (--ChangesLeft < 0) throw new IOException("The power is gone.");
    }

    sealed class Content
    {
        public byte[] Now = [], Safe = [];
    }
}
