/*
 * Shows the bundle of one biome and sells it. Build makes the banner and fills the script's
 * fields, after which BiomeRoot calls Initialize with the biome, its index and itself. A press
 * checks, takes the gems, gives the prizes and marks the biome completed, all before GiftPopup
 * presents them; when that calls back, RemoveBiome asks the root to drop the banner. The same
 * prizes list serves the tiles, the gift and the popup, which keeps them in agreement.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The bundle of one biome, to be had once for gems. It is given with the payment, and shown afterwards.</summary>
public sealed class BiomeUIElementOffer : Script
{
    /// <summary>Rewards beyond these are given, but not shown here.</summary>
    const int MostRewards = 4;

    const float RewardSize = 180;

    Image island = null!, background = null!, ribbon = null!;
    Label landName = null!, profit = null!;
    PriceButton takeButton = null!;
    PrizeTile[] tiles = [];

    BiomeData currentBiomeData;

    /// <summary>What the card shows is what a press gives.</summary>
    List<Prize?> prizes = [];

    BiomeRoot parentBiomeRoot = null!;
    int biomeIndex;

    /// <summary>False when an offer is bought, true when it has been presented and removed.</summary>
    public static Signal<bool> BlockScroll { get; } = new();

    public static SceneObject Build()
    {
        // Made before the parts, so that each As can store its part in the script; With attaches
        // it at the end.
        var offer = new BiomeUIElementOffer();
        var tiles = Enumerable.Range(0, MostRewards).Select(_ => Ui.PrizeTile(RewardSize, Theme.Night)).ToList();
        offer.tiles = [.. tiles.Select(tile => tile.Require<PrizeTile>())];

        var island = Ui.Box("Island").Holding(
            Ui.Image(Lights.Rays).Stretched(-Theme.Gap),
            Ui.Icon().Stretched().As(out offer.island)).Placed(
            tall: new(new(-260, 110), new(330)),
            wide: new(new(-690, 0), new(410)));
        var name = Ui.Image(Plates.Ribbon(Theme.Paper)).As(out offer.ribbon).Holding(
            Ui.Label(size: Theme.ButtonText).Stretched(96, 96, Theme.Lift, Theme.Margin - Theme.Border).As(out offer.landName)).Placed(
            tall: new(new(190, 190), new(580, 148)),
            wide: new(new(-40, 130), new(760, 148)));
        var profit = Ui.Label(size: Theme.LabelText).As(out offer.profit).Placed(
            tall: new(new(150, 62), new(400, 60)),
            wide: new(new(640, 90), new(460, 90)));
        var rewards = Ui.Row(gap: Theme.Gap / 2, tiles).Placed(
            tall: new(new(-170, -165), new(620, RewardSize), Scale: 1),
            wide: new(new(-40, -75), new(620, RewardSize), Scale: 1.25f));
        var button = Ui.PriceButton().Named("TakeBiome").As(out offer.takeButton)
            .Calls<BiomeUIElementOffer>(it => it.OnCollectButtonPressed()).Placed(
            tall: new(new(310, -165), new(310, 140)),
            wide: new(new(640, -70), new(380, 150)));

        return Ui.Image().Named("Biome").Wide(Theme.PhoneWidth).Filling().As(out offer.background)
            .Holding(island, name, profit, rewards, button).With(offer);
    }

    public BiomeData GetCurrentBiomeData() => currentBiomeData;

    /// <param name="index">Its place among the biomes that are on offer.</param>
    public void Initialize(BiomeData biome, int index, BiomeRoot root)
    {
        currentBiomeData = biome;
        // Worked out once here; a press reads this list and does not ask for the prizes again.
        prizes = Prizes.Of(biome);
        biomeIndex = index;
        parentBiomeRoot = root;
        // A reference that is not valid leaves the picture as it was built, and a default colour
        // likewise leaves the ribbon's.
        if (biome.BiomeImageReference.IsValid) biome.BiomeImageReference.SetLoadedSprite(island, LifeToken);
        if (biome.BiomeBackReference.IsValid) biome.BiomeBackReference.SetLoadedSprite(background, LifeToken);
        if (biome.BiomeNameColor != default) ribbon.Colour = biome.BiomeNameColor;
        landName.Text = Texts.Translate(biome.BiomeName);
        profit.Text = Texts.Format("deals.biome.value", CountConverter.Times(biome.Profit));
        takeButton.ShowPrice(Price.Gems(biome.BiomePrice));
        SetupRewards();
    }

    internal void OnCollectButtonPressed()
    {
        var (biome, biomes) = (currentBiomeData, GetManager<BiomesManager>());
        // The completed state is asked of the manager on each press, so a second press after a
        // purchase ends here, before any payment.
        if (InParents<GUIPopup>() is { IsHidden: true } || biomes.GetBiomeById(biome.BiomeId).IsCompleted) return;
        // The last of the checks, because it takes the gems: a press that is refused for another
        // reason must not cost anything.
        if (!Till.TryPay(Price.Gems(biome.BiomePrice))) return;

        Prizes.Give(prizes);
        biomes.CompleteBiome(biome.BiomeId);
        // The index counts from 0 and the report from 1, so the first offer is reported as 1.
        GetManager<AnalyticsManager>().TrackBiomeOfferPurchased(biomeIndex + 1);
        takeButton.ShowTaken();
        // Paired with the true in RemoveBiome, which is raised only when GiftPopup calls back.
        BlockScroll.Raise(false);
        GiftPopup.Show(prizes, takeButton, RemoveBiome);
    }

    void SetupRewards()
    {
        // With two prizes, tiles 2 and 3 are hidden. With six, all four tiles show, and Zip stops
        // after the fourth prize.
        foreach (var (place, tile) in tiles.Index()) tile.Object.Active = place < prizes.Count;
        foreach (var (tile, prize) in tiles.Zip(prizes)) tile.Show(prize);
    }

    void RemoveBiome()
    {
        // The banner may be gone by now, for instance if InitializeBiomes has rebuilt the list.
        // Then there is nothing to remove, but the signal is still raised, so listeners that got
        // false also get true.
        if (!IsDestroyed) parentBiomeRoot.RemoveBiomeElement(currentBiomeData.BiomeId);
        BlockScroll.Raise(true);
    }
}
