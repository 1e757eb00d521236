using ActionKit;
using Game;

namespace Content;

/// <summary>The eyes and ears of a battle.</summary>
public static class BattleCamera
{
    /// <summary>
    /// Degrees. Whoever rounds the camera's planes needs yaw 0 and a pitch more than 30 above half the field of view, which a tall
    /// window widens.
    /// </summary>
    public const float Pitch = 58, FieldOfView = 40;

    /// <summary>From the robot; an upright window then shows about eighteen units across.</summary>
    public const float Distance = 46;

    /// <summary>A wide window shows so much to the sides that the camera may come a little closer.</summary>
    public const float WideDistance = 34;

    /// <summary>Multiplies the field of view in a boss fight: just enough for the arena between the gauges.</summary>
    public const float BossZoom = 1.22f;

    /// <summary>Nothing comes nearer, and the thin layers of the ground need the finer depth that this gives.</summary>
    const float Nearest = 3;

    /// <summary>The ears ride on the camera: the robot's surroundings are at full volume, what is far off the screen is silent.</summary>
    public static SceneObject Main() => Objects.New("Camera")
        .With(new Camera { Near = Nearest })
        .With(new AudioListener { FullWithin = Distance + 3, SilentBeyond = Distance + 24, PanDistance = 9 });

    /// <summary>The same, nearer in a wide window.</summary>
    public static SceneObject FollowingByShape() =>
        Following().With(new CameraOrientationSwitcher { PortraitDistance = Distance, LandscapeDistance = WideDistance });

    /// <summary>The <see cref="VirtualCamera"/> for the level manager, which gives it the robot to follow.</summary>
    public static SceneObject Following() => Objects.New("PlayerCamera").Turned(Pitch, 0, 0)
        .At(0, Distance * MathF.Sin(Pitch * Maths.ToRadians), -Distance * MathF.Cos(Pitch * Maths.ToRadians))
        .With(new VirtualCamera { FieldOfView = FieldOfView, Lag = 0.14f, WideZoom = 1.22f })
        .With(new Framing { Distance = Distance, Offset = Vector3.Up })
        .With(new Confiner())
        .With(new CameraLean());
}
