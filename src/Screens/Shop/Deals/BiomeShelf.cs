/*
 * Builds the scene tree for a scrolling row of biome banners with an arrow at either side. Build
 * makes the BiomRoot script, gives it Banner as the template for its offers, and hands it the row,
 * the scroll view and the arrow buttons. Banner does the same for a BiomUIElementOffer: it creates
 * the script, fills its fields while the parts are made, and attaches it to the finished banner.
 */
namespace Screens;

/// <summary>The biomes' bundles: banners as wide as the tab, between two arrows.</summary>
static class BiomeShelf
{
    const float WideHeight = 480, TallHeight = 600, ArrowSize = 88, RewardSize = 180;
    const int MostRewards = 4;

    public static SceneObject Build()
    {
        // The template receives the method itself, not a banner built here, and the row starts
        // empty.
        var root = new BiomRoot { OfferTemplate = new(Banner) };
        var row = Ui.Row().Aligned(Alignment.Left).As(out root.BiomsRoot);
        return Ui.Box("Biomes").ByShape((it, wide) => it.High(wide ? WideHeight : TallHeight)).Holding(
                Ui.Scroll(row).Stretched().As(out root.Scroll),
                Arrow("PreviousBiome", "icons/back", Alignment.Left, Theme.Gap).As(out root.LeftArrowButton)
                    .Calls<BiomRoot>(biomes => biomes.ScrollLeft()),
                Arrow("NextBiome", "icons/forward", Alignment.Right, -Theme.Gap).As(out root.RightArrowButton)
                    .Calls<BiomRoot>(biomes => biomes.ScrollRight()))
            .With(root);
    }

    /// <summary>
    /// The offset is signed: the left arrow takes a positive gap and the right one a negative gap,
    /// so both move inwards.
    /// </summary>
    static SceneObject Arrow(string name, AssetRef<Sprite> icon, Alignment side, float inwards) =>
        Ui.IconButton(icon, Theme.Yellow, ArrowSize).Named(name).Anchored(side, inwards);

    static SceneObject Banner()
    {
        var offer = new BiomUIElementOffer();
        var tiles = Enumerable.Range(0, MostRewards).Select(_ => Ui.PrizeTile(RewardSize, Theme.Night)).ToList();
        // Keeps the order of the tiles in the row, so the first entry is the first tile on screen.
        offer.RewardsImage = [.. tiles.Select(tile => tile.Require<PrizeTile>())];

        // Each part has a place for the tall shape and one for the wide; a part that is moved in
        // one may need a matching change in the other.
        var island = Ui.Box("Island").Holding(
            Ui.Image(Lights.Rays).Stretched(-Theme.Gap),
            Ui.Icon().Stretched().As(out offer.LandsImage)).Placed(
            tall: new(new(-260, 110), new(330)),
            wide: new(new(-690, 0), new(410)));
        var name = Ui.Image(Plates.Ribbon(Theme.Paper)).As(out offer.BiomNameBackColor).Holding(
            Ui.Label(size: Theme.ButtonText).Stretched(96, 96, Theme.Lift, Theme.Margin - Theme.Border).As(out offer.LandsText)).Placed(
            tall: new(new(190, 190), new(580, 148)),
            wide: new(new(-40, 130), new(760, 148)));
        var profit = Ui.Row(
            Ui.Text("deals.biome.value"),
            Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).As(out offer.DiscountText)).Placed(
            tall: new(new(170, 50), new(460, 90)),
            wide: new(new(640, 90), new(460, 90)));
        // The wide shape enlarges the row by scale and not by size: 180 * 1.25 makes a tile appear
        // 225 high.
        var rewards = Ui.Row(gap: Theme.Gap / 2, tiles).Placed(
            tall: new(new(-170, -165), new(620, RewardSize), Scale: 1),
            wide: new(new(-40, -75), new(620, RewardSize), Scale: 1.25f));
        var button = Ui.PriceButton().Named("TakeBiome").As(out offer.CollectButton)
            .Calls<BiomUIElementOffer>(it => it.OnCollectButtonPressed()).Placed(
            tall: new(new(310, -165), new(310, 140)),
            wide: new(new(640, -70), new(380, 150)));

        return Ui.Image().Named("Biome").Wide(Theme.PhoneWidth).Filling().As(out offer.BiomBackColor)
            .Holding(island, name, profit, rewards, button).With(offer);
    }
}
