namespace Engine;

/// <summary>The two sorting layers. What is on <see cref="Ui"/> is drawn after the rest, whatever its order.</summary>
public static class SortingLayers
{
    public const string Default = "Default", Ui = "UI";

    internal static string Checked(string layer) => layer is Default or Ui
        ? layer
        : throw new ArgumentException($"No sorting layer \"{layer}\"; expected \"{Default}\" or \"{Ui}\".", nameof(layer));
}
