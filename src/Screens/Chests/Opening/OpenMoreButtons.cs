namespace Screens;

/// <summary>Offers one more chest and many more: for keys while there are any, otherwise for gems.</summary>
public sealed class OpenMoreButtons : Component
{
    /// <summary>The pair of buttons, and the single one for a last key.</summary>
    public SceneObject KeysObject = null!, OneKeyObj = null!;

    public SceneObject DiscountObj = null!;
    public Label OneChestPrice = null!, TenChestPrice = null!, OpenMoreText = null!;

    /// <summary>On all three buttons.</summary>
    public Image[] PriceIcons = [];

    public ChestPayment Payment { get; private set; }

    /// <summary>How many chests the second button opens.</summary>
    public int ManyCount { get; private set; }

    public void Show(ChestType chest)
    {
        int keys = ChestOpening.KeysOf(chest);
        bool isForGems = keys <= 0;
        Payment = isForGems ? ChestPayment.Gems : ChestPayment.Keys;
        ManyCount = isForGems ? ChestOpening.BulkCount : Math.Min(keys, ChestOpening.BulkCount);

        // Wooden chests are not sold.
        Object.Active = true;
        OneKeyObj.Active = keys == 1;
        KeysObject.Active = keys > 1 || (isForGems && chest != ChestType.Wood);
        DiscountObj.Active = isForGems;

        OneChestPrice.Text = PriceOf(1);
        TenChestPrice.Text = PriceOf(ManyCount);
        OpenMoreText.Text = $"{Texts.Translate("ui.openTen.text")} {CountConverter.XPrefix}{ManyCount}";
        foreach (var icon in PriceIcons) PrizeTile.ShowPicture(isForGems ? new Prize.Gems(1) : new Prize.Keys(chest), icon, LifeToken);

        string PriceOf(int count) => isForGems ? CountConverter.ToText(ChestOpening.PriceOf(chest, count).Amount) : $"{count}/{keys}";
    }
}
