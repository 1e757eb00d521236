namespace Engine;

/// <summary>The machine's own file system.</summary>
public class Disk : IFileSystem
{
    public bool Exists(string file) => File.Exists(file);
    public long Length(string file) => new FileInfo(file).Length;
    public virtual byte[] Read(string file) => File.ReadAllBytes(file);

    public virtual void Write(string file, ReadOnlySpan<byte> content)
    {
        using var stream = new FileStream(file, FileMode.Create, FileAccess.Write);
        stream.Write(content);
        // Otherwise a power cut can keep the rename that follows and lose the content.
        stream.Flush(flushToDisk: true);
    }

    public virtual void Move(string from, string to) => File.Move(from, to, overwrite: true);
    public virtual void Delete(string file) => File.Delete(file);

    public bool FolderExists(string folder) => Directory.Exists(folder);
    public virtual void CreateFolder(string folder) => Directory.CreateDirectory(folder);
    public virtual void DeleteFolder(string folder) => Directory.Delete(folder);
    public IEnumerable<string> List(string folder) => Directory.EnumerateFiles(folder);
}
