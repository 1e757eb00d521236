/*
 * Checks how many objects EnemyPooler prepares for a type: an authored override wins, a boss
 * without one gets 1, and others get PoolSize.
 */
namespace Game.Tests;

public class EnemyPoolerTests : ProfileTest
{
    [Theory]
    [InlineData(EnemyUnitType.Boss, null, 1)]
    [InlineData(EnemyUnitType.Boss, 3, 3)]
    [InlineData(EnemyUnitType.Miniboss, null, 5)]
    public void A_boss_is_pooled_once_unless_a_size_is_authored(EnemyUnitType unit, int? authored, int size)
    {
        const ConcreteEnemyType Kind = ConcreteEnemyType.BigGolem;
        var known = new TypeConfigPair { Type = Kind, Config = new BossStatsConfigProvider { UnitType = unit } };
        // The unit type is looked up in this manager's config, so the manager has to be ready
        // before the pooler is initialized.
        Finish(AddManager(new EnemyCollectionManager { Config = { TypeConfigPairs = [known] } }).InitializeAsync());
        var pooler = Objects.New("Pooler").Add(new EnemyPooler { PoolSize = 5 });
        if (authored is { } wanted) pooler.EnemyPoolSizeOverrides.Add(new(Kind, wanted));

        pooler.Initialize([new(Kind, new(() => Cast.Enemy()))]);
        Play(1);
        Assert.Equal(size, pooler.GetPooler(Kind).Objects.Count);
    }
}
