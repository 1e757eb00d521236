namespace Harness;

/// <summary>The disk of a test. It works until it is told to fail.</summary>
public sealed class FaultyDisk : Disk
{
    const int NoSpace = 28;

    /// <summary>How many more changes succeed. The next fails, a write halfway through, and so do all after it: a kill.</summary>
    public int? ChangesLeft { get; set; }

    /// <summary>Writes get halfway and fail; renaming and deleting still work.</summary>
    public bool IsFull { get; set; }

    /// <summary>Which files cannot be read.</summary>
    public Predicate<string>? Unreadable { get; set; }

    public override byte[] Read(string file) => Unreadable?.Invoke(file) == true ? throw new IOException("Bad sector.") : base.Read(file);

    public override void Write(string file, ReadOnlySpan<byte> content)
    {
        bool tears = ChangesLeft == 0 || (IsFull && ChangesLeft is not < 0);
        if (tears) File.WriteAllBytes(file, content[..(content.Length / 2)]);
        Change();
        if (IsFull) throw new IOException("No space left on the disk.", NoSpace);
        File.WriteAllBytes(file, content);
    }

    public override void Move(string from, string to)
    {
        Change();
        base.Move(from, to);
    }

    public override void Delete(string file)
    {
        Change();
        base.Delete(file);
    }

    public override void CreateFolder(string folder)
    {
        Change();
        base.CreateFolder(folder);
    }

    public override void DeleteFolder(string folder)
    {
        Change();
        base.DeleteFolder(folder);
    }

    /// <summary>Nothing is forced to the medium in a test, which would only cost time.</summary>
    public override void FlushFolder(string folder) { }

    public void Mend() => (ChangesLeft, IsFull, Unreadable) = (null, false, null);

    void Change()
    {
        if (--ChangesLeft < 0) throw new IOException("The disk was cut off.");
    }
}
