using ActionKit;

namespace Game;

/// <summary>Knows in which room or corridor the robot is. Nothing is put down beyond its walls.</summary>
public sealed class RoomWatch : Script
{
    /// <summary>From the edge of a room to the inside of its walls.</summary>
    const float WallThickness = 0.5f;

    public RogueLikeEntryPoint Dungeon = null!;

    List<RoomOutline> outlines = [];

    public Signal<RoomOutline> Entered { get; } = new();

    public RoomOutline? Current { get; private set; }

    protected override void OnFrame(float dt)
    {
        if (Dungeon.RoomsRoot is not { } root || LevelManager.Player is not { } robot) return;
        if (outlines.Count == 0) outlines = root.AllInChildren<RoomOutline>();

        var place = robot.Transform.Position;
        if (Current?.Covers(place) == true || outlines.Find(outline => outline.Covers(place)) is not { } entered) return;
        Current = entered;
        var margin = new Vector3(WallThickness, 0, WallThickness);
        Terrain.Instance?.Area = Bounds.Between(entered.Bounds.Min + margin, entered.Bounds.Max - margin);
        Entered.Raise(entered);
    }
}
