namespace Screens;

/// <summary>Keys that a lesson shows where the player looks: round the robot, and along with it.</summary>
static class KeysAtRobot
{
    /// <summary>From the robot's middle to a key, in the units of a wide canvas.</summary>
    const float Distance = 180;

    /// <summary>The same from its health bar, over which a key must not lie however near the camera is.</summary>
    const float AboveBar = 104;

    /// <summary>Each on the side to which it leads.</summary>
    public static SceneObject Walking() => Ui.Box("Walking").Sized(0).Holding(
        AtRobot(Cap(Key.A, new(-Distance, 0)), Cap(Key.S, new(0, -Distance)), Cap(Key.D, new(Distance, 0))),
        Ui.Box("KeyOverBar").Sized(0).With(new OverRobot()).Holding(Cap(Key.W, new(0, AboveBar))));

    /// <summary>A gamepad's left stick, with arrows.</summary>
    public static SceneObject Stick()
    {
        const float Reach = 62;
        SceneObject[] arrows =
        [
            .. from turn in new[] { 0, 90, 180, 270 }
               let way = Vector3.FromYaw(90 - turn).XZ * Reach
               select Ui.Icon("icons/forward", 44).Pinned(Alignment.Centre, way.X, way.Y).Turned(0, 0, turn),
        ];
        return Beside(Keycaps.Stick("L").Scaled(1.8f).Holding(arrows));
    }

    /// <summary>To the robot's right.</summary>
    public static SceneObject Beside(SceneObject key) => AtRobot(Spot(new(Distance + 100, 0)).Holding(key));

    static SceneObject AtRobot(params SceneObject[] keys) =>
        Ui.Box("KeysAtRobot").Sized(0).With(new OverRobot { Offset = Vector3.Up }).Holding(keys);

    static SceneObject Cap(Key key, Vector2 at) =>
        Spot(at).Scaled(1.5f).Holding(Keycaps.Letter(key).With(new Beckon { FirstBeat = 0.25f }));

    static SceneObject Spot(Vector2 at) => Ui.Box("Spot").Sized(0).Pinned(Alignment.Centre, at.X, at.Y);
}
