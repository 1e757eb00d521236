namespace Corvalt;

/// <summary>Proves that the data folder can be written, and keeps a second game out of it. A killed process leaves no lock behind.</summary>
sealed class DataLock : IDisposable
{
    const string FileName = "lock";

    /// <summary>How "somebody else has it open" is reported by Linux, by macOS and by Windows.</summary>
    static readonly int[] TakenCodes = [11, 35, unchecked((int)0x80070020)];

    readonly FileStream file;

    /// <exception cref="HostException">The folder cannot be written or is in use.</exception>
    public DataLock(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            file = new FileStream(Path.Combine(folder, FileName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);

            // The lock of an earlier run opens even in a folder that takes no new file any more.
            File.Create(Path.Combine(folder, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose).Dispose();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            file?.Dispose();
            throw new HostException(TakenCodes.Contains(error.HResult)
                ? $"Data folder \"{folder}\": another {GameWindow.Title} is using it; close that one, or name another folder with --data."
                : $"Data folder \"{folder}\": expected a folder that can be written. {error.Message}", error);
        }
    }

    public void Dispose() => file.Dispose();
}
