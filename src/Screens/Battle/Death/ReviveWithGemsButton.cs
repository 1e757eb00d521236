/*
 * Wires a button, its gem amount and its price look to one component in Build, which must run
 * before UpdateVisuals because it fills the fields that method writes to.
 */
namespace Screens;

/// <summary>The button that shows the price of the next revive.</summary>
public sealed class ReviveWithGemsButton : Component
{
    internal Button Button = null!;
    Label gemsAmountText = null!;
    PriceLook look = null!;

    public static SceneObject Build()
    {
        var revive = new ReviveWithGemsButton();
        return Ui.Button("hud.revive", Theme.Purple, Ui.Amount("icons/gem", size: Theme.ButtonText).Having(out revive.gemsAmountText))
            .Priced(out revive.look).As(out revive.Button).With(revive);
    }

    public void UpdateVisuals(int gemsAmount)
    {
        // Label and look are fed from the same number, so the price shown and the price set on the
        // look cannot differ.
        gemsAmountText.SetConvertedValue(gemsAmount);
        look.Price = Price.Gems(gemsAmount);
    }
}
