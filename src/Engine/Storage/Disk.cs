namespace Engine;

/// <summary>
/// The machine's own file system. What is written is forced out to the medium, or a power cut could keep a later rename and lose
/// the content. That takes many frames on a busy disk, so it is waited for only by whoever next touches the file, or renames or
/// deletes any.
/// </summary>
public class Disk : IFileSystem
{
    readonly Dictionary<string, Task> flushes = [];
    Task lastFlush = Task.CompletedTask;

    public bool IsBusy => !lastFlush.IsCompleted;

    public bool Exists(string file) => File.Exists(file);
    public long Length(string file) => new FileInfo(file).Length;
    public virtual byte[] Read(string file) => File.ReadAllBytes(Flushed(file));

    public virtual void Write(string file, ReadOnlySpan<byte> content)
    {
        File.WriteAllBytes(Flushed(file), content);
        flushes[file] = InBackground(() => Flush(file));
    }

    public virtual void AwaitWritten(string file) => Flushed(file);

    public void AwaitFlushes() => lastFlush.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing).GetAwaiter().GetResult();

    public virtual void Move(string from, string to)
    {
        AwaitFlushes();
        File.Move(Flushed(from), to, overwrite: true);
    }

    public virtual void Delete(string file)
    {
        AwaitFlushes();
        flushes.Remove(file);
        File.Delete(file);
    }

    public virtual void FlushFolder(string folder) => InBackground(() => FolderFlush.Run(folder));

    public bool FolderExists(string folder) => Directory.Exists(folder);
    public virtual void CreateFolder(string folder) => Directory.CreateDirectory(folder);
    public virtual void DeleteFolder(string folder) => Directory.Delete(folder);
    public IEnumerable<string> List(string folder) => Directory.EnumerateFiles(folder);

    // One after the other, and not in the pool, which may be busy with the music for seconds.
    Task InBackground(Action flush) => lastFlush = lastFlush.ContinueWith(_ => flush(), TaskContinuationOptions.LongRunning);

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
