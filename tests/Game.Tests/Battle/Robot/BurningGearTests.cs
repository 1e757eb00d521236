using ActionKit;
using Content;

namespace Game.Tests;

/// <summary>The same fight against an enemy that does not fall, with the effect of a worn item and without it.</summary>
public class BurningGearTests() : BattleTest(enter: false)
{
    const int Level = 27;

    static readonly string[] Items = ["flamethrower++", "arc-coil++", "acid-sprayer++"];

    /// <summary>Two of them burn or poison as well.</summary>
    static readonly string[] Cards = ["tesla_storm", "flame_drone", "sniper_drone", "orbital_beam", "artillery_strike"];

    public static TheoryData<RobotNameType, string> Fights =>
        [.. RobotTemplates.All.Select((robot, index) => new TheoryDataRow<RobotNameType, string>(robot, Items[index % Items.Length]))];

    [Theory, MemberData(nameof(Fights))]
    public void With_it_a_robot_does_more_alone_and_with_five_cards(RobotNameType robot, string item)
    {
        var without = Fight(robot, item, burns: false);
        var with = Fight(robot, item, burns: true);
        Assert.InRange(with.Alone / without.Alone, 1.02f, 1.2f);
        Assert.InRange(with.Armed / without.Armed, 1.002f, 1.1f);
    }

    /// <summary>The damage that is dealt with the gun and the item, and then with five cards besides.</summary>
    (float Alone, float Armed) Fight(RobotNameType robot, string item, bool burns)
    {
        // Both have the same luck.
        RestartGame(change: Luck.Of(seed: 1));
        while (new RobotStanding(robot).Level < Level) Controller<RobotsModelController>().IncreaseRobotLevel();
        var worn = Manager<EquipmentManager>().GetEquipmentById(item);
        if (!burns) worn.EffectData.EffectType = StatusEffectType.None;
        LandLevels.PutOn((EquipmentItem)worn);
        EnterBattle(FirstLand, robot);
        ClearField();

        float dealt = 0;
        var place = Robot.Transform.Position + new Vector3(3.5f, 0, 0);
        var enemy = Cast.Spawn(() => Cast.Enemy(health: 1e7f), place.X, place.Z);
        Manager<EntityStorage>().AddEntity(enemy.Object);
        enemy.Health!.Hit.Add(hit => dealt += hit.Amount);
        enemy.Freeze();
        float alone = DealtIn(seconds: 8);
        foreach (string id in Cards)
        {
            var card = Assets.Load<CardAbilityConfig>(GameTables.Cards).Find(id)!;
            while (Robot.Require<CharacterCardsContainer>().LevelOf(id) < card.Ability.GetMaxLevel())
                Robot.Require<CharacterCardsContainer>().ApplyNewAbility(card, 1);
        }
        return (alone, DealtIn(seconds: 12));

        float DealtIn(float seconds)
        {
            dealt = 0;
            Play(seconds, 2 * FrameTime);
            return dealt;
        }
    }
}
