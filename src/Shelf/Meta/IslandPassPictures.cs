/*
 * Chooses reward pictures for the island pass from two tables made once, which differ only in
 * their coin and gem icons.
 */
using static Game.EarnedReward;

namespace Game;

/// <summary>The pictures of one track's rewards.</summary>
public sealed record RewardToSprite(Dictionary<EarnedReward, AssetRef<Sprite>> RewardSprites);

public static class IslandPassPictures
{
    /// <summary>The tracks that are bought show heaps of money.</summary>
    static readonly RewardToSprite Free = Track("icons/coin", "icons/gem"), Bought = Track("icons/coins", "icons/gems");

    extension(IslandPassManager pass)
    {
        // A pass type other than Free gets the bought set. The dictionary is the shared one, so a
        // caller's change to it would show for later callers too.
        public Dictionary<EarnedReward, AssetRef<Sprite>> GetRewardSprites(PassType passType) =>
            (passType == PassType.Free ? Free : Bought).RewardSprites;
    }

    /// <summary>
    /// A reward type without an entry here makes a lookup by index throw.
    /// </summary>
    static RewardToSprite Track(string coins, string gems) => new(new()
    {
        [Coins] = coins, [Gems] = gems, [WoodenChest] = "chests/wood", [SilverChest] = "chests/silver",
        [GoldenChest] = "chests/gold", [LegendaryChest] = "chests/legendary",
    });
}
