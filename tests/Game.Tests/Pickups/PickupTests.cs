/*
 * Plays pickups in a running battle on a cleared field. Drop puts items at an offset from the
 * robot, a stretch of play lets the magnet and the items work, and Lying tells what is left. Other
 * tests go through kills, the loot container, or saving and restarting. Distances matter: what
 * lies at Near is fetched by the robot's own magnet, what lies at Far is not.
 */
using ActionKit;
using Content;
using static Game.PickableItemType;

namespace Game.Tests;

public class PickupTests : BattleTest
{
    static readonly Vector3 Far = new(7, 0, 0), Near = new(2.5f, 0, 0);

    public PickupTests() => ClearField();

    static LeveledCharacter Levels => Robot.Require<LeveledCharacter>();
    /// <summary>
    /// Sorted by the enum's order, not by the order of dropping, so expected lists must be written
    /// in that order too.
    /// </summary>
    static PickableItemType[] Lying => [.. Objects.All<PickableItemTypeMarker>().Select(marker => marker.Type).Order()];

    [Fact]
    public void The_robots_magnet_fetches_near_experience_however_much_was_picked_before()
    {
        // A threshold this high keeps the robot from levelling up, which would take points off the
        // sum compared below.
        Levels.Initialize([100_000]);
        Drop(Far, XP);
        Drop(Near, [.. Enumerable.Repeat(XP, 70)]);
        Play(3);
        Drop(Near, BigXP);
        Play(2);
        Assert.Equal([XP], Lying);
        Assert.Equal(70 * Worth(XP) + Worth(BigXP), Levels.ExperiencePoints);
    }

    [Fact]
    public void A_medkit_waits_until_the_robot_is_hurt()
    {
        // One medkit lies within the magnet's reach and one right under the robot, so neither way
        // of picking up may work at full health.
        Drop(Near, Heal);
        Drop(Vector3.Zero, Heal);
        Play(2);
        Assert.DoesNotContain(Objects.All<PickableObjectMover>(), mover => mover.IsFollowing);

        // It repairs itself a little too.
        Robot.Require<HealthRefill>().Enabled = false;
        var health = Robot.Health!;
        health.Current = health.Maximum / 2;
        Play(2);
        Assert.Empty(Lying);
        // Both medkits are used: from 0.5, each gives 0.2 of the maximum.
        Assert.Equal(0.9f, health.Current / health.Maximum, 0.001f);
    }

    [Fact]
    public void A_scratched_robot_uses_up_one_medkit_and_leaves_the_others_behind()
    {
        Drop(new(3, 0, 0), Heal, Heal, Heal);
        Play(2);
        // At 0.9 one medkit already fills the robot up. The other two may have been called along
        // with it, so they must also stop following.
        Robot.Health!.Current *= 0.9f;
        Play(1);
        Assert.Equal([Heal, Heal], Lying);
        Assert.DoesNotContain(Objects.All<PickableObjectMover>(), mover => mover.IsFollowing);
    }

    [Fact]
    public void What_falls_in_a_heap_slides_apart_until_each_can_be_told()
    {
        Drop(Far, Heal, Heal, XpMagnet, Heal);
        Play(2);
        // Measures the Figure, the part that is seen, rather than the item's own transform.
        var places = Objects.All<PickupHop>().Select(item => item.Figure.Position).ToList();
        Assert.Equal(4, places.Count);
        foreach (var one in places) Assert.All(places, other => Assert.True(one == other || Vector3.Distance(one, other) > 1.5f));
    }

    [Fact]
    public void The_magnet_item_calls_experience_only()
    {
        Levels.Initialize([100_000]);
        // All five lie out of reach of the robot's own magnet, so whatever disappears was called
        // by the item.
        Drop(Far, XP, BigXP, Gold, Gem, Bomb);
        Drop(Vector3.Zero, XpMagnet);
        Play(3);
        Assert.Equal([Gold, Bomb, Gem], Lying);
    }

    [Fact]
    public void A_bomb_hits_enemies_far_and_wide_and_spares_the_robot()
    {
        var enemy = Cast.Spawn(() => Cast.Enemy(health: 1000), x: 60).Health!;
        Drop(Vector3.Zero, Bomb);
        Play(1);
        // The bomb takes 120 off the enemy's 1000 from 60 away.
        Assert.Equal((880, Robot.Health!.Maximum), (enemy.Current, Robot.Health.Current));
    }

    [Fact]
    public void A_level_up_item_keeps_the_experience_gathered()
    {
        Levels.AddXP(4);
        Drop(Vector3.Zero, LevelUp);
        Play(1);
        Assert.Equal((2, 4), (Levels.CurrentLevel, Levels.ExperiencePoints));
    }

    [Fact]
    public void A_buff_item_works_for_a_while()
    {
        var movement = Robot.Require<MovementAbility>();
        float usual = movement.MoveSpeed;
        Drop(Vector3.Zero, SpeedFireRateBuff);
        Play(1);
        Assert.Equal(1.3f * usual, movement.MoveSpeed, 0.001f);
        // Ten seconds after the pickup the speed is back to exactly what it was, so the buff
        // leaves no remainder.
        Play(9);
        Assert.Equal(usual, movement.MoveSpeed, 0.001f);
    }

