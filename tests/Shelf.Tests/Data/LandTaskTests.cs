/*
 * Checks when land tasks pay out, given a battle result whose details travel as JSON inside
 * ResultData.
 */
namespace Shelf.Tests;

public sealed class LandTaskTests : GameTest
{
    /// <summary>
    /// The limits themselves count: 150 seconds and 3 waves are enough, while 149.9 seconds and 2
    /// waves are not.
    /// </summary>
    [Theory]
    [InlineData(150, 2, GameExitType.Lose, true, false, false)]
    [InlineData(149.9f, 3, GameExitType.Win, false, true, true)]
    public void A_task_is_earned_at_its_number_and_keeps_back_what_is_collected_by_hand(
        float seconds, int waves, GameExitType exit, bool survived, bool cleared, bool won)
    {
        var battle = new ArcadeResultData { SpentTime = seconds, WaveCompleted = waves };
        var result = new ResultData { GameExitType = exit, Data = CompactJson.Write(battle) };
        Check(new SurviveTimeTaskData { TimeToSurvive = 150 }, survived);
        Check(new CompleteWavesTaskData { WaveCompleteCount = 3 }, cleared);
        Check(new CompleteLevel(), won);

        void Check(ILandTaskData task, bool earned)
        {
            task.PossibleRewards = [new(EarnedReward.Coins, 5), new(EarnedReward.Gems, 1) { ManualCollect = true }];
            Assert.Equal(earned, task.TryGetRewards(result, out var rewards));
            Assert.Equal(earned ? [5] : [], rewards.Select(reward => reward.Count));
            // The task itself holds back the gem marked ManualCollect and yields only 5, but its
            // clone hands out both, 5 and 1. A task that is not earned yields an empty list from
            // either.
            task.Clone().TryGetRewards(result, out rewards);
            Assert.Equal(earned ? [5, 1] : [], rewards.Select(reward => reward.Count));
        }
    }
}
