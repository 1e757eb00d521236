namespace Game;

/// <summary>Offers one chest. It is the popup, not its opener, that takes the gems.</summary>
public sealed class ChestDecriptionPopup : GUIPopup
{
    public ChestOffer? Offer { get; private set; }

    public sealed record ChestOffer(int GemsCount, int ChestIndex, bool CanBuy, Action? OnOpened, bool IsFromLands, bool FreeOpen);

    /// <summary>Called by the opener as soon as the popup is shown.</summary>
    public void InitializeRoots(int gemsCount, int chestIndex, bool canBuy, Action? onOpened, bool isFromLands, bool freeOpen) =>
        Offer = new(gemsCount, chestIndex, canBuy, onOpened, isFromLands, freeOpen);
}
