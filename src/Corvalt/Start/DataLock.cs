namespace Corvalt;

/// <summary>Keeps a second game out of the data folder. The system holds the lock, so a killed process leaves none behind.</summary>
sealed class DataLock : IDisposable
{
    const string FileName = "lock";

    /// <summary>How "somebody else has it open" is reported by Linux, by macOS and by Windows.</summary>
    static readonly int[] TakenCodes = [11, 35, unchecked((int)0x80070020)];

    readonly FileStream file;

    /// <exception cref="TakenException">Another game is using the folder.</exception>
    /// <exception cref="DataFolderException">The folder cannot be written to.</exception>
    public DataLock(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            file = new FileStream(Path.Combine(folder, FileName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException error) when (TakenCodes.Contains(error.HResult))
        {
            throw new TakenException(folder);
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            throw new DataFolderException(folder, error);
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

    public void Dispose() => file.Dispose();
}

/// <summary>The game runs already.</summary>
sealed class TakenException(string folder) : HostException(
    $"Data folder \"{folder}\": another {GameWindow.Title} is using it; close that one, or name another folder with --data.")
{
    public string Folder { get; } = folder;
}
