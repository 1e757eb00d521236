namespace Game;

/// <summary>A badge that shows only while it has something to say. Where the player gains something at once it exclaims.</summary>
public sealed class NewItemsIndicator : Component
{
    public const string ExclamationText = "!";

    public Image Background = null!;
    public Label Text = null!;

    /// <summary>For what may wait: it shows a count, but a mere dot where others exclaim.</summary>
    public bool IsQuiet;

    public void SetText(string? text)
    {
        Text.Text = IsQuiet && text == ExclamationText ? "" : text ?? "";
        Background.Object.Active = !string.IsNullOrEmpty(text);
    }

    public void SetText(int count) => SetText(count > 0 ? $"{count}" : "");

    public void SetText(bool hasItem) => SetText(hasItem ? ExclamationText : "");
}
