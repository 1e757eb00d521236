namespace Game;

/// <summary>Where the profile lies.</summary>
public static class PathHelper
{
    /// <summary>Where the models' classes once stood. It is part of the files' names.</summary>
    const string Prefix = "ZElvoGames.PlayerProfile.Models.";

    public static string ModelsFolder => Path.Combine(Files.Folder, "Models");

    public static string ModelSavePath(Type type) => Path.Combine(ModelsFolder, Prefix + type.Name);
}
