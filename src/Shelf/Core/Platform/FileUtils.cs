namespace Game;

/// <summary>Prepares the place of a file.</summary>
public static class FileUtils
{
    public static void EnsureDirectory(string filePath)
    {
        if (Path.GetDirectoryName(filePath) is { Length: > 0 } folder) Files.CreateFolder(folder);
    }
}
