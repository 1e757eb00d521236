namespace Game;

/// <summary>A badge that shows only while it has something to say.</summary>
public sealed class NewItemsIndicator : Component
{
    public const string ExclamationText = "!";

    public Image Background = null!;
    public Label Text = null!;

    public void SetText(string? text)
    {
        Text.Text = text ?? "";
        Background.Object.Active = !string.IsNullOrEmpty(text);
    }

    public void SetText(int count) => SetText(count > 0 ? $"{count}" : "");

    public void SetText(bool hasItem) => SetText(hasItem ? ExclamationText : "");
}
