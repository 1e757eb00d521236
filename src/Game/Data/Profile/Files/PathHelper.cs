namespace Game;

/// <summary>Where the profile lies.</summary>
public static class PathHelper
{
    public static string ModelsFolder => Path.Combine(Files.Folder, "Models");

    public static string ModelSavePath(Type type) => Path.Combine(ModelsFolder, type.FullName!);
}
