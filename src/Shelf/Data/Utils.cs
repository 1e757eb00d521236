/*
 * Deletes stored preferences and saved model files. The two calls are independent, so a full wipe
 * needs both.
 */
namespace Game;

/// <summary>For maintenance: wipes what the player has.</summary>
public static class Utils
{
    public static void ClearPlayerPrefs() => CustomPlayerPrefs.DeleteAll();

    public static void ClearModels()
    {
        if (!Files.FolderExists(PathHelper.ModelsFolder)) return;
        Files.List(PathHelper.ModelsFolder).ForEach(Files.Delete);
        Files.DeleteFolder(PathHelper.ModelsFolder);
    }
}
