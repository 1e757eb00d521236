namespace Engine;

/// <summary>The single operations under <see cref="Files"/>, on full paths. A test hands in one that fails where it likes.</summary>
public interface IFileSystem
{
    /// <summary>Something is still on its way to the medium, and a rename or a deletion would wait for it.</summary>
    bool IsBusy { get; }

    bool Exists(string file);
    long Length(string file);
    byte[] Read(string file);

    /// <summary>Replaces the content. Cut short, it leaves the beginning of the new content.</summary>
    void Write(string file, ReadOnlySpan<byte> content);

    /// <summary>Waits until the medium has taken the file's last write, and throws if it would not.</summary>
    void AwaitWritten(string file);

    /// <summary>Waits until nothing is on its way to the medium any more, whether it has arrived or not.</summary>
    void AwaitFlushes();

    /// <summary>In one step, over whatever has the new name.</summary>
    void Move(string from, string to);

    void Delete(string file);

    bool FolderExists(string folder);
    void CreateFolder(string folder);

    /// <summary>Only an empty one.</summary>
    void DeleteFolder(string folder);

    /// <summary>The folder's names as they are now reach the medium before any later rename or deletion does.</summary>
    void FlushFolder(string folder);

    IEnumerable<string> List(string folder);
}
