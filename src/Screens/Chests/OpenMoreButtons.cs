namespace Screens;

/// <summary>Offers one more chest and many more: for keys while there are any, otherwise for gems.</summary>
public sealed class OpenMoreButtons : Component
{
    const float ButtonWidth = 430, ButtonHeight = 176, WideX = -740;

    /// <summary>The pair of buttons, and the single one for a last key.</summary>
    internal SceneObject KeysObject = null!;

    SceneObject oneKeyObj = null!;

    internal Label OneChestPrice = null!, TenChestPrice = null!;

    SceneObject discount = null!;
    Label openMoreText = null!;

    /// <summary>How many keys are left; at the foot of the chest, as in the shop.</summary>
    SceneObject purse = null!;

    Label purseText = null!;

    /// <summary>On all three buttons, and in the purse.</summary>
    Image[] priceIcons = [];

    PriceLook oneLook = null!, manyLook = null!;

    public ChestPayment Payment { get; private set; }

    /// <summary>How many chests the second button opens.</summary>
    public int ManyCount { get; private set; }

    public static SceneObject Build()
    {
        var more = new OpenMoreButtons();
        var one = Priced("One", Theme.Blue, Ui.Text("chest.openOne"), out var oneIcon, out more.OneChestPrice)
            .Priced(out more.oneLook)
            .Calls<ChestLootPopup>(popup => popup.GenerateOnce());
        var ten = Priced("Ten", Theme.Yellow, Ui.Label().As(out more.openMoreText), out var tenIcon, out more.TenChestPrice)
            .Priced(out more.manyLook)
            .Holding(Ui.Box("Discount").Sized(140, 64).Backed(Plates.Tile(Theme.Red)).Pinned(Alignment.TopRight, -56, 14)
                .Holding(Ui.Label("−10%", Theme.BodyText)).As(out more.discount))
            .Calls<ChestLootPopup>(popup => popup.GenerateTen());
        var lastKey = Priced("LastKey", Theme.Blue, Ui.Text("chest.openOne"), out var keyIcon, out var keyCount)
            .Calls<ChestLootPopup>(popup => popup.GenerateOnce());
        keyCount.Text = "1";
        lastKey.Require<Button>().Costs = true;
        var purse = Purse(out more.purseText, out var purseIcon).As(out more.purse)
            .ByShape((it, wide) => it.Pinned(Alignment.Centre, wide ? -WideX : 0, wide ? -94 : 130));
        more.priceIcons = [oneIcon, tenIcon, keyIcon, purseIcon];
        return Ui.Box("More").Holding(Ui.Row(one, ten).As(out more.KeysObject), lastKey.As(out more.oneKeyObj), purse)
            .ByShape((it, wide) => it.Pinned(Alignment.Bottom, wide ? WideX : 0, wide ? 190 : 320))
            .With(new Arrival()).With(more);
    }

    /// <summary>A key and how many of them there are, which tells a price of "1/7" apart from a score.</summary>
    internal static SceneObject Purse(out Label count, out Image key) =>
        Ui.Amount(default).Having(out key).Having(out count).Padded(new Padding(16, 20, 2, 6))
            .Backed(Plates.Face(Theme.Night, 30, glossy: false));

    public void Show(ChestType chest)
    {
        int keys = ChestOpening.KeysOf(chest);
        bool isForGems = keys <= 0;
        Payment = isForGems ? ChestPayment.Gems : ChestPayment.Keys;
        ManyCount = ChestOpening.ManyOf(chest);

        // Wooden chests are not sold.
        Object.Active = true;
        oneKeyObj.Active = keys == 1;
        KeysObject.Active = keys > 1 || (isForGems && chest != ChestType.Wood);
        discount.Active = isForGems;
        purse.Active = keys > 1;
        purseText.SetNumber(keys);

        oneLook.Price = isForGems ? ChestOpening.PriceOf(chest, 1) : null;
        manyLook.Price = isForGems ? ChestOpening.PriceOf(chest, ManyCount) : null;
        OneChestPrice.Text = PriceOf(1);
        TenChestPrice.Text = PriceOf(ManyCount);
        openMoreText.Text = Texts.Format("ui.openTen.text", ManyCount);
        foreach (var icon in priceIcons) PrizeTile.ShowPicture(isForGems ? new Prize.Gems(1) : new Prize.Keys(chest), icon, LifeToken);

        string PriceOf(int count) => isForGems ? CountConverter.ToText(ChestOpening.PriceOf(chest, count).Amount) : $"{count}/{keys}";
    }

    static SceneObject Priced(string name, Swatch swatch, SceneObject caption, out Image icon, out Label price) =>
        Ui.Button(swatch, Theme.Radius,
                caption.Across(Alignment.Top, 60, y: -Theme.Gap / 2, margin: Theme.Gap),
                Ui.Amount(default, size: Theme.ButtonText).Pinned(Alignment.Bottom, y: 56).Having(out icon).Having(out price))
            .Named(name).Sized(ButtonWidth, ButtonHeight);
}
