namespace Game;

/// <summary>Where the profile lies.</summary>
public static class PathHelper
{
    /// <summary>Where the models' classes once stood. It is part of the files' names.</summary>
    const string Prefix = "ZElvoGames.PlayerProfile.Models.";

    public static string ModelsFolder => Path.Combine(Files.Folder, "Models");

    public static string ModelSavePath(Type type) => Path.Combine(ModelsFolder, Prefix + type.Name);
}

/// <summary>
/// The file of one model and its companions. Only the temporary file is ever written to; the others change by renaming alone,
/// so that no kill and no full disk can leave half of one.
/// </summary>
sealed class ModelFile(Type type)
{
    /// <summary>In bytes: the shortest JSON object.</summary>
    const int LeastLength = 2;

    public Type Type => type;
    public string Main { get; } = PathHelper.ModelSavePath(type);
    public string Temp => Main + JointSave.TempExtension;
    public string Backup => Main + JointSave.BackupExtension;

    public static bool IsEmpty(string path) => Files.Length(path) < LeastLength;

    public void RestoreBackup()
    {
        Files.Copy(Backup, Temp);
        Files.Move(Temp, Main);
    }

    public void DeleteTemp() => Files.Attempt(() => Files.Delete(Temp));
}
