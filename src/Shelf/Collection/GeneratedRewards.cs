/*
 * Reads the last generated reward cards either by index, with null past the end, or one after
 * another, where a shared weak table remembers which cards were already handed out.
 */
using System.Runtime.CompilerServices;

namespace Game;

/// <summary>Asks for the robots and items of the last generation one by one.</summary>
public static class GeneratedRewards
{
    static readonly ConditionalWeakTable<RewardCard, object> passed = [];

    extension(ChestRewardManager rewards)
    {
        public DrawnItem? GetGeneratedEquipmentAtIndex(int index) => rewards.LastGenerated.ElementAtOrDefault(index)?.Equipment;
        public RobotNameType? GetGeneratedRobotAtIndex(int index) => rewards.LastGenerated.ElementAtOrDefault(index)?.Robot;

        public (RobotNameType Robot, AssetRef<Sprite> Sprite)? GetGeneratedRobotDataAtIndex(int index) =>
            rewards.LastGenerated.ElementAtOrDefault(index) is { Robot: { } robot } card ? (robot, card.Picture) : null;

        public DrawnItem? GetNextGeneratedEquipment() => Next(rewards, card => card.Equipment is not null)?.Equipment;
        public RobotNameType? GetNextGeneratedRobot() => Next(rewards, card => card.Robot is not null)?.Robot;
    }

    /// <summary>
    /// The order of the test matters: a card is marked as passed only if it is wanted, so asking
    /// for equipment leaves a robot-only card for the robot request.
    /// </summary>
    static RewardCard? Next(ChestRewardManager rewards, Func<RewardCard, bool> isWanted) =>
        rewards.LastGenerated.FirstOrDefault(card => isWanted(card) && passed.TryAdd(card, card));
}
