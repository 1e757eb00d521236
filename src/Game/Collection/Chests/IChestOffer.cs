namespace Game;

/// <summary>A popup that shows a chest and what it holds, and may sell it.</summary>
public interface IChestOffer : IFilledByOpener
{
    /// <summary>Called by the opener as soon as the popup is shown.</summary>
    void InitializeRoots(int gemsCount, int chestIndex, bool canBuy, Action? onOpened, bool isFromLands, bool freeOpen);
}
