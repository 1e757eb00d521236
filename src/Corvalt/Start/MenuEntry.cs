namespace Corvalt;

/// <summary>
/// Puts an unpacked game into the menu of a Linux desktop, which finds its name and icon nowhere else. Once its folder is deleted,
/// the desktop no longer shows the entry.
/// </summary>
static class MenuEntry
{
    const string FileName = "corvalt.desktop", Placeholder = "FOLDER";

    public static void Refresh()
    {
        string folder = AppContext.BaseDirectory.TrimEnd('/'), template = Path.Combine(folder, "share", FileName);
        if (!OperatingSystem.IsLinux() || !File.Exists(template)) return;

        string menu = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "applications");
        Files.Attempt(() =>
        {
            string entry = Fill(File.ReadAllText(template), folder), place = Path.Combine(menu, FileName);
            if (File.Exists(place) && File.ReadAllText(place) == entry) return;
            Directory.CreateDirectory(menu);
            File.WriteAllText(place, entry);
        });
    }

    /// <summary>A command is quoted twice, as part of a file and as a command, and a per cent sign begins a placeholder in it.</summary>
    public static string Fill(string template, string folder)
    {
        string inFile = folder.Replace(@"\", @"\\");
        string inCommand = string.Concat(folder.Select(letter => letter switch
        {
            '\\' => @"\\\\",
            '"' or '`' or '$' => $@"\\{letter}",
            '%' => "%%",
            _ => letter.ToString(),
        }));
        return template.Replace($"\"{Placeholder}", $"\"{inCommand}").Replace(Placeholder, inFile);
    }
}
