/*
 * Tests the bestiary's manager against the game's real tables. Start registers the managers it
 * needs and runs migration before initialization; Kill lets an enemy die at the hand of a given
 * killer. The tests then check which kills count, what they pay, and how older preference keys are
 * taken over.
 */
using ActionKit;
using Content;

namespace Game.Tests;

public class BestiaryTests() : ProfileTest(GameContent.Catalogue())
{
    static readonly EnemyTierType Golem = new(TierType.Tier1, ConcreteEnemyType.Golem);

    [Fact]
    public void Only_the_players_kills_count_and_each_level_pays_once()
    {
        var bestiary = Start();
        Kill(Killer.NonPlayer);
        Assert.False(bestiary.HasNewCollectItems());

        // 30 kills must be enough for two mastery levels and too few for a third, so this number
        // depends on the table.
        for (int i = 0; i < 30; i++) Kill(Killer.Player);
        Assert.True(bestiary.HasNewCollectItems());
        // A level is refused until the enemy has been collected as new, which works only once.
        Assert.False(bestiary.TryIncreaseMasteryLevel(Golem));
        Assert.Equal((true, false), (bestiary.TryCollectIsNewEnemyKill(Golem), bestiary.TryCollectIsNewEnemyKill(Golem)));

        long coins = Controller<CurrenciesModelController>().CoinsAmount;
        // ToList makes the three attempts run just once; the bare query would try again each time
        // it is enumerated.
        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(_ => bestiary.TryIncreaseMasteryLevel(Golem)).ToList());
        var levels = bestiary.Config.UnitMasteryLevelUpgradeCountList.Find(unit => unit.UnitType == EnemyUnitType.Miniboss)!.UpgradeEnemyKillList;
        // The rewards are read from the table, so other amounts there do not break the test.
        Assert.Equal(coins + levels.Take(2).Sum(level => level.Reward), Controller<CurrenciesModelController>().CoinsAmount);
        Assert.False(bestiary.HasNewCollectItems());
    }

    [Fact]
    public void Who_beats_a_boss_of_a_high_tier_needs_no_lower_ones_and_crowds_count_tier_by_tier()
    {
        var bestiary = Start();
        // One Troll of the third tier also counts for the two tiers below it, but not for the
        // fourth. The Spider counts for its own tier alone.
        Assert.Equal([1, 1, 1, 0], CountsAfterOneOfTheThird(ConcreteEnemyType.Troll));
        Assert.Equal([0, 0, 1, 0], CountsAfterOneOfTheThird(ConcreteEnemyType.Spider));

        List<int> CountsAfterOneOfTheThird(ConcreteEnemyType type)
        {
            bestiary.AddEnemyKill(new(TierType.Tier3, type), 1);
            return [.. Enum.GetValues<TierType>().Select(tier => bestiary.GetEnemyKillCount(new(tier, type)))];
        }
    }

    [Fact]
    public void A_start_without_old_keys_leaves_the_profile_as_it_is()
    {
        Start();
        Assert.False(Controller<BestiaryEnemyKillsModelController>().IsDirty);
    }

    [Fact]
    public void Both_generations_of_old_keys_are_taken_over_once()
    {
        // One generation of keys names the tier and the other does not; both count towards the
        // first tier.
        CustomPlayerPrefs.SetInt("GolemTier1_killCount", 3);
        CustomPlayerPrefs.SetInt("GolemTier1_masteryLevel", 1);
        CustomPlayerPrefs.SetInt("Golem_killCount", 7);
        var bestiary = Start();
        Kill(Killer.Player);
        // A second start must find nothing left to take over: 3 + 7 old kills and 1 new one stay
        // 11.
        Finish(bestiary.MigrateAsync(CancellationToken.None));
        Finish(bestiary.InitializeAsync());

        Assert.Equal((11, 1), (bestiary.GetEnemyKillCount(Golem), bestiary.GetEnemyKillMasteryLevel(Golem)));
    }

    static BestiaryManager Start()
    {
        AddManager(new AnalyticsManager());
        Finish(AddManager(new EnemyCollectionManager { Config = Assets.Load(GameEnemies.Collection) }).InitializeAsync());
        var bestiary = AddManager(new BestiaryManager { Config = Assets.Load<BestiaryManagerConfig>(GameTables.Bestiary) });
        Finish(bestiary.MigrateAsync(CancellationToken.None));
        Finish(bestiary.InitializeAsync());
        return bestiary;
    }

    static void Kill(Killer killer)
    {
        var health = Cast.Spawn(() => Cast.Enemy().With(new EnemyTypeMarker { Type = Golem.EnemyType })).Health!;
        // The killer has to be known before the death, as that is when the kill is credited.
        health.Killer = killer;
        health.Kill();
    }
}
