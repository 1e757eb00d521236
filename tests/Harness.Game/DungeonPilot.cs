using ActionKit;
using Game;
using Xunit;

namespace Harness;

/// <summary>Plays a dungeon at the real input: walks from room to room, and fights in them as any <see cref="Pilot"/> does.</summary>
public sealed class DungeonPilot(Hands hands)
{
    /// <summary>Seconds until the last shot from the room before is gone.</summary>
    const float LongestFlight = 6;

    readonly Pilot pilot = new(hands);

    public Skill Skill { get => pilot.Skill; set => pilot.Skill = value; }

    /// <summary>Seconds spent in each room, in the order in which they were fought for.</summary>
    public List<(string Room, float Seconds)> Fights { get; } = [];

    static Vector3 Robot => DungeonTest.Robot.Transform.Position;

    /// <summary>Goes through the room's door and plays until it is cleared.</summary>
    public void Clear(EnemyRoom room, float mostSeconds = 240)
    {
        WalkTo(room);
        float began = Clock.Now;
        EngineTest.PlayUntil(() =>
        {
            if (room.IsCleared) return true;
            AssertShutIn(room.Require<RoomOutline>());
            if (Clock.Now > began + LongestFlight) AssertShotsStayIn(room.Require<RoomOutline>());
            pilot.PrepareFrame();
            return false;
        }, mostSeconds);
        Fights.Add((room.Object.Name, Clock.Now - began));
        hands.State.LeftStick = default;
    }

    /// <summary>Plays until the room has shut its doors behind the robot.</summary>
    public void WalkTo(EnemyRoom room)
    {
        const int Inside = 6;
        var way = OpenGround.FindWay(Robot, room.Require<RoomOutline>().Covers, IsOpen, Inside);
        EngineTest.PlayUntil(() =>
        {
            if (room.IsActiveRoom) return true;
            hands.State.LeftStick = OpenGround.Follow(way, Robot);
            return false;
        }, mostSeconds: 60);
    }

    /// <summary>The robot and all living enemies are inside.</summary>
    static void AssertShutIn(RoomOutline outline)
    {
        Assert.True(outline.Covers(Robot), $"The robot is at {Robot}, outside of the {outline.Object.Name}.");
        foreach (var enemy in Objects.All<EnemyTypeMarker>().Where(enemy => enemy.Get<Health>() is { IsDead: false }))
        {
            var place = enemy.Transform.Position;
            Assert.True(outline.Bounds.Contains(place.Flat), $"{enemy} is at {place}, outside of the {outline.Object.Name}.");
        }
    }

    static void AssertShotsStayIn(RoomOutline outline)
    {
        const float WallThickness = 1;
        foreach (var shot in Objects.All<Projectile>())
        {
            var place = shot.Transform.Position.Flat;
            float outside = Vector3.Distance(place, Vector3.Clamp(place, outline.Bounds.Min, outline.Bounds.Max));
            Assert.True(outside < WallThickness, $"{shot} has flown {outside} out of the {outline.Object.Name}.");
        }
    }

    static bool IsOpen(Vector3 place) =>
        OpenGround.IsClear(place) && DungeonTest.Rooms.AllInChildren<RoomOutline>().Exists(outline => outline.Covers(place));
}
