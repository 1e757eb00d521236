/*
 * Turns reward records of several kinds into prizes through Prizes.Of: the popup methods filter
 * theirs through Some before presenting them, while the tile methods show their one prize as it
 * comes.
 */
using Content;

namespace Game;

/// <summary>The page of collected rewards and its tiles, filled from the tables' own records.</summary>
public static class CollectedRewards
{
    extension(GiftPopup popup)
    {
        // With isBiomeReward set, the popup gets null in place of onCollectCallback, so the
        // callback is not passed on.
        public void Initialize(
            List<AutoModeRewardData> rewards, Action? onCollectCallback, string localizationTitleKey, bool isBiomeReward) =>
            popup.Present(Some(rewards.Select(Prizes.Of)), isBiomeReward ? null : onCollectCallback, Theme.Sky, localizationTitleKey);

        public void InitializeBiome(List<BiomeReward> biomeRewards, Action? onCollectCallback) =>
            popup.Present(Some(biomeRewards.Select(Prizes.Of)), onCollectCallback);

        public void InitializeFromMegaChest(OfferedReward rewardType, int rewardCount, Action? onCollectCallback) =>
            popup.Present(Some([Prizes.Of(rewardType, rewardCount)]), onCollectCallback);

        public void InitializeFromLoot(List<Loot> lootList, Action? onCollectCallback) =>
            popup.Present(Some(lootList.Select(Prizes.Of)), onCollectCallback);
    }

    extension(AutoModeRewardUIElement tile)
    {
        public void Initialize(OfferedReward rewardType, int count, RobotNameType robotNameType) =>
            tile.Tile.Show(Prizes.Of(rewardType, count, robotNameType));

        public void InitializeBiomeReward(BiomeReward reward) => tile.Tile.Show(Prizes.Of(reward));
        public void InitializeLootReward(Loot loot) => tile.Tile.Show(Prizes.Of(loot));
    }

    /// <summary>
    /// OfType drops the nulls and the filter then drops amounts of zero or less, so amounts of 3,
    /// null and 0 leave one prize. Empty input gives an empty list.
    /// </summary>
    static List<Prize> Some(IEnumerable<Prize?> prizes) => [.. prizes.OfType<Prize>().Where(prize => prize.Amount > 0)];
}
