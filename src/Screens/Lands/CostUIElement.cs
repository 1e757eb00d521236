namespace Screens;

/// <summary>A price. Its owner sets the icon of the currency.</summary>
public sealed class CostUIElement : Component
{
    public Image Icon = null!;
    public Label CostText = null!;

    public void SetCost(string cost) => CostText.Text = cost;
}
