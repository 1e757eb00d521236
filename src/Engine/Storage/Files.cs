using System.Text;

namespace Engine;

/// <summary>The player's files, as UTF-8. A path is a full one or starts at <see cref="Folder"/>.</summary>
public static class Files
{
    /// <summary>Ends the name of a damaged file that is kept.</summary>
    public const string AsideExtension = ".corrupted";

    const char ByteOrderMark = '\uFEFF';

    /// <summary>How Linux and macOS report a full disk, then each of them a full share of it, and how Windows reports both.</summary>
    static readonly int[] FullCodes = [28, 122, 69, unchecked((int)0x80070070), unchecked((int)0x80070027)];

    static IFileSystem system = new Disk();

    /// <summary>The one writable data folder, as a full path.</summary>
    public static string Folder { get; private set; } = "";

    /// <inheritdoc cref="IFileSystem.IsBusy"/>
    public static bool IsBusy => system.IsBusy;

    public static bool Exists(string path) => system.Exists(Full(path));

    /// <summary>In bytes.</summary>
    public static long Length(string path) => system.Length(Full(path));

    public static byte[] ReadAllBytes(string path) => system.Read(Full(path));

    /// <summary>Bears the byte-order mark that an editor may have left.</summary>
    public static string ReadAll(string path) => Encoding.UTF8.GetString(ReadAllBytes(path)).TrimStart(ByteOrderMark);

    public static void WriteAllBytes(string path, ReadOnlySpan<byte> content) => system.Write(Full(path), content);
    public static void WriteAll(string path, string text) => WriteAllBytes(path, Encoding.UTF8.GetBytes(text));

    /// <summary>Over whatever is there.</summary>
    public static void Copy(string from, string to) => system.Write(Full(to), ReadAllBytes(from));

    /// <summary>A rename: in one step, over whatever is there.</summary>
    public static void Move(string from, string to) => system.Move(Full(from), Full(to));

    /// <summary>A missing file is no error.</summary>
    public static void Delete(string path)
    {
        if (Exists(path)) system.Delete(Full(path));
    }

    public static bool FolderExists(string path) => system.FolderExists(Full(path));
    public static void CreateFolder(string path) => system.CreateFolder(Full(path));

    /// <summary>Only an empty one.</summary>
    public static void DeleteFolder(string path) => system.DeleteFolder(Full(path));

    /// <summary>The full paths of the files directly in a folder, by name; none for a missing folder.</summary>
    public static List<string> List(string path) => FolderExists(path) ? [.. system.List(Full(path)).Order(StringComparer.Ordinal)] : [];

    /// <summary>Whether the file system refused, as opposed to a fault of the caller or of the content.</summary>
    public static bool IsFailure(Exception error) => error is IOException or UnauthorizedAccessException;

    public static bool IsFull(Exception error) => error is IOException && FullCodes.Contains(error.HResult);

    /// <summary>For tidying up, where a failure changes nothing that the next start cannot bear.</summary>
    public static bool Attempt(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception error) when (IsFailure(error))
        {
            return false;
        }
    }

    internal static void AwaitWritten(string path) => system.AwaitWritten(Full(path));
    internal static void AwaitFlushes() => system.AwaitFlushes();
    internal static void FlushFolder(string path) => system.FlushFolder(Full(path));

    /// <exception cref="DataFolderException">Nothing could be saved there.</exception>
    internal static void Reset(string folder, IFileSystem fileSystem)
    {
        const string Probe = ".writable";
        system = fileSystem;
        try
        {
            Folder = Path.GetFullPath(folder);
            CreateFolder(Folder);

            // Only that name may be taken, as by a start of another user.
            if (!Attempt(() => WriteAndDelete(Probe))) WriteAndDelete($"{Probe}.{Guid.NewGuid():N}");
        }
        catch (Exception error) when (IsFailure(error) || error is ArgumentException)
        {
            throw new DataFolderException(folder, error);
        }
    }

    static void WriteAndDelete(string name)
    {
        WriteAll(name, "");
        Delete(name);
    }

    static string Full(string path) => Path.Combine(Folder, path);
}
