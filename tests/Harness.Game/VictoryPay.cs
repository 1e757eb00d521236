using Game;

namespace Harness;

public static class VictoryPay
{
    /// <summary>What a land pays for all its waves and its boss, not doubled.</summary>
    public static int PayOf(this Land land, EarnedReward type) => land.WaveRewards
        .SelectMany(wave => wave.Rewards).Concat(land.CompleteRewards).Where(reward => reward.TypeReward == type).Sum(reward => reward.Count);
}
