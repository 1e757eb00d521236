using ActionKit;
using Game;

namespace Content;

/// <summary>
/// Where the camera looks while a boss arrives. The curtain covers the foot of the picture and would cut through a robot that stands
/// there, so the view comes nearer to it, as far as the boss leaves room.
/// </summary>
sealed class ArrivalFocus : Script
{
    const float Height = 0.5f;

    /// <summary>How far before the boss a robot is still seen whole.</summary>
    const float FreeBefore = 2.6f;

    /// <summary>By how much the view comes nearer at most.</summary>
    const float MostNearer = 1.5f;

    public static SceneObject Build() => Objects.New("Focus").At(0, Height).With(new FocusPoint()).With(new ArrivalFocus());

    protected override void OnActivated() => Aim();
    protected override void OnLateFrame(float dt) => Aim();

    void Aim()
    {
        if (LevelManager.Player is not { } robot || Transform.Parent is not { } boss) return;
        float before = robot.Transform.Position.Z - boss.Position.Z;
        Transform.Position = boss.Position + new Vector3(0, Height, Maths.Clamp(before + FreeBefore, -MostNearer, 0));
    }
}
