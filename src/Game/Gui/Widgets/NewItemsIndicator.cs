namespace Game;

/// <summary>A badge that shows only while it has something to say. Where the player gains something at once it exclaims.</summary>
public sealed class NewItemsIndicator : Component
{
    public const string ExclamationText = "!";

    public Label Text = null!;

    /// <summary>For what may wait: the dot is shown where others exclaim, and the pill with the text only for a count.</summary>
    public SceneObject? Dot, Pill;

    public void SetText(string? text)
    {
        Text.Text = text ?? "";
        Object.Active = Text.Text.Length > 0;
        Dot?.Active = text == ExclamationText;
        Pill?.Active = text != ExclamationText;
    }

    public void SetText(int count) => SetText(count > 0 ? $"{count}" : "");

    public void SetText(bool hasItem) => SetText(hasItem ? ExclamationText : "");
}
