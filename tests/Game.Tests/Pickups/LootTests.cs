/*
 * Follows loot chests from the windows of a timeline to the items they drop. The tests enter the
 * battle themselves, make the robot immune and wait for chests, or hand LootSpawner windows of
 * their own. The last test needs no battle: it looks at how windows of successive waves are placed
 * in time.
 */
using ActionKit;
using static Game.PickableItemType;

namespace Game.Tests;

public class LootTests() : BattleTest(enter: false)
{
    static List<DropLoot> Chests => Objects.All<DropLoot>();

    [Fact]
    public void The_first_land_brings_a_chest_that_the_robot_shoots_open()
    {
        EnterBattle(FirstLand);
        Robot.Health!.Immune = true;
        Pilot.PlayUntil(() => Chests.Count > 0, mostSeconds: 200);
        var chest = Chests[0].Require<Health>();
        // The field is emptied and the pickups lying about are hidden, so what is found at the end
        // can come from the chest alone.
        Spawns.ForcePause();
        Spawns.KillEnemies();
        foreach (var pickup in Objects.All<PickableItem>()) pickup.Object.Active = false;
        chest.Transform.Position = Robot.Transform.Position + 4 * Vector3.Right;
        Pilot.Steers = false;
        Pilot.PlayUntil(() => chest.IsDead, mostSeconds: 5);
        Assert.NotEmpty(Objects.All<PickableItem>());
    }

    [Fact]
    public void A_battle_that_goes_on_leaves_a_chest_closed_that_the_robot_is_far_from()
    {
        EnterBattle(FirstLand);
        var arrival = Robot.Transform.Position;
        Robot.Health!.Immune = true;
        Pilot.PlayUntil(() => Chests.Count > 0, mostSeconds: 200);
        Spawns.KillEnemies();
        // The chest lies 4 from where the robot arrived but 12 from where it stands now, so a
        // robot that started again at its arrival point would have it close by.
        Chests[0].Transform.Position = arrival + 4 * Vector3.Right;
        Robot.Transform.Position = arrival + 16 * Vector3.Right;

        RestartIntoBattle();
        Play(1);
        Assert.Single(Chests);
    }

    [Fact]
    public void A_window_spawns_at_its_interval_until_it_closes_and_a_reused_chest_holds_the_drops_of_its_new_window()
    {
        EnterBattle(FirstLand);
        Robot.Health!.Immune = true;
        // A firing robot could open a chest before its drops are read.
        LetRobotFire(false);
        float now = Spawns.ElapsedTime;
        var timeline = new Timeline
        {
            Loot =
            [
                Track(start: 9, end: 10, new() { OverrideDrop = true, Replace = true }),
                Track(start: 7, end: 8, new() { OverrideDrop = true }),
                Track(start: 1, end: 6, new() { Replace = true }),
            ],
        };
        // The windows are given out of order and count from now, since the battle has already run
        // for a while.
        Objects.First<LootSpawner>()!.Initialize(Objects.First<LocationFacade>()!.GetGround(), timeline.GetSpawnLootData(now));

        List<(float Time, string Drops)> seen = [];
        HashSet<DropLoot> used = [];
        Pilot.PlayUntil(() =>
        {
            foreach (var chest in Chests)
            {
                seen.Add((MathF.Round(Spawns.ElapsedTime - now), Names(chest.Require<CharacterDropPickableOnDeath>().PossibleDrop)));
                used.Add(chest);
                // Hiding the chest at once keeps it from being listed again in the next frame and
                // frees it for the next spawn, so one object serves all four.
                chest.Object.Active = false;
            }

            return Spawns.ElapsedTime > now + 14;
        });

        string usual = Names(Assets.Load<LootDropConfig>(Content.GameTables.ChestDrops).PossibleDrops);
        // The window from 1 to 6 spawns at 1 and 4, as 7 is past its end. Replace without
        // OverrideDrop changes nothing, OverrideDrop adds to the usual drops, and both together
        // leave the window's own.
        Assert.Equal([(1, usual), (4, usual), (7, $"{usual} {BombKamikaze}"), (9, $"{BombKamikaze}")], seen);
        Assert.Single(used);
    }

    [Fact]
    public void The_windows_of_a_later_wave_open_later_and_may_lengthen_their_wave()
    {
        var wave = new TimelineChunkConfig { LeastDuration = 5, Loot = [Track(start: 2, end: 20, new())] };
        var windows = new MultiTimelineSource { TimelineChunks = [wave, wave] }.GetSpawnLootData();
        // A window until 20 stretches the wave from 5 to 20 seconds, so the second wave's window
        // opens at 20 + 2.
        Assert.Equal([(2, 20), (22, 40)], windows.Select(window => (window.Start, window.End)));
    }

    /// <summary>
    /// Sets the same drop on whatever chest data it is given, so the windows differ in their flags
    /// and times.
    /// </summary>
    static SpawnLootTrack Track(float start, float end, ChestLootData chest)
    {
        chest.PossibleDrops = [new(BombKamikaze, 100)];
        return new() { LootData = chest, Clips = [new(start, end, Interval: 3)] };
    }

    static string Names(IEnumerable<CharacterDropData> drops) => string.Join(' ', drops.Select(drop => drop.PickableType));
}
