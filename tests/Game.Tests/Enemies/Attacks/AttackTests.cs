/*
 * Tests two abilities that have to clean up after themselves. A rage changes the enemy's
 * multipliers for ten seconds and must take the changes back when its time is over or the enemy
 * dies. Deployed things occupy a slot and a cost in their handler until their death frees both.
 */
using ActionKit;

namespace Game.Tests;

public class AttackTests : ProfileTest
{
    [Fact]
    public void A_full_rage_waits_then_lasts_ten_seconds_and_ends_with_its_life()
    {
        // The second list undoes the first. The speed is multiplied by what is given, so 2 is
        // undone by 0.5, while the damage multiplier is set outright and goes back to its default
        // of 1.
        var rage = new Rage
        {
            RageActiveActions =
                [new ChangeDamageMultiplier { NewDamageMultiplier = 0.5f }, new ChangeMovementSpeed { MovementSpeedMultiplier = 2 }],
            RageDeactiveActions = [new ChangeDamageMultiplier(), new ChangeMovementSpeed { MovementSpeedMultiplier = 0.5f }],
        };
        var health = Cast.Spawn(() => Cast.Enemy(400).With(rage)).Health!;
        var walk = health.Require<MovementAbility>();

        health.Damage(70);
        Play(20);
        // After 20 seconds the rage is ready but has not begun by itself.
        Assert.True(rage.IsRageCanActivate);
        rage.ActivateRage();
        Play(9.9f);
        Assert.Equal((0.5f, 2 * walk.WalkSpeed), (health.DamageMultiplier, walk.MoveSpeed));
        // 9.9 + 0.2 seconds step just over the end of the ten.
        Play(0.2f);
        Assert.Equal((1, walk.WalkSpeed), (health.DamageMultiplier, walk.MoveSpeed));

        rage.ActivateRage();
        // Dies in the middle of the rage. Without the clean-up it would come back with half the
        // damage and double speed.
        health.Kill();
        health.Object.Active = true;
        health.Revive();
        Assert.Equal((1, walk.WalkSpeed, 0), (health.DamageMultiplier, walk.MoveSpeed, rage.NormalizedRageValue));
    }

    [Fact]
    public void Deployed_things_take_their_slot_and_their_cost_until_they_die()
    {
        var pool = Objects.New("Pool").Add(new SimplePool { Builder = new(() => Cast.Enemy()), Size = 2 });
        var handler = Objects.New("Rat").Add(new RatEngineerConsumableHandler
        {
            ConsumableData = [new() { Pooler = pool, MaxCount = 2, Cost = 3 }],
        });
        new ConsumableObjectApplier { Target = handler }.Apply(new ConsumableObjectData { Health = 7 });
        handler.SpawnConsumable(0);
        handler.SpawnConsumable(0);
        // Two at a cost of 3 make 6, and both slots are taken.
        Assert.Equal((6, false), (handler.GetCurrentConsumablesCost(), handler.CanSpawnConsumable(0)));

        // Kills exactly, because the applier gave the deployed enemies 7 health.
        pool.Objects[0].Require<Health>().Damage(7);
        Assert.Equal((3, true), (handler.GetCurrentConsumablesCost(), handler.CanSpawnConsumable(0)));
    }
}
