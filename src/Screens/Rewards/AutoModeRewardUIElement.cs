/*
 * Turns rewards of several kinds into prizes through Prizes.Of and shows them on one tile, which
 * Build has to set before any of the Initialize methods runs.
 */
namespace Screens;

/// <summary>One collected reward, from whichever table it comes.</summary>
public sealed class AutoModeRewardUIElement : Component
{
    internal PrizeTile Tile = null!;

    public static SceneObject Build(float size, Swatch? swatch = null)
    {
        var reward = new AutoModeRewardUIElement();
        return Ui.PrizeTile(size, swatch).As(out reward.Tile).With(reward);
    }

    public void Initialize(RewardType rewardType, int count, RobotNameType robotNameType) =>
        Tile.Show(Prizes.Of(rewardType, count, robotNameType));

    /// <summary>
    /// The reward's own icon goes along as the picture, except for a robot card, which passes
    /// default instead.
    /// </summary>
    public void InitializeBiomReward(BiomeReward reward) =>
        Tile.Show(Prizes.Of(reward), reward.RewardType == BiomeRewardType.RobotCard ? default : reward.RewardIconReference);

    public void InitializeLootReward(Loot loot) => Tile.Show(Prizes.Of(loot));
}
