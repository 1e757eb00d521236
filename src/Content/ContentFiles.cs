using System.Reflection;

namespace Content;

/// <summary>The authored files that travel inside the program: <c>Data</c> and <c>Texts</c>.</summary>
public static class ContentFiles
{
    static readonly Assembly home = typeof(ContentFiles).Assembly;
    static readonly string[] names = [.. home.GetManifestResourceNames().Order(StringComparer.Ordinal)];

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

    public static string Read(string file)
    {
        using var content = home.GetManifestResourceStream(file)
            ?? throw new ContentException($"{file}: expected it among the program's files, found nothing.");
        return new StreamReader(content).ReadToEnd();
    }

    /// <summary>The addresses of all tables directly in a folder of <c>Data</c>.</summary>
    public static IEnumerable<string> Tables(string folder) => In($"Data/{folder}").Select(AddressOf);

    /// <summary>The addresses of all tables.</summary>
    public static IEnumerable<string> Tables() => names.Where(name => name.StartsWith("Data/", StringComparison.Ordinal)).Select(AddressOf);

    /// <summary>The files directly in a folder, by name, in the form that <see cref="Read"/> takes.</summary>
    public static IEnumerable<string> In(string folder) => names.Where(name => name.LastIndexOf('/') == folder.Length
        && name.StartsWith(folder, StringComparison.Ordinal));

    static string FileOf(string address) => $"Data/{address}.json";
    static string AddressOf(string file) => file["Data/".Length..^".json".Length];
}
