namespace Engine;

/// <summary>A text that is packed with the program and loaded by address.</summary>
public sealed class TextAsset(string text) : Asset
{
    public string Text { get; } = text;
}
