using ActionKit;
using Content;

namespace Harness;

/// <summary>A walk one way over the endless map, round whatever stands there, while the timeline is held.</summary>
public sealed class Trek
{
    const int FramesBetweenLooks = 6;
    /// <summary>How far ahead it looks for an obstacle, and the degrees by which it turns until it sees none.</summary>
    const float Foresight = 4, Turn = 15;

    static readonly float[] Turns = [.. Enumerable.Range(0, 10).SelectMany(i => (float[])[i * Turn, -i * Turn])];

    readonly Hands hands;
    int frames;

    /// <param name="hands">Of a game that stands in the lobby.</param>
    public Trek(Hands hands)
    {
        this.hands = hands;
        GameTest.EnterBattle(GameLocations.Endless);
        BattleTest.ClearField();
    }

    /// <summary>Sets the stick for the next frame.</summary>
    public void Steer()
    {
        if (frames++ % FramesBetweenLooks != 0) return;
        var here = BattleTest.Robot.Transform.Position;
        float turn = Turns.FirstOrDefault(turn => Terrain.IsClear(here, here + Vector3.FromYaw(90 + turn) * Foresight));
        hands.State.LeftStick = Vector3.FromYaw(90 + turn).XZ;
    }
}
