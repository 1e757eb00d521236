namespace Game;

/// <summary>The button that shows the price of the next revive.</summary>
public sealed class ReviveWithGemsButton : Component
{
    public Button Button = null!;
    public Label GemsAmountText = null!;

    public void UpdateVisuals(int gemsAmount) => GemsAmountText.SetNumber(gemsAmount);
}
