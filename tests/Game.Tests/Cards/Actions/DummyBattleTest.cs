using ActionKit;
using Content;

namespace Game.Tests;

/// <summary>The real robots in the real battle, with their guns silenced and dummies in place of the waves.</summary>
public abstract class DummyBattleTest() : BattleTest(enter: false)
{
    protected const float DummyHealth = 100_000;

    protected static CharacterCardsContainer Cards => Robot.Require<CharacterCardsContainer>();
    protected static CardAbilityConfig Deck => Assets.Load<CardAbilityConfig>(GameTables.Cards);

    protected static void Enter(RobotNameType robot)
    {
        CurrentRun.Controller.SetRobot(robot);
        EnterBattle(FirstLand);
        Spawns.Enabled = false;
        Spawns.KillEnemies();
        Robot.Require<WeaponHandler>().CurrentWeapon!.Damage = 0;
        Robot.Require<WeaponHandler>().Enabled = false;
        Play(0.5f);
    }

    protected static Health[] Crowd(Vector3 offset) =>
        [.. Enumerable.Range(0, 9).Select(i => Dummy(offset + new Vector3(i % 3 - 1, 0, i / 3 - 1) * 1.2f))];

    protected static Health Dummy(Vector3 offset)
    {
        var place = Robot.Transform.Position + offset;
        var dummy = Cast.Spawn(() => Cast.Enemy(DummyHealth), place.X, place.Z).Require<Health>();
        Manager<EntityStorage>().AddEntity(dummy.Object);
        return dummy;
    }

    protected static float Lost(Health[] crowd, float seconds)
    {
        float before = crowd.Sum(dummy => dummy.Current);
        Play(seconds);
        return before - crowd.Sum(dummy => dummy.Current);
    }
}
