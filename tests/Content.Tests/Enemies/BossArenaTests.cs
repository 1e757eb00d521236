/*
 * Fights each boss in both tiers with the robot held in one corner of the arena and then in the
 * opposite one. The watch does both jobs: it puts the robot back and then measures how far the
 * targets in play are from the arena.
 */
using ActionKit;
using Game;

namespace Content.Tests;

public class BossArenaTests
{
    public static TheoryData<string, TierType> Bosses =>
    [
        .. GameEnemies.All.Where(kind => kind.IsBoss)
            .SelectMany(kind => new[] { TierType.Tier1, TierType.Tier2 }, (kind, tier) => new TheoryDataRow<string, TierType>(kind.Name, tier)),
    ];

    [Theory, MemberData(nameof(Bosses))]
    public void A_boss_stays_within_the_fence_also_when_the_robot_hugs_it(string boss, TierType tier)
    {
        using var duel = EnemyDuel.With(boss, tier, keepsObstacles: true);
        var arena = Terrain.Instance!.Area!.Value;
        foreach (var side in new Vector3[] { new(1, 0, -1), new(-1, 0, 1) })
        {
            // In an arena of 40 by 40 around zero, the side (1, 0, -1) gives (20, 0, -20), from
            // which the nearest open place is taken.
            var corner = Terrain.NearestOpen(arena.Centre + side * arena.Size / 2);
            duel.Watch = () =>
            {
                BattleTest.Robot.Transform.Position = corner;
                // Clamping leaves a place inside unchanged, so the distance is 0 there and outside
                // it is the way beyond the fence.
                Assert.All(EnemyDuel.Targets.Select(target => target.Transform.Position).Where(IsInPlay),
                    place => Assert.True(Vector3.Distance(place.Flat, Vector3.Clamp(place.Flat, arena.Min, arena.Max)) < 0.3f));
            };
            duel.Run(13);
        }
    }

    /// <summary>Parts that wait for their turn are kept high above the field.</summary>
    static bool IsInPlay(Vector3 place) => place.Y < SandSnakeBossElementsPlacer.HidePosition.Y / 2;
}
