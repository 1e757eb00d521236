namespace Game;

/// <summary>
/// The file of one model and its companions. Only the temporary file is ever written to; the others change by renaming alone,
/// so that no kill and no full disk can leave half of one.
/// </summary>
sealed class ModelFile(Type type)
{
    public const string TempExtension = ".tmp", BackupExtension = ".bak";

    /// <summary>In bytes: the shortest JSON object.</summary>
    const int LeastLength = 2;

    /// <summary>What the temporary file holds for the next save.</summary>
    string? prepared;

    public Type Type => type;
    public string Main => PathHelper.ModelSavePath(type);
    public string Temp => Main + TempExtension;
    public string Backup => Main + BackupExtension;

    public static bool IsEmpty(string path) => Files.Length(path) < LeastLength;

    /// <summary>Makes the models' folder first, if it is missing.</summary>
    public static void Write(string path, string text)
    {
        if (!Files.FolderExists(PathHelper.ModelsFolder)) Files.CreateFolder(PathHelper.ModelsFolder);
        Files.WriteAll(path, text);
    }

    /// <summary>For tidying up, where a failure changes nothing that the next start cannot bear.</summary>
    public static bool Attempt(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            return false;
        }
    }

    /// <summary>Gives the disk a head start on a save of that text. A failure is left for the save to meet and to tell.</summary>
    public void Prepare(string json) => prepared = Attempt(() => Write(Temp, json)) ? json : null;

    /// <summary>The version before becomes the backup.</summary>
    public void Save(string json)
    {
        bool backedUp = false;
        try
        {
            if (prepared != json || !Files.Exists(Temp)) Write(Temp, json);
            prepared = null;
            if (IsEmpty(Temp)) throw new IOException("WriteAllText produced empty file");
            if (Files.Exists(Main))
            {
                Files.Move(Main, Backup);
                backedUp = true;
            }
            Files.Move(Temp, Main);
        }
        catch (Exception error) when (Files.IsFailure(error))
        {
            CustomDebug.LogError($"Failed to save {type.Name}: {error.Message}");
            if (backedUp && Attempt(RestoreBackup)) CustomDebug.LogWarning($"Restored {type.Name} from backup after save failure");
            DeleteTemp();
            throw;
        }
    }

    public void RestoreBackup()
    {
        Files.Copy(Backup, Temp);
        Files.Move(Temp, Main);
    }

    public void DeleteTemp() => Attempt(() => Files.Delete(Temp));
}
