using ActionKit;
using Game;

namespace Content.Tests;

public class TouchTests() : BattleTest(enter: false)
{
    public static TheoryData<string> Lands => [.. LandLevels.ByLocation.Keys];

    [Theory, MemberData(nameof(Lands))]
    public void No_touch_of_a_common_enemy_takes_more_than_a_quarter_of_a_robot_that_has_just_come_to_its_land(string land)
    {
        LandLevels.Reach(land);
        EnterBattle(land, LandLevels.RobotFor(land));
        var waves = Assets.Load<LocationsConfig>(GameTables.Locations).Locations.Single(location => location.Id == land).Timeline!;
        foreach (var (tier, type) in waves.GetEnemies())
            if (Assets.Load<IConfigStatsProvider>(GameEnemies.All.Single(kind => kind.Type == type).Table).UnitType != EnemyUnitType.Boss)
                Spawns.SpawnEnemy(type, tier);

        var touches = Objects.All<EnemyTypeMarker>().SelectMany(enemy => enemy.AllInChildren<TouchDamage>(inactiveToo: true)
            .Select(touch => (enemy.Type, enemy.Tier, Share: touch.MaxDamage / Robot.Health!.Maximum)));
        Assert.All(touches, touch => Assert.InRange(touch.Share, 0, 0.25f));
    }
}
