using Game;

namespace Content.Tests;

/// <summary>Every kind that marks its attacks throws, rolls and shoots, and is felled on the way.</summary>
public abstract class RedGroundTests
{
    /// <summary>Seconds from an attack's first mark to the death of who makes it: in its warning, as it begins, and well under way.</summary>
    static readonly float[] Ends = [0.4f, 1, 1.6f];

    /// <summary>Other tiers fight alike, but for those of a boss.</summary>
    public static TheoryData<string, TierType> Fighters(bool areBosses) =>
    [
        .. EveryEnemyTests.Tiers.Where(row => KindOf(row.Data.Item1) is { IsHarmless: false } kind
            && kind.IsBoss == areBosses && (areBosses || row.Data.Item2 == TierType.Tier1))
            .DefaultIfEmpty(new(areBosses ? "spider-lord" : "golem", TierType.Tier1)),
    ];

    protected static void CheckBlowsOf(string name, TierType tier)
    {
        const float Round = 10, BossRound = 24, Aftermath = 2.5f;
        bool isBoss = KindOf(name).IsBoss;
        using var duel = EnemyDuel.With(name, tier);
        var watch = new BlowWatch();
        duel.Watch = watch.Look;

        duel.Run(isBoss ? BossRound : Round);
        duel.Provoke(standSeconds: 0, passes: 2);
        if (isBoss)
        {
            duel.WearDown(0.45f);
            duel.Run(BossRound);
        }
        foreach (float end in duel.IsHazard || !watch.SawMarks ? [] : isBoss ? Ends[..1] : Ends)
        {
            if (duel.IsGone) duel.Spawn();
            duel.RunUntil(() => EnemyDuel.Marks.Count == 0, Round);
            duel.RunUntil(() => EnemyDuel.Marks.Count > 0, Round);
            duel.Run(end);
            duel.WearDown(0);
            duel.Run(Aftermath);
        }
        if (watch.SawMarks) Assert.Empty(watch.Foul);
    }

    static EnemyKind KindOf(string name) => GameEnemies.All.Single(kind => kind.Name == name);
}

/// <summary>Apart from the bosses, to run side by side with them: together they take minutes.</summary>
public sealed class CommonRedGroundTests : RedGroundTests
{
    [Theory, MemberData(nameof(Fighters), false)]
    public void Nobody_is_hurt_on_unmarked_ground_or_by_the_dead(string name, TierType tier) =>
        CheckBlowsOf(name, tier);
}

public sealed class BossRedGroundTests : RedGroundTests
{
    [Theory, MemberData(nameof(Fighters), true)]
    public void Nobody_is_hurt_on_unmarked_ground_or_by_the_dead(string name, TierType tier) =>
        CheckBlowsOf(name, tier);
}
