using Game;

namespace Content;

/// <summary>
/// Keeps the face of a button true to its price: bright while the player can pay it, dark and matt under a red price while not.
/// It takes a press all the same, which then tells what is lacking.
/// </summary>
public sealed class PriceLook : Script
{
    /// <summary>Paler than a loss: a shelf may hold ten of them.</summary>
    static readonly Colour Short = Colour.Hex(0xFF9A84);

    public Image Face = null!;
    public Sprite PayFace = null!, ShortFace = null!;

    /// <summary>These tell the price.</summary>
    public Label[] Amounts = [];

    /// <summary>None while the button costs nothing.</summary>
    public Price? Price;

    protected override void OnActivated() => OnFrame(0);

    protected override void OnFrame(float dt)
    {
        bool canPay = Price is not { } price || Till.CanPay(price);
        Face.Sprite = canPay ? PayFace : ShortFace;
        foreach (var amount in Amounts) amount.Colour = ColourOf(canPay);
        Get<Button>()?.IsOnlyByChoice = Price is { IsDear: true };
    }

    /// <summary>The lettering of a price.</summary>
    public static Colour ColourOf(bool canPay) => canPay ? Colour.White : Short;
}
