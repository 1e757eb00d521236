namespace Engine.Tests;

/// <summary>
/// A disk in memory that promises as little as any may: a power cut keeps whichever changes of names it likes, in no order,
/// and any part of a content, unless they were forced out.
/// </summary>
sealed class UnorderedDisk : IFileSystem
{
    readonly List<Action<Dictionary<string, Content>>> nameChanges = [];
    readonly Queue<(string Path, Action Run)> flushes = [];
    Dictionary<string, Content> files = [];
    readonly Dictionary<string, Content> safeFiles = [];

    /// <summary>How many more changes succeed before the power goes.</summary>
    public int? ChangesLeft { get; set; }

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
        flushes.Enqueue((file, () => held.Safe = held.Now));
    }

    public void AwaitWritten(string file)
    {
        while (flushes.Any(flush => flush.Path == file)) flushes.Dequeue().Run();
    }

    public void AwaitFlushes()
    {
        while (IsBusy) flushes.Dequeue().Run();
    }

    public void Move(string from, string to)
    {
        Change();
        AwaitFlushes();
        Rename(names =>
        {
            if (names.Remove(from, out var moved)) names[to] = moved;
        });
    }

    public void Delete(string file)
    {
        Change();
        AwaitFlushes();
        Rename(names => names.Remove(file));
    }

    public void FlushFolder(string folder) => flushes.Enqueue((folder, () =>
    {
        foreach (var change in nameChanges) change(safeFiles);
        nameChanges.Clear();
    }
    ));

    /// <summary>Leaves what the next start finds.</summary>
    public void LosePower(Random dice)
    {
        for (int done = dice.Next(flushes.Count + 1); done > 0; done--) flushes.Dequeue().Run();
        flushes.Clear();
        foreach (var change in nameChanges.Where(_ => dice.Next(2) == 0)) change(safeFiles);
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
