using Game;

namespace Content;

/// <summary>
/// Keeps the face of a button true to its price: bright while the player can pay it, dark and matt while not. It takes a press
/// all the same, which then tells what is lacking.
/// </summary>
public sealed class PriceLook : Script
{
    public Image Face = null!;
    public Sprite PayFace = null!, ShortFace = null!;

    /// <summary>None while the button costs nothing.</summary>
    public Price? Price;

    protected override void OnActivated() => OnFrame(0);

    protected override void OnFrame(float dt)
    {
        Face.Sprite = Price is { } price && !Till.CanPay(price) ? ShortFace : PayFace;
        Get<Button>()?.IsOnlyByChoice = Price is { IsDear: true };
    }
}
