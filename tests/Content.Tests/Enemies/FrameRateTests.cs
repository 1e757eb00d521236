using Game;

namespace Content.Tests;

/// <summary>An enemy is as dangerous on a slow machine as on a quick one, and at the faster pace.</summary>
public abstract class FrameRateTests
{
    /// <summary>Seconds of game time.</summary>
    const float Fight = 30;

    /// <summary>
    /// Chance, and a robot that is knocked about, make one fight unlike the next. Where that makes a difference, the average of more must not.
    /// </summary>
    const int MostFights = 12;

    /// <summary>
    /// Frames a second, and the pace. The first is the longest frame, which takes the same steps as 20, 30 and 60 a second at the usual
    /// pace; the others take shorter ones.
    /// </summary>
    static readonly (float Rate, float Pace)[] Settings = [(20, 2), (60, 1.5f), (144, 1)];

    public static TheoryData<string> Fighters(bool areBosses) =>
        [.. GameEnemies.All.Where(kind => !kind.IsHarmless && kind.IsBoss == areBosses).Select(kind => kind.Name)];

    protected static void CheckHitsOf(string name)
    {
        int[] hits = new int[Settings.Length];
        int fights = 0;
        do
        {
            for (int i = 0; i < hits.Length; i++) hits[i] += HitsIn(name, Settings[i], fights);
            fights++;
            Assert.DoesNotContain(0, hits);
        }
        while (hits.Max() - hits.Min() > fights && fights < MostFights);
        Assert.InRange(hits.Max() - hits.Min(), 0, fights);
    }

    static int HitsIn(string name, (float Rate, float Pace) setting, int fight)
    {
        using var duel = EnemyDuel.With(name, luck: fight);
        Clock.Scale = setting.Pace;
        for (float end = Clock.Now + Fight; Clock.Now < end;)
        {
            EngineTest.Step(seconds: 1 / setting.Rate);
            BattleTest.Robot.Health!.Current = BattleTest.Robot.Health.Maximum;
            if (duel.IsGone) duel.Spawn();

            // A treant's roots spare who stands still, so this robot steps onto them.
            if (name == Treant.Kind.Name && EnemyDuel.Marks is [var root, ..]) BattleTest.Robot.Transform.Position = root.Transform.Position;
        }
        return duel.Hits;
    }
}

/// <summary>Apart from the bosses, to run side by side with them.</summary>
public sealed class CommonFrameRateTests : FrameRateTests
{
    [Theory, MemberData(nameof(Fighters), false)]
    public void It_hits_a_robot_that_stands_still_as_often_at_any_frame_rate_and_pace(string name) => CheckHitsOf(name);
}

public sealed class BossFrameRateTests : FrameRateTests
{
    [Theory, MemberData(nameof(Fighters), true)]
    public void It_hits_a_robot_that_stands_still_as_often_at_any_frame_rate_and_pace(string name) => CheckHitsOf(name);
}
