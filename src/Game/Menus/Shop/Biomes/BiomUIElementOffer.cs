using static Game.ServiceLocator;

namespace Game;

/// <summary>The bundle of one biome, to be had once for gems. It is given with the payment, and shown afterwards.</summary>
public sealed class BiomUIElementOffer : Script
{
    public Image LandsImage = null!, BiomBackColor = null!, BiomNameBackColor = null!;
    public Label LandsText = null!, DiscountText = null!;
    public PriceButton CollectButton = null!;

    /// <summary>Rewards beyond these are given, but not shown here.</summary>
    public PrizeTile[] RewardsImage = [];

    BiomeData currentBiomeData;
    BiomRoot parentBiomRoot = null!;
    int biomeIndex;

    /// <summary>False when an offer is bought, true when it has been presented and removed.</summary>
    public static event Action<bool>? BlockScroll;

    /// <summary>An offer was bought for so many gems, which are taken already.</summary>
    public static event Action<int>? BiomsCountMinus;

    public BiomeData GetCurrentBiomeData() => currentBiomeData;

    /// <param name="index">Its place among the biomes that are on offer.</param>
    public void Initialize(BiomeData biome, int index, BiomRoot root)
    {
        currentBiomeData = biome;
        biomeIndex = index;
        parentBiomRoot = root;
        if (biome.BiomeImageReference.IsValid) biome.BiomeImageReference.SetLoadedSprite(LandsImage, LifeToken);
        if (biome.BiomeBackReference.IsValid) biome.BiomeBackReference.SetLoadedSprite(BiomBackColor, LifeToken);
        if (biome.BiomNameColor != default) BiomNameBackColor.Colour = biome.BiomNameColor;
        LandsText.Text = Texts.Translate(biome.BiomeName);
        DiscountText.Text = $"{biome.Profit * 100}%";
        CollectButton.ShowPrice(Price.Gems(biome.BiomePrice), Texts.Translate(PriceButton.OnceTerm));
        SetupRewards(biome.Rewards);
    }

    public void OnCollectButtonPressed()
    {
        var (biome, biomes) = (currentBiomeData, GetManager<BiomsManager>());
        if (InParents<GUIPopup>() is { IsHidden: true } || biomes.GetBiomeById(biome.BiomeId).IsCompleted) return;
        if (!Till.TryPay(Price.Gems(biome.BiomePrice))) return;

        BiomeGrant.Give(biome.Rewards);
        biomes.CompleteBiome(biome.BiomeId);
        PlayerProfile.SaveSoon();
        GetManager<AnalyticsManager>().TrackBiomOfferPurchased(biomeIndex + 1);
        CollectButton.ShowTaken();
        BlockScroll?.Invoke(false);
        BiomsCountMinus?.Invoke(biome.BiomePrice);
        if (biome.Rewards.Count == 0) RemoveBiom();
        else AutoModeCollectRewardPopup.Show([.. biome.Rewards], RemoveBiom);
    }

    void SetupRewards(IReadOnlyList<BiomeReward> rewards)
    {
        foreach (var (place, tile) in RewardsImage.Index()) tile.Object.Active = place < rewards.Count;
        foreach (var (tile, reward) in RewardsImage.Zip(rewards))
        {
            tile.Show(Prizes.Of(reward), reward.RewardIconReference);
            tile.Amount.SetConvertedValue(reward.RewardAmount, reward.RewardType == BiomeRewardType.Chest ? CountConverter.XPrefix : "");
        }
    }

    void RemoveBiom()
    {
        if (!IsDestroyed) parentBiomRoot.RemoveBiomElement(currentBiomeData.BiomeId);
        BlockScroll?.Invoke(true);
    }
}
