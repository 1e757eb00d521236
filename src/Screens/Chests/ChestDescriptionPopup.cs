/*
 * Shows the contents of one chest and, if it is on offer, opens it for a key or for gems. Build
 * prepares a root for every chest table; InitializeRoots then picks one and records the terms in
 * offer, which a press reads later. OnOpenButtonClicked sends a free offer to OpenForKey and a
 * priced one to OpenForGems, and both hide the popup before they call OnOpened.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>Shows a chest and what it holds, and may offer it. It is the popup, not its opener, that takes the gems.</summary>
public sealed class ChestDescriptionPopup : GUIPopup, IChestOffer
{
    /// <summary>The picture and the contents of each chest, by the value of its <see cref="ChestType"/>.</summary>
    internal SceneObject[] Roots = [];

    internal PriceButton ButtonForGems = null!;

    PriceButton freeOpenButton = null!;

    /// <summary>Names the chest.</summary>
    TranslatedText title = null!;

    /// <summary>Says that a land's chest gives only its key, and whether that costs less than in the shop.</summary>
    SceneObject keyNote = null!;

    Label keyText = null!;
    Image keyPicture = null!;

    /// <summary>
    /// Null while the popup is only read, which makes a press do nothing.
    /// </summary>
    Offer? offer;

    /// <summary>A chest was bought for gems.</summary>
    [Dormant] public static Signal HidePopup { get; } = new();

    sealed record Offer(Price Price, ChestType Chest, Action? OnOpened, bool IsFromLands, bool IsFree);

    public static SceneObject Build()
    {
        // Sorted because InitializeRoots uses the number of the chest type as an index into Roots.
        var tables = Assets.Load<ChestRewardsConfig>(GameTables.Chests).ChestRewards.OrderBy(table => table.ChestType);
        var popup = new ChestDescriptionPopup { Roots = [.. tables.Select(ChestDescription.Build)] };
        var content = Ui.Column(
        [
            .. popup.Roots,
            Ui.Row(Ui.Icon(size: 96).As(out popup.keyPicture),
                    Ui.Paragraph().Aligned(Alignment.Left).Wide(740).As(out popup.keyText))
                .Inactive().As(out popup.keyNote),
            Open("Free").As(out popup.freeOpenButton),
            Open("Buy").As(out popup.ButtonForGems),
        ]);
        return Ui.Popup(PopupType.ChestDescriptionPopup, "chest.holds", content, popup).Widening(1560)
            .Having(out popup.title, "Title");

        static SceneObject Open(string name) =>
            Ui.PriceButton(440, 136).Named(name).Inactive().Calls<ChestDescriptionPopup>(it => it.OnOpenButtonClicked());
    }

    /// <summary>Opens it only to be read.</summary>
    public static void ShowContents(ChestType chest) => GUIManager.ShowPopupOnce<ChestDescriptionPopup>(PopupType.ChestDescriptionPopup,
        popup => popup.InitializeRoots(0, (int)chest, canBuy: false, null, isFromLands: false, freeOpen: true));

    /// <summary>
    /// Has to run at each showing, since it replaces the offer and sets both buttons. At most one
    /// button appears: with canBuy false neither does, whatever freeOpen says.
    /// </summary>
    public void InitializeRoots(int gemsCount, int chestIndex, bool canBuy, Action? onOpened, bool isFromLands, bool freeOpen)
    {
        offer = canBuy ? new(Price.Gems(gemsCount), (ChestType)chestIndex, onOpened, isFromLands, freeOpen) : null;
        freeOpenButton.Object.Active = canBuy && freeOpen;
        freeOpenButton.ShowFree();
        ButtonForGems.Object.Active = canBuy && !freeOpen;
        ButtonForGems.ShowPrice(Price.Gems(gemsCount), heading: isFromLands ? Texts.Translate("chest.key") : "");
        var chest = (ChestType)chestIndex;
        keyNote.Active = canBuy && isFromLands;
        if (keyNote.Active) PrizeTile.ShowPicture(new Prize.Keys(chest), keyPicture, LifeToken);
        // Cheaper means strictly below the usual price: against 100, 80 counts and 100 does not. A
        // chest without a usual price gets the plain note.
        bool isCheaper = GetManager<BalanceManager>().Config.ChestPrices.TryGetValue(chest, out int usual) && gemsCount < usual;
        keyText.Text = isCheaper ? Texts.Format("chest.keyNote.cheaper", usual) : Texts.Translate("chest.keyNote");
        // An index outside Roots leaves the title and the visible root as they were.
        if (!Roots.InRange(chestIndex)) return;
        title.Term = chest.GetTerm();
        foreach (var (index, root) in Roots.Index()) root.Active = index == chestIndex;
    }

    internal void OnOpenButtonClicked()
    {
        if (IsHidden || offer is null) return;
        if (offer.IsFree) OpenForKey(offer);
        else OpenForGems(offer);
    }

    void OpenForKey(Offer taken)
    {
        int keys = ChestKeys.Of(taken.Chest);
        // Three keys become two; at zero nothing is written, so the count does not go negative.
        if (keys > 0) ChestKeys.Set(taken.Chest, keys - 1);
        Hide();
        taken.OnOpened?.Invoke();
    }

    void OpenForGems(Offer taken)
    {
        // Only an offer from the lands leads on to the gems popup when gems are short.
        Action? ifShort = taken.IsFromLands ? () => GUIManager.ShowPopupOnce(PopupType.GemsPopup) : null;
        // If payment fails, the popup stays open and OnOpened is not called.
        if (!Till.TryPay(taken.Price, new($"Chest{(int)taken.Chest}", "Chest"), ifShort)) return;
        Hide();
        taken.OnOpened?.Invoke();
        // Raised last, after OnOpened, and only on the gems route.
        HidePopup.Raise();
    }
}
