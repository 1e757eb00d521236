using static Game.ServiceLocator;

namespace Game;

/// <summary>Shows a chest and what it holds, and may offer it. It is the popup, not its opener, that takes the gems.</summary>
public sealed class ChestDecriptionPopup : GUIPopup
{
    /// <summary>The picture and the contents of each chest, by the value of its <see cref="ChestType"/>.</summary>
    public SceneObject[] Roots = [];

    public PriceButton FreeOpenButton = null!, ButtonForGems = null!;

    /// <summary>Says that a land's chest gives only its key.</summary>
    public SceneObject KeyNote = null!;

    Offer? offer;

    /// <summary>A chest was bought for gems.</summary>
    public static event Action? HidePopup;

    sealed record Offer(Price Price, ChestType Chest, Action? OnOpened, bool IsFromLands, bool IsFree);

    /// <summary>Opens it only to be read.</summary>
    public static void ShowContents(ChestType chest) => GUIManager.ShowPopupOnce<ChestDecriptionPopup>(PopupType.ChestDescriptionPopup,
        popup => popup.InitializeRoots(0, (int)chest, canBuy: false, null, isFromLands: false, freeOpen: true));

    /// <summary>Called by the opener as soon as the popup is shown.</summary>
    public void InitializeRoots(int gemsCount, int chestIndex, bool canBuy, Action? onOpened, bool isFromLands, bool freeOpen)
    {
        offer = canBuy ? new(Price.Gems(gemsCount), (ChestType)chestIndex, onOpened, isFromLands, freeOpen) : null;
        FreeOpenButton.Object.Active = canBuy && freeOpen;
        FreeOpenButton.ShowFree();
        ButtonForGems.Object.Active = canBuy && !freeOpen;
        ButtonForGems.ShowPrice(Price.Gems(gemsCount));
        KeyNote.Active = canBuy && isFromLands;
        if (!Roots.InRange(chestIndex)) return;
        foreach (var (index, root) in Roots.Index()) root.Active = index == chestIndex;
    }

    public void OnOpenButtonClicked()
    {
        if (IsHidden || offer is null) return;
        if (offer.IsFree) OpenForKey(offer);
        else OpenForGems(offer);
    }

    void OpenForKey(Offer taken)
    {
        int keys = ChestOpening.KeysOf(taken.Chest);
        if (keys > 0) GetManager<ProgressManager>().SetChestFreeOpenings(taken.Chest, keys - 1);
        Hide();
        taken.OnOpened?.Invoke();
    }

    void OpenForGems(Offer taken)
    {
        Action? ifShort = taken.IsFromLands ? () => GUIManager.ShowPopupOnce(PopupType.GemsPopup) : null;
        if (!Till.TryPay(taken.Price, new($"Chest{(int)taken.Chest}", "Chest"), ifShort)) return;
        Hide();
        taken.OnOpened?.Invoke();
        GetManager<ProgressManager>().ChestIndexSelected = (int)taken.Chest;
        HidePopup?.Invoke();
    }
}
