/*
 * Plays the dungeon in the real scene, mostly through a DungeonPilot, and checks doors, revival,
 * area strikes, the pause and a restart. The pilot walks into a room, which makes it the active
 * one and shuts its doors; clearing it opens them again. The boss room stays shut until the basic
 * rooms are cleared, and beating it leads to the lobby.
 */
using ActionKit;

namespace Shelf.Tests;

public class DungeonPlayTests : DungeonTest
{
    static BossRoom BossRoom => Rooms.InChildren<BossRoom>()!;
    static bool IsInLobby => BattleTest.IsInLobby;

    [Fact]
    public void A_pilot_clears_every_room_and_beats_the_boss()
    {
        var pilot = new DungeonPilot(Hands);
        foreach (var room in Rooms.AllInChildren<BasicRoom>())
        {
            // Asked before each room is cleared, so the boss doors must hold up to and including
            // the last one.
            Assert.All(DoorsOf(BossRoom), door => Assert.True(door.IsShut));
            pilot.Clear(room);
            Assert.All(DoorsOf(room), door => Assert.False(door.IsShut));
        }
        // Once the basic rooms are done, exactly one thing is pointed at, and it must lie inside
        // the boss room.
        var pointed = Assert.Single(Manager<PointersManager>().PointedObjects);
        Assert.True(BossRoom.Require<RoomOutline>().Covers(pointed.Transform.Position));
        pilot.Clear(BossRoom);
        PlayUntil(() => IsInLobby);
    }

    [Fact]
    public void A_robot_that_falls_comes_back_where_it_fell_with_its_room_still_shut()
    {
        var room = Rooms.InChildren<BasicRoom>()!;
        new DungeonPilot(Hands).WalkTo(room);
        // The stick would otherwise keep the pilot's last push. The robot has to stand still
        // before its place is noted, as the two positions are compared exactly.
        Hands.State.LeftStick = default;
        Play(1.5f);
        var place = Robot.Transform.Position;
        Robot.Health!.Kill();
        PlayUntil(() => !Robot.IsDead);

        Assert.Equal(place, Robot.Transform.Position);
        Assert.Equal(Robot.Health.Maximum, Robot.Health.Current);
        Assert.True(room.IsActiveRoom);
        // The room is still the active one, so it cannot be entered a second time and its fight is
        // not begun anew.
        Assert.False(room.TryEnterRoom());
        Assert.All(DoorsOf(room), door => Assert.True(door.IsShut));
    }

    [Fact]
    public void What_strikes_an_area_finds_the_living_enemies_of_a_room()
    {
        new DungeonPilot(Hands).WalkTo(Rooms.InChildren<BasicRoom>()!);
        Hands.State.LeftStick = default;
        PlayUntil(() => Objects.All<EnemyTypeMarker>().Count > 1);
        var enemies = Objects.All<EnemyTypeMarker>();
        Assert.Equal(enemies.Select(enemy => enemy.Transform).ToHashSet(), Found());

        // No frame passes between the kill and the search, so a dead enemy must drop out at once.
        enemies[0].Require<Health>().Kill();
        Assert.DoesNotContain(enemies[0].Transform, Found());

        static HashSet<Transform> Found()
        {
            var found = new Transform?[50];
            // Only the first count places of the buffer are filled; the rest stay null and are cut
            // off. The radius of 100 is meant to take in the whole room.
            int count = PhysicsHelper.OverlapSphere(Robot.Transform.Position, 100, found, GameLayers.Enemies);
            return [.. found.Take(count).OfType<Transform>()];
        }
    }

    [Fact]
    public void The_pause_holds_the_fight_and_leads_out()
    {
        new DungeonPilot(Hands).WalkTo(Rooms.InChildren<BasicRoom>()!);
        Hands.Tap(Key.Escape);
        PlayUntil(() => Objects.First<ExcursionPause>() is not null);
        float stopped = Clock.Now;
        Play(1);
        Assert.Equal(stopped, Clock.Now, tolerance: 0.05f);

        Hands.Tap(Key.Escape);
        Play(1);
        Assert.True(Clock.Now > stopped + 0.5f);

        Hands.Tap(Key.Escape);
        PlayUntil(() => Objects.First<ExcursionPause>() is not null);
        // Giving up an excursion must not add to the battles counted.
        int battles = PlayerProgress.Totals.BattleCount;
        Press("hud.giveUp");
        PlayUntil(() => IsInLobby);
        Assert.Equal((1, battles), (Clock.Scale, PlayerProgress.Totals.BattleCount));
    }

    [Fact]
    public void A_game_that_is_closed_there_starts_in_the_lobby()
    {
        new DungeonPilot(Hands).WalkTo(Rooms.InChildren<BasicRoom>()!);
        RestartGame();
        Play(2);
        Assert.True(IsInLobby);
        Assert.Null(Objects.First<ContinueGamePopup>());
    }

    static List<Door> DoorsOf(EnemyRoom room) => room.AllInChildren<Door>();
}
