/*
 * Builds the contents popup from the reward tables, with one inactive root for each chest. Build
 * gathers the roots, the key note and two buttons into a column and hands them to the popup
 * script. Root joins the picture and name of a chest to its list, and Row makes a single line
 * whose amount label starts without text.
 */
namespace Screens;

/// <summary>A chest beside the list of what it holds, which is made from the chest's own table.</summary>
static class ChestDescriptionDialog
{
    const float ListWidth = 840, RowHeight = 108, TileSize = 92, PictureSize = 440;

    public static SceneObject Build()
    {
        // The popup shows the root whose position equals the number of the chest type, so the
        // tables must be sorted, and the types must run from 0 without gaps.
        var tables = Assets.Load<ChestRewardsConfig>(GameTables.Chests).ChestRewards.OrderBy(table => table.ChestType);
        var script = new ChestDecriptionPopup { Roots = [.. tables.Select(Root)] };
        var content = Ui.Column(
        [
            .. script.Roots,
            Ui.Paragraph("chest.keyNote").Filling().Inactive().As(out script.KeyNote),
            Open("Free").As(out script.FreeOpenButton),
            Open("Buy").As(out script.ButtonForGems),
        ]);
        return Ui.Popup(PopupType.ChestDescriptionPopup, "chest.holds", content, script).Widening(1560);

        // Both buttons start inactive and lead to the same handler; their names tell them apart.
        static SceneObject Open(string name) =>
            Ui.PriceButton(440, 136).Named(name).Inactive().Calls<ChestDecriptionPopup>(popup => popup.OnOpenButtonClicked());
    }

    static SceneObject Root(ChestRewardStruct table)
    {
        var chest = table.ChestType;
        // The deck is fetched once for all rows. A reward without a card of its type makes First
        // throw.
        var deck = Assets.Load<SOCardsDB>(GameTables.ChestCards).GetCardsForChest(chest)!.Cards;
        var rows = table.Rewards!.Select(entry => Row(entry, deck.First(card => card.TypeOfCard == entry.RewardType))).ToList();
        var picture = Ui.Box().Sized(PictureSize).Holding(
            RewardDialogs.Light(ChestOpeningDialog.Colours[chest]).Sized(1.4f * PictureSize),
            Ui.Icon(Assets.Load<ChestDBConfig>(GameTables.ChestPictures).ChestConfig[(int)chest].ClosedChestSprite, PictureSize));
        // Taken from the finished rows, so the units stand in the order of the table.
        var units = rows.ConvertAll(row => row.Require<ChestDescriptionRewardUnit>());
        return Ui.Halves(
                Ui.Column(gap: 0, picture, Ui.Title(chest.GetTerm(), Theme.ButtonText).Sized(600, 72)),
                Ui.Column(gap: Theme.Lift, rows).Wide(ListWidth))
            .Named($"{chest}").Inactive()
            .With(new ChestDescription { ChestType = chest, RewardUnits = units });
    }

    static SceneObject Row(RewardDataCards entry, SOCard card)
    {
        // The name begins after the tile and its margins, and ends before the amount column, which
        // is wider for coins.
        const float CoinsWidth = 460, CountWidth = 190, NameIndent = TileSize + Theme.Gap + Theme.Lift;
        var unit = new ChestDescriptionRewardUnit
        {
            RewardType = entry.RewardType,
            ShowMin = !entry.UseFloatMultipliers && entry.RewardAmount[0] == entry.RewardAmount[1],
        };
        var swatch = RewardCardView.SwatchOf(ChestRewardManager.RarityOf(entry.RewardType));
        float amountWidth = entry.RewardType == RewardType.Coins ? CoinsWidth : CountWidth;
        return Ui.Box().Sized(ListWidth, RowHeight).Backed(Plates.Well()).With(unit).Holding(
            Ui.Tile(swatch, TileSize, card.CardSpriteReference).Anchored(Alignment.Left, Theme.Lift),
            Ui.Text(card.CardName, Theme.BodyText).Aligned(Alignment.Left).Stretched(NameIndent, amountWidth + Theme.Gap, 0, 0),
            Ui.Label().Tinted(Theme.Gold).Aligned(Alignment.Right).Sized(amountWidth, RowHeight).Anchored(Alignment.Right, -Theme.Gap)
                .As(out unit.RewardText));
    }
}
