namespace Engine;

/// <summary>Another way of drawing an <see cref="Image"/>.</summary>
public sealed class ImageMaterial : Asset
{
    /// <summary>For what is locked or cannot be used.</summary>
    public static ImageMaterial Grey { get; } = new() { IsGrey = true };

    /// <summary>Keeps its colours on a button that turns grey.</summary>
    public static ImageMaterial Plain { get; } = new();

    /// <summary>For glows: adds its light to what lies beneath.</summary>
    public static ImageMaterial Additive { get; } = new() { IsAdditive = true };

    public bool IsGrey { get; init; }
    public bool IsAdditive { get; init; }
}
