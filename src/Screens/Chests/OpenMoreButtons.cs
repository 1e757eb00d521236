namespace Screens;

/// <summary>Offers one more chest and many more, as the shop does: for keys while there are any, otherwise for gems.</summary>
public sealed class OpenMoreButtons : Component
{
    const float ButtonWidth = 430, ButtonHeight = 168, WideX = -740;

    internal PriceButton OneButton = null!, ManyButton = null!;

    /// <summary>How many keys are left; at the foot of the chest, as in the shop.</summary>
    SceneObject purse = null!;

    Label purseText = null!;
    Image purseIcon = null!;
    SceneObject discount = null!;

    public ChestPayment Payment { get; private set; }

    /// <summary>How many chests the second button opens.</summary>
    public int ManyCount { get; private set; }

    public static SceneObject Build()
    {
        var more = new OpenMoreButtons();
        var one = Ui.PriceButton(ButtonWidth, ButtonHeight).Named("One").As(out more.OneButton)
            .Calls<ChestLootPopup>(popup => popup.GenerateOnce());
        var many = Ui.PriceButton(ButtonWidth, ButtonHeight).Named("Ten").As(out more.ManyButton)
            .Holding(Ui.Box("Discount").Sized(140, 64).Backed(Plates.Tile(Theme.Red)).Pinned(Alignment.TopRight, -56, 14)
                .Holding(Ui.Label("−10%", Theme.BodyText)).As(out more.discount))
            .Calls<ChestLootPopup>(popup => popup.GenerateTen());
        var purse = Purse(out more.purseText, out more.purseIcon).As(out more.purse)
            .ByShape((it, wide) => it.Pinned(Alignment.Centre, wide ? -WideX : 0, wide ? -94 : 130));
        return Ui.Box("More").Holding(Ui.Row(one, many), purse)
            .ByShape((it, wide) => it.Pinned(Alignment.Bottom, wide ? WideX : 0, wide ? 190 : 320))
            .With(new Arrival()).With(more);
    }

    /// <summary>A key and how many of them there are, which tells a price of "1/7" apart from a score.</summary>
    internal static SceneObject Purse(out Label count, out Image key) =>
        Ui.Amount(default).Having(out key).Having(out count).Padded(new Padding(16, 20, 2, 6))
            .Backed(Plates.Face(Theme.Night, 30, glossy: false));

    public void Show(ChestType chest)
    {
        int keys = ChestKeys.Of(chest);
        bool isForGems = keys <= 0;
        Payment = isForGems ? ChestPayment.Gems : ChestPayment.Keys;
        ManyCount = ChestOpening.ManyOf(chest);

        // Wooden chests are not sold.
        bool isSold = !isForGems || chest != ChestType.Wood;
        Object.Active = true;
        OneButton.Object.Active = isSold;
        ManyButton.Object.Active = isSold && keys != 1;
        discount.Active = isForGems;
        purse.Active = keys > 1;
        purseText.SetNumber(keys);
        purseIcon.Sprite = chest.GetKey();

        OneButton.ShowChestPrice(chest, 1, Texts.Translate("chest.openOne"));
        ManyButton.ShowChestPrice(chest, ManyCount);
    }
}
