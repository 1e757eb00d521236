using ActionKit;

namespace Content;

/// <summary>Eases the robot out of the cargo. It is slower than any robot walks, so nobody is ever shut in behind it.</summary>
sealed class CargoBumper : Script
{
    /// <summary>Units a second for each unit of depth.</summary>
    const float Firmness = 14;

    const float MostSpeed = 2.4f;

    public float Radius;

    protected override void OnFrame(float dt) =>
        LevelManager.Player?.Controller?.LeaveBall(Transform.Position, Radius, static depth => MathF.Min(Firmness * depth, MostSpeed), dt);
}
