using ActionKit;

namespace Content;

/// <summary>Makes room while the robot walks over it: legs that stick out from under the robot would seem to be its own.</summary>
sealed class FoldsUnderRobot : Script
{
    /// <summary>From middle to middle: nearer than the first it is folded, and from the second on it stands.</summary>
    const float Under = 1.2f, Beside = 2.1f;

    /// <summary>Not quite nothing, so that it keeps its directions.</summary>
    const float Folded = 0.02f;

    protected override void OnLateFrame(float dt)
    {
        if (LevelManager.Player is not { } robot) return;
        float distance = (robot.Transform.Position - Transform.Position).Flat.Length();
        Transform.LocalScale = new(Maths.Lerp(Folded, 1, Maths.InverseLerp(Under, Beside, distance)));
    }
}
