namespace Corvalt;

/// <summary>
/// Keeps a second game out of the data folder. The system holds the lock, so a killed process leaves none behind. Another one lies beside
/// the folder, which the player may delete under the running game: that still holds all it had, and writes it anew.
/// </summary>
sealed class DataLock : IDisposable
{
    const string FileName = "lock";

    /// <summary>How "somebody else has it open" is reported by Linux, by macOS and by Windows.</summary>
    static readonly int[] TakenCodes = [11, 35, unchecked((int)0x80070020)];

    readonly FileStream? beside, inside;

    /// <exception cref="TakenException">Another game is using the folder.</exception>
    /// <exception cref="DataFolderException">There is no such folder, and none can be made.</exception>
    public DataLock(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            beside = Hold($"{Path.TrimEndingDirectorySeparator(folder)}.{FileName}", FileOptions.DeleteOnClose);
            inside = Hold(Path.Combine(folder, FileName));
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            beside?.Dispose();
            throw IsTaken(error) ? new TakenException(folder) : new DataFolderException(folder, error);
        }
    }

    /// <returns>None while another game is using the folder.</returns>
    public static DataLock? TryTake(string folder)
    {
        try
        {
            return new DataLock(folder);
        }
        catch (TakenException)
        {
            return null;
        }
    }

    public void Dispose()
    {
        inside?.Dispose();
        beside?.Dispose();
    }

    /// <returns>None where no lock can lie, as beside a folder of another user. The other one serves as well.</returns>
    static FileStream? Hold(string path, FileOptions options = FileOptions.None)
    {
        // One that another user's start has left can still be held, which is all it is for.
        return Open(FileAccess.ReadWrite) ?? Open(FileAccess.Read);

        FileStream? Open(FileAccess access)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, access, FileShare.None, bufferSize: 0, options);
            }
            catch (Exception error) when (Files.IsFailure(error) && !IsTaken(error))
            {
                return null;
            }
        }
    }

    static bool IsTaken(Exception error) => error is IOException && TakenCodes.Contains(error.HResult);
}

/// <summary>The game runs already.</summary>
sealed class TakenException(string folder) : HostException(
    $"Data folder \"{folder}\": another {GameWindow.Title} is using it; close that one, or name another folder with --data.")
{
    public string Folder { get; } = folder;
}
