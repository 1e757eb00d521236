namespace Publisher.AssetLinks;

public enum PathPatternType { File = 1, Directory = 2 }

/// <summary>Paths of the files that are shipped beside the program.</summary>
public static class PathUtils
{
    public const string CSV_EXTENSION = "csv", PNG_EXTENSION = "png", CAF_EXTENSION = "caf";
    public const string WWW_FILE_PREFIX = "file://", WWW_JAR_PREFIX = "jar:";
    public const string FORMAT_PATH_ADDITION = "{0}{1}", FORMAT_PATH_EXTENSION = "{0}.{1}", FORMAT_PATH_BASHSHELL = "\"{0}\"";
    public const char CHAR_DOT = '.';

    public static ReadOnlySpan<char> PATH_SEPARATORS => ['/', '\\'];

    /// <summary>The program's own folder.</summary>
    internal static string DataPath { get; set; } = AppContext.BaseDirectory;

    static char Separator => Path.DirectorySeparatorChar;

    /// <summary>The streaming folder.</summary>
    public static string GetDataRoot() => Path.Join(DataPath, "StreamingAssets");

    public static string GetStreamingAssetsFile(string fileName, string? extension = null)
    {
        string path = AppendPathComponent(GetDataRoot(), fileName);
        return string.IsNullOrEmpty(extension) ? path : AppendPathExtension(path, extension);
    }

    public static string GetStreamingAssetsCsv(string fileName) => GetStreamingAssetsFile(fileName, CSV_EXTENSION);
    public static string GetStreamingAssetsPng(string fileName) => GetStreamingAssetsFile(fileName, PNG_EXTENSION);
    public static string GetStreamingAssetsCaf(string fileName) => GetStreamingAssetsFile(fileName, CAF_EXTENSION);

    public static string AppendPathComponent(string path, string component) => Path.Join(path, component);
    public static string AppendPathExtension(string path, string extension) => $"{path}{CHAR_DOT}{extension}";
    public static string AppendWwwFilePrefix(string text) => Prefixed(WWW_FILE_PREFIX, text);
    public static string AppendWwwJarPrefix(string text) => Prefixed(WWW_JAR_PREFIX, text);

    /// <summary>Empty for a path without an extension.</summary>
    public static string RemovePathExtension(string path) => BeforeLast(CHAR_DOT, path);

    public static string RemoveLastPathComponent(string path) => BeforeLast(Separator, path);

    /// <summary>Only puts quotes round it. Nothing is escaped: never hand the result of outside input to a shell.</summary>
    public static string ShellString(string text) => $"\"{text}\"";

    public static string ValidatePathSeparators(string path) =>
        string.Join(Separator, path.Split(PATH_SEPARATORS).Where(part => part.Length > 0));

    /// <summary>The full path of the first file or folder below the program's whose path ends so; else empty.</summary>
    public static string FindPathByPattern(string pattern, PathPatternType type)
    {
        pattern = ValidatePathSeparators(pattern);
        if (pattern.Length == 0) return "";
        if (!Enum.IsDefined(type))
        {
            Log.Warning("Unknown path pattern type!");
            return "";
        }

        string name = Path.GetFileName(pattern), folders = Path.GetDirectoryName(pattern) ?? "";
        var matches = type == PathPatternType.Directory
            ? Directory.EnumerateDirectories(DataPath, name, SearchOption.AllDirectories)
                .Where(folder => IsDirectoryInDirectoriesPattern(folder, pattern))
            : Directory.EnumerateFiles(DataPath, name, SearchOption.AllDirectories)
                .Where(file => IsDirectoryInDirectoriesPattern(Path.GetDirectoryName(file)!, folders));
        var found = matches.Take(2).ToList();
        if (found.Count > 1) Log.Warning($"Found multiple paths with pattern: {pattern}. It may leads to inconsistent results!");
        return found.FirstOrDefault("");
    }

    /// <summary>Whether the folder's path ends in the pattern's components.</summary>
    public static bool IsDirectoryInDirectoriesPattern(string directory, string pattern) =>
        pattern.Length == 0
        || Path.TrimEndingDirectorySeparator(Path.GetFullPath(directory)).EndsWith(Separator + pattern, StringComparison.Ordinal);

    static string Prefixed(string prefix, string text) => text.Contains(prefix) ? text : prefix + text;

    /// <summary>A mark that is the last character does not count.</summary>
    static string BeforeLast(char mark, string text) =>
        text.Length < 2 ? "" : text[..Math.Max(0, text.LastIndexOf(mark, text.Length - 2))];
}
