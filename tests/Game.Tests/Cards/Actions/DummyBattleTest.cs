using ActionKit;
using Content;

namespace Game.Tests;

/// <summary>The real robots in the real battle, with their guns silenced and dummies in place of the waves.</summary>
public abstract class DummyBattleTest() : BattleTest(enter: false)
{
    protected const float DummyHealth = 100_000;

    protected static CharacterCardsContainer Cards => Robot.Require<CharacterCardsContainer>();
    protected static CardAbilityConfig Deck => Assets.Load<CardAbilityConfig>(GameTables.Cards);
    protected static ProjectileWeapon Gun => (ProjectileWeapon)Robot.Require<WeaponHandler>().CurrentWeapon!;

    /// <param name="isArmed">Its gun keeps its damage, for when it is let fire.</param>
    protected static void Enter(RobotNameType robot, int level = 1, bool isArmed = false)
    {
        var robots = Controller<RobotsModelController>();
        while (robots.GetGlobalLevel() < level) robots.IncreaseRobotLevel();
        CurrentRun.Controller.SetRobot(robot);
        EnterBattle(FirstLand);
        Spawns.Enabled = false;
        Spawns.KillEnemies();
        if (!isArmed) Gun.Damage = 0;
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

    /// <summary>To a wide crowd all round, which no hit moves for long. Denser, it would hold more than a wide blast may hurt.</summary>
    /// <param name="feelsAll">Of blasts that meet, too, where one alone would hurt.</param>
    /// <param name="turns">Now and then. A drone that circles on its beat would always fire along the same rows.</param>
    protected static float Dealt(float seconds, float reach = 8, bool feelsAll = false, bool turns = false)
    {
        const float Between = 0.25f;
        Vector3[] places =
        [
            .. from x in Enumerable.Range(-8, 17)
               from z in Enumerable.Range(-8, 17)
               let place = new Vector3(1.8f * x, 0, 2.8f * z)
               where place.Length() is var away && away > 1 && away < reach
               select place,
        ];
        Health[] crowd = [.. places.Select(Dummy)];
        // Switched off and on, a health can be hurt again at once.
        if (feelsAll) Array.ForEach(crowd, dummy => dummy.Hit.Add(_ => (dummy.Enabled, dummy.Enabled) = (false, true)));
        var middle = Robot.Transform.Position.Flat;
        float lost = 0;
        for (float played = 0; played < seconds; played += Between)
        {
            lost += Lost(crowd, Between);
            var turn = Quaternion.FromYaw(turns ? 50 * MathF.Floor(played / 10) : 0);
            foreach (var (dummy, place) in crowd.Zip(places))
                (dummy.Transform.Position, dummy.Current) = (middle + turn * place, DummyHealth);
        }
        Dismiss(crowd);
        return lost;
    }

    protected static void Dismiss(Health[] crowd)
    {
        foreach (var dummy in crowd)
        {
            Manager<EntityStorage>().RemoveEntity(dummy.Object);
            dummy.Object.Active = false;
        }
    }
}
