/*
 * Tries what a robot gains with its final star and not before. The gun theory enters a battle with
 * one star fewer, counts the enemies that one shot hurts and the directions that one use fires in,
 * goes back to the lobby, adds the missing star and counts again. Jackie's test gives her all the
 * stars at once and has her die twice. Stars add up from one entry to the next, so the order of
 * the two entries matters.
 */
using ActionKit;
using static Game.RobotNameType;

namespace Game.Tests;

/// <summary>What the last star of each robot promises, in a real battle.</summary>
public sealed class LastStarTests : DummyBattleTest
{
    [Theory]
    [InlineData(Rocky, 1, 0)]
    [InlineData(Alfa, 1, 0)]
    [InlineData(Spectre, 1, 0)]
    [InlineData(Spider, 1, 0)]
    [InlineData(Miner, 0, 3)]
    [InlineData(Dred, 0, 3)]
    public void The_last_star_and_no_earlier_one_adds_to_the_gun(RobotNameType robot, int pierces, int shots)
    {
        EnterWithStars(robot, Manager<VehicleManager>().GetStarCount() - 1);
        var (hurtBefore, shotsBefore) = (HurtByOneShotAlongARow(), ShotsOfOneUse());
        ReturnToLobby();

        EnterWithStars(robot, 1);
        // Rocky's row (1, 0) wants one more enemy hurt and still one direction; Miner's (0, 3)
        // wants as many hurt as before and four directions. The 1 in the middle fails if an
        // earlier star already adds shots.
        Assert.Equal((hurtBefore + pierces, 1, 1 + shots), (HurtByOneShotAlongARow(), shotsBefore, ShotsOfOneUse()));
        Assert.Equal(1 + shots, RobotStatsContext.GetStat(StatType.Damage).GetStatViewData(robot).Times);
    }

    [Fact]
    public void Jackies_last_star_brings_her_back_once_for_nothing()
    {
        EnterWithStars(Jackie, Manager<VehicleManager>().GetStarCount());
        Press(Assert.Single(FreeWaysBackAfterADeath()).Object.Name);
        Play(4);
        Assert.False(Robot.IsDead);
        Assert.Empty(FreeWaysBackAfterADeath());

        static List<Button> FreeWaysBackAfterADeath()
        {
            Robot.Health!.MakeVulnerable();
            Robot.Health.Kill();
            PlayUntil(() => Objects.First<Deathsplash>() is not null);
            Play(1);
            var shown = Objects.First<Deathsplash>()!.TutorialObjects.Where(part => part.Active);
            return [.. shown.SelectMany(part => part.AllInChildren<Button>())];
        }
    }

    static void EnterWithStars(RobotNameType robot, int more)
    {
        Controller<RobotsModelController>().IncreaseAbilityStars(robot, more);
        Enter(robot);
    }

    static int ShotsOfOneUse()
    {
        List<Projectile> shots = [];
        Gun.ProjectileSpawned.Add(shots.Add);
        Gun.FireOnce();
        Play(0.1f);
        // Shots that fly the same way count once, so a burst along one line is still one
        // direction.
        int directions = shots.DistinctBy(shot => shot.Direction).Count();
        Play(2);
        return directions;
    }

    static int HurtByOneShotAlongARow()
    {
        Health[] row = [.. Enumerable.Range(0, 6).Select(i => Dummy(Vector3.Forward * (2 + 1.5f * i)))];
        int hurt = 0;
        Gun.Damage = 10;
        var shot = Gun.SpawnProjectile(Robot.Transform.Position + Vector3.Up, 0, 1)!.Require<Projectile>();
        shot.SetDirection(Vector3.Forward, Quaternion.Identity);
        shot.Touch!.HitDamageable.Add(_ => hurt++);
        Play(1.5f);
        Dismiss(row);
        return hurt;
    }
}