    [Fact]
    public void Coins_and_gems_add_up_on_top_of_what_was_saved()
    {
        var loot = BattleSetup.Place(new CollectedLootContainer());
        loot.Initialize([new(EarnedReward.Coins, 1), new(EarnedReward.Coins, 2)]);
        Step();
        PickableSpawnEvent.Trigger([new(27, Gold), new(2, Gem)], Robot.Transform.Position);
        Play(2);
        // New coins go onto the first saved entry, 1 + 27 = 28, while the second stays as it was.
        // Gems had no entry and get one.
        Assert.Equal([new(EarnedReward.Coins, 28), new(EarnedReward.Coins, 2), new(EarnedReward.Gems, 2)], loot.GetLootSaveData());
    }

    /// <summary>
    /// EnableSuicideBombing adds its item to the enemy's own drop, but a kill by anyone else drops
    /// neither.
    /// </summary>
    [Theory]
    [InlineData(Killer.Player, false, new[] { XP })]
    [InlineData(Killer.Player, true, new[] { XP, BombKamikaze })]
    [InlineData(Killer.NonPlayer, true, new PickableItemType[0])]
    public void Only_the_players_kills_drop(Killer killer, bool kamikaze, PickableItemType[] expected)
    {
        Manager<PickableItemsManager>().EnableSuicideBombing = kamikaze;
        var enemy = Cast.Spawn(() => Cast.Enemy().With(new CharacterDropPickableOnDeath { PossibleDrop = [new(XP, 100)] }), x: 9).Health!;
        enemy.Killer = killer;
        enemy.Kill();
        // Read without playing a frame, so the drop has to appear during Kill itself.
        Assert.Equal(expected, Lying);
    }

    [Fact]
    public void An_old_crystal_is_small_and_dull_until_it_is_called_or_begins_its_next_life()
    {
        Drop(Far, XP);
        Play(1);
        var crystal = Objects.First<PickupAging>()!;
        // Black cannot be mistaken for the white of a fresh crystal.
        crystal.Dullness = Colour.Black;
        Assert.Equal((1, true, Colour.White), Look());
        Play(PickupAging.FreshSeconds + PickupAging.ShrinkSeconds);
        Assert.Equal((PickupAging.OldSize, false, Colour.Black), Look());

        crystal.Require<PickableObjectMover>().SetTarget(Robot.Transform);
        // Being called brings back the colour at once, while size and shadow stay those of an old
        // crystal.
        Assert.Equal((PickupAging.OldSize, false, Colour.White), Look());

        // Imitates a trip through the pool: the object is switched off and on, then told that its
        // spawn is complete, after which it has to look new.
        crystal.Object.Active = false;
        crystal.Object.Active = true;
        crystal.Require<PooledObject>().NotifySpawnComplete();
        Play(1);
        Assert.Equal((1, true, Colour.White), Look());

        (float Size, bool CastsShadow, Colour Tint) Look()
        {
            var figure = crystal.Figure.InChildren<MeshView>()!.ShownMaterial;
            return (crystal.Figure.Transform.LocalScale.X, figure.CastsShadow, figure.Tint);
        }
    }

    [Fact]
    public void Saved_pickups_come_back_where_they_lay()
    {
        Drop(Far, XP, Heal, Bomb, Gold);
        Play(1);
        // The places are copied into an array before the items are hidden, and the one second of
        // play before that lets the heap slide apart.
        var (places, saved) = (Places(), LevelSaverExtensions.GetPickableSaveData());
        Objects.All<PickableItem>().ForEach(item => item.Object.Active = false);
        Manager<PickableItemsManager>().Restore(saved);
        Play(1);
        Assert.Equal(4, places.Distinct().Count());
        Assert.All(places.Zip(Places()), pair => Assert.Equal(0, Vector3.Distance(pair.First, pair.Second), 0.01f));

        // Each type was dropped once, so sorting by type pairs an item with its restored self.
        static Vector3[] Places() => [.. Objects.All<PickableItemTypeMarker>().OrderBy(marker => marker.Type)
            .Select(marker => marker.Require<PickupHop>().Figure.Position)];
    }

    [Fact]
    public void Crystals_that_a_magnet_has_called_reach_the_robot_also_after_a_restart()
    {
        Levels.Initialize([100_000]);
        Drop(3 * Far, XP, XP, BigXP);
        Play(1);
        Drop(Vector3.Zero, XpMagnet);
        // Stops as soon as one item follows, so that the restart falls while the crystals are
        // still on their way from 21 units off.
        PlayUntil(() => Objects.All<PickableObjectMover>().Exists(item => item.IsFollowing));
        Assert.Equal([XP, XP, BigXP], Lying);

        RestartIntoBattle();
        ClearField();
        Play(1);
        Assert.Empty(Lying);
    }

    /// <summary>
    /// Reads the amount from the item's own template, so expectations follow the content. The type
    /// must be one whose template has an ExperiencePickable.
    /// </summary>
    public static int Worth(PickableItemType type) => Assets.Load<Template>(GamePickups.Address(type)).Peek<ExperiencePickable>()!.XPAmount;

    static void Drop(Vector3 fromRobot, params PickableItemType[] types) =>
        Manager<PickableItemsManager>().SpawnDrop(types, Robot.Transform.Position + fromRobot);
}
