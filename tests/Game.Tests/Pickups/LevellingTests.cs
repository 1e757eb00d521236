/*
 * Exercises LeveledCharacter on its own: gaining experience, the surplus kept after a level, and
 * restoring saved levels. The constructor records each OnLevelUp in a list, which the tests
 * compare with the levels they expect.
 */
namespace Game.Tests;

public class LevellingTests : EngineTest
{
    readonly LeveledCharacter robot = Objects.New("Robot").Add<LeveledCharacter>();
    readonly List<int> announced = [];

    public LevellingTests() => robot.OnLevelUp.Add(announced.Add);

    /// <summary>
    /// One gain brings at most one level: 40 + 170 = 210 against 100 gives level 2 with 10 points.
    /// A threshold of 0 leaves the points alone, and 3 × 1.5 = 4.5 counts as 5, though listeners
    /// hear the plain 3.
    /// </summary>
    [Theory]
    [InlineData(100, 1, new[] { 40, 170 }, 2, 10)]
    [InlineData(100, 1, new[] { 100, 100, 99 }, 3, 99)]
    [InlineData(0, 1, new[] { 5, 0 }, 3, 5)]
    [InlineData(100, 1.5f, new[] { 3 }, 1, 5)]
    public void Experience_gives_one_level_at_a_time(int threshold, float multiplier, int[] gains, int level, int points)
    {
        List<int> reported = [];
        robot.OnXpAdded.Add(reported.Add);
        robot.Initialize([threshold]);
        robot.XPMultiplier = multiplier;
        foreach (int gain in gains) robot.AddXP(gain);

        Assert.Equal((level, points, level - 1), (robot.CurrentLevel, robot.ExperiencePoints, robot.RemainingLevelUps));
        Assert.Equal(Enumerable.Range(2, level - 1), announced);
        Assert.Equal(gains, reported);
    }

    [Fact]
    public void A_restore_announces_the_waiting_levels_before_the_battle_goes_on()
    {
        robot.Initialize([10, 20, 30]);
        // Two choices wait at level 6, so levels 5 and 6 are announced during the call. Past the
        // end of the list the last threshold, 30, goes on counting.
        robot.Restore(level: 6, xpPoints: 4, remainingLevelUps: 2);
        Assert.Equal([5, 6], announced);
        Assert.Equal((2, 30), (robot.RemainingLevelUps, robot.MaxExperiencePoints));
    }

    [Fact]
    public void A_level_gained_just_after_a_restore_brings_one_choice()
    {
        robot.Initialize([10]);
        robot.Restore(level: 6, xpPoints: 9, remainingLevelUps: 1);
        robot.AddXP(1);
        Play(1);
        Assert.Equal([6, 7], announced.Order());
    }
}
