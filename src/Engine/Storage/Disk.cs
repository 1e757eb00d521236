namespace Engine;

/// <summary>
/// The machine's own file system. What is written is forced out to the medium, or a power cut could keep a later rename and lose
/// the content. That takes many frames on a busy disk, so it is waited for only by whoever next touches the file, or renames any.
/// </summary>
public class Disk : IFileSystem
{
    readonly Dictionary<string, Task> flushes = [];
    Task lastFlush = Task.CompletedTask;

    public bool Exists(string file) => File.Exists(file);
    public long Length(string file) => new FileInfo(file).Length;
    public virtual byte[] Read(string file) => File.ReadAllBytes(Flushed(file));

    public virtual void Write(string file, ReadOnlySpan<byte> content)
    {
        File.WriteAllBytes(Flushed(file), content);

        // One after the other, and not in the pool, which may be busy with the music for seconds.
        flushes[file] = lastFlush = lastFlush.ContinueWith(_ => Flush(file), TaskContinuationOptions.LongRunning);
    }

    public virtual void Move(string from, string to)
    {
        lastFlush.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing).GetAwaiter().GetResult();
        File.Move(Flushed(from), to, overwrite: true);
    }

    public virtual void Delete(string file) => File.Delete(Flushed(file));

    public bool FolderExists(string folder) => Directory.Exists(folder);
    public virtual void CreateFolder(string folder) => Directory.CreateDirectory(folder);
    public virtual void DeleteFolder(string folder) => Directory.Delete(folder);
    public IEnumerable<string> List(string folder) => Directory.EnumerateFiles(folder);

    static void Flush(string file)
    {
        using var handle = File.OpenHandle(file, FileMode.Open, FileAccess.Write);
        RandomAccess.FlushToDisk(handle);
    }

    /// <exception cref="IOException">The medium did not take the last write.</exception>
    string Flushed(string file)
    {
        if (flushes.Remove(file, out var flush)) flush.GetAwaiter().GetResult();
        return file;
    }
}
