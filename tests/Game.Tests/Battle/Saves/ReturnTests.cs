/*
 * Packs enemies onto the robot, or onto the cargo of an escort, then closes and reopens the battle
 * ten times and checks that neither has lost health. Both are immune during the set-up, so that
 * the health set by hand is what gets saved.
 */
using ActionKit;

namespace Game.Tests;

/// <summary>Whoever goes on with a battle is not hurt before the player can do anything about it.</summary>
public class ReturnTests() : BattleTest(enter: false)
{
    const string Mission = "escort-1";

    static Health? Cargo => Objects.First<CargoObject>()?.Health;

    [Theory]
    [InlineData("city", false)]
    [InlineData(Mission, false)]
    [InlineData(Mission, true)]
    public void Ten_returns_into_the_thick_of_a_crowd_cost_neither_the_robot_nor_its_cargo_anything(string location, bool isDown)
    {
        LandLevels.Reach(location == Mission ? EscortBattle.Opener : location);
        EnterBattle(location);
        Robot.Health!.Immune = true;
        Cargo?.Immune = true;
        Pilot.PlayUntil(() => Spawns.HasEnemies && Clock.Scale > 0);
        foreach (var kind in Spawns.AllSpawnElements.OfType<EnemySpawnElement>().EnemyTypes())
            for (int i = 0; i < 5; i++) Spawns.SpawnEnemy(kind, TierType.Tier1);
        // All stand on one point, the cargo's where there is one, so they are within reach as soon
        // as time runs.
        foreach (var enemy in Spawns.EntityCounter.AliveEntities)
            enemy.Transform.Position = (Cargo ?? Robot.Health).Transform.Position;
        Robot.Health.Current = Robot.Health.Maximum / 5;
        Cargo?.Current = 150;
        Step();
        Robot.Health.Immune = false;
        if (isDown) Robot.Health.Kill();
        // Read after the kill, so that a fallen robot is measured by what he has left.
        float had = Robot.Health.Current;

        for (int closing = 0; closing < 10; closing++)
        {
            RestartIntoBattle(waits: true);
            // A scale of 0 means that the battle waits for the player. Only a living robot has the
            // continue button pressed; a fallen one is just played on.
            PlayUntil(() => IsInBattle && Clock.Scale == 0);
            if (!isDown) Press("hud.continue");
            Play(0.5f);
            Assert.Equal(isDown, Robot.IsDead);
            Assert.True(Robot.Health.Current >= had, $"The robot had {had}, and has {Robot.Health.Current}.");
            // Without cargo the fallback of 150 lets this check pass.
            Assert.Equal(150, Cargo?.Current ?? 150);
        }
    }
}
