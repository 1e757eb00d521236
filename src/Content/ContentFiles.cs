namespace Content;

/// <summary>The authored files that travel beside the program: <c>Data</c> and <c>Texts</c>.</summary>
public static class ContentFiles
{
    /// <summary>Registers <c>Data/{address}.json</c> as a configuration record.</summary>
    public static void AddData<T>(this Catalogue catalogue, string address) where T : class =>
        catalogue.AddConfig<T>(address, FileOf(address), Read);

    /// <summary>Adds a record of which a part follows from other things, and so is not written down again.</summary>
    public static void AddData<T>(this Catalogue catalogue, string address, Action<T> complete) where T : class =>
        catalogue.Add(address, kept: true, build: () =>
        {
            var record = ConfigJson.Read<T>(Read(FileOf(address)), FileOf(address));
            complete(record);
            return record;
        });

    public static string Read(string file) => Open(file, File.ReadAllText);

    /// <summary>The addresses of all tables directly in a folder of <c>Data</c>.</summary>
    public static IEnumerable<string> Tables(string folder) =>
        In($"Data/{folder}").Select(file => $"{folder}/{Path.GetFileNameWithoutExtension(file)}");

    /// <summary>The JSON files directly in a folder, by name, in the form that <see cref="Read"/> takes.</summary>
    public static IEnumerable<string> In(string folder) => Open(folder, path => Directory.GetFiles(path, "*.json"))
        .Select(path => $"{folder}/{Path.GetFileName(path)}")
        .Order(StringComparer.Ordinal);

    static string FileOf(string address) => $"Data/{address}.json";

    static T Open<T>(string name, Func<string, T> read)
    {
        try
        {
            return read(Path.Combine(AppContext.BaseDirectory, name));
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            throw new ContentException($"{name}: expected it beside the program. {error.Message}", error);
        }
    }
}
