using ActionKit;

namespace Game;

/// <summary>Picks by chance among the points that are far enough from the robot, avoiding the last few that it gave.</summary>
public sealed class SpawnPointRandomSelector(List<Transform> points, float minDistanceToPlayer, int maxQueueSize)
{
    readonly Queue<Transform> recent = [];

    /// <summary>The world's origin when there is no point to give.</summary>
    public Vector3 GetNext()
    {
        if ((Draw() ?? (recent.TryDequeue(out var oldest) ? oldest : null)) is not { } chosen) return Vector3.Zero;
        recent.Enqueue(chosen);
        if (recent.Count > maxQueueSize) recent.Dequeue();
        return chosen.Position;
    }

    Transform? Draw()
    {
        var robot = LevelManager.Player?.Transform.Position;
        var candidates = points.FindAll(point => robot is null || Vector3.Distance(point.Position, robot.Value) > minDistanceToPlayer);
        return candidates.Select(_ => Rand.Pick(candidates)).FirstOrDefault(point => !recent.Contains(point));
    }
}
