namespace Screens;

/// <summary>The heading above a grid.</summary>
public class HeaderElement : Component
{
    public Label HeaderText = null!;

    public void ChangeText(string text) => HeaderText.Text = text;
}
