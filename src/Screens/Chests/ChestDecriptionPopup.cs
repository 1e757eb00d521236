using static Game.ServiceLocator;

namespace Screens;

/// <summary>Shows a chest and what it holds, and may offer it. It is the popup, not its opener, that takes the gems.</summary>
public sealed class ChestDecriptionPopup : GUIPopup, IChestOffer
{
    /// <summary>The picture and the contents of each chest, by the value of its <see cref="ChestType"/>.</summary>
    internal SceneObject[] Roots = [];

    internal PriceButton ButtonForGems = null!;

    /// <summary>Says that a land's chest gives only its key.</summary>
    SceneObject keyNote = null!;

    Offer? offer;

    sealed record Offer(Price Price, ChestType Chest, Action? OnOpened);

    public static SceneObject Build()
    {
        var tables = Assets.Load<ChestRewardsConfig>(GameTables.Chests).ChestRewards.OrderBy(table => table.ChestType);
        var popup = new ChestDecriptionPopup { Roots = [.. tables.Select(ChestDescription.Build)] };
        var content = Ui.Column(
        [
            .. popup.Roots,
            Ui.Paragraph("chest.keyNote").Filling().Inactive().As(out popup.keyNote),
            Ui.PriceButton(440, 136).Named("Buy").Inactive().As(out popup.ButtonForGems)
                .Calls<ChestDecriptionPopup>(it => it.OnOpenButtonClicked()),
        ]);
        return Ui.Popup(PopupType.ChestDescriptionPopup, "chest.holds", content, popup).Widening(1560);
    }

    /// <summary>Opens it only to be read.</summary>
    public static void ShowContents(ChestType chest) => GUIManager.ShowPopupOnce<ChestDecriptionPopup>(PopupType.ChestDescriptionPopup,
        popup => popup.InitializeRoots(0, (int)chest, canBuy: false, null));

    public void InitializeRoots(int gemsCount, int chestIndex, bool canBuy, Action? onOpened)
    {
        offer = canBuy ? new(Price.Gems(gemsCount), (ChestType)chestIndex, onOpened) : null;
        ButtonForGems.Object.Active = canBuy;
        ButtonForGems.ShowPrice(Price.Gems(gemsCount));
        keyNote.Active = canBuy;
        if (!Roots.InRange(chestIndex)) return;
        foreach (var (index, root) in Roots.Index()) root.Active = index == chestIndex;
    }

    internal void OnOpenButtonClicked()
    {
        if (IsHidden || offer is not { } taken) return;
        var receipt = new Receipt($"Chest{(int)taken.Chest}", "Chest");
        if (!Till.TryPay(taken.Price, receipt, () => GUIManager.ShowPopupOnce(PopupType.GemsPopup))) return;
        Hide();
        taken.OnOpened?.Invoke();
        GetManager<ProgressManager>().ChestIndexSelected = (int)taken.Chest;
    }
}
