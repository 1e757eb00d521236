namespace Game;

/// <summary>
/// Makes the files of one save change all together or not at all: a mix of two saves could pay a battle twice, or never. An empty file
/// lies beside the models while a save is under way, and its name tells the next start what to do with the temporary files.
/// </summary>
static class SaveMarker
{
    static string Begun => Path.Combine(PathHelper.ModelsFolder, "save.begun");
    static string Committed => Path.Combine(PathHelper.ModelsFolder, "save.committed");

    public static bool IsCommitted => Files.Exists(Committed);

    /// <summary>Before the first temporary file is written. A disk that refuses a marker must not stop the save itself.</summary>
    public static void Begin() => ModelFile.Attempt(() => ModelFile.Write(Begun, ""));

    /// <summary>All temporary files are whole: from this one rename on, the save counts.</summary>
    public static void Commit()
    {
        if (Files.Exists(Begun)) ModelFile.Attempt(() => Files.Move(Begun, Committed));
    }

    public static void End() => ModelFile.Attempt(DeleteMarkers);

    /// <summary>Before the models load: drops a save that was only begun, and makes way for the files of a committed one.</summary>
    public static void SettleInterruptedSave() => ModelFile.Attempt(() =>
    {
        if (Files.Exists(Begun)) TemporaryFiles().ForEach(Files.Delete);
        else if (Files.Exists(Committed)) TemporaryFiles().ForEach(MakeWayFor);
        DeleteMarkers();
    });

    static List<string> TemporaryFiles() =>
        Files.List(PathHelper.ModelsFolder).FindAll(path => Path.GetExtension(path) == ModelFile.TempExtension);

    // The loader takes a temporary file only where the main one is missing.
    static void MakeWayFor(string temp)
    {
        string main = temp[..^ModelFile.TempExtension.Length];
        if (Files.Exists(main)) Files.Move(main, main + ModelFile.BackupExtension);
    }

    static void DeleteMarkers()
    {
        Files.Delete(Committed);
        Files.Delete(Begun);
    }
}
