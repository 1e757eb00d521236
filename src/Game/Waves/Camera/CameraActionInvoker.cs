/*
 * Each tick of the battle's clock lets every begun action change the camera and drops those past
 * their end; until Initialize is called, ticks do nothing.
 */
namespace Game;

/// <summary>Plays the camera actions of a timeline by the battle's clock.</summary>
public sealed class CameraActionInvoker : Script
{
    public EnemySpawnContext SpawnContext = null!;
    public VirtualCamera Camera = null!;

    List<ICameraAction> remaining = [];

    public void Initialize(IEnumerable<ActionData> records)
    {
        // With equal starts the longer action runs later, so its value wins.
        remaining = [.. records.ToCameraActions().OrderBy(action => action.Start).ThenBy(action => action.End - action.Start)];
        foreach (var action in remaining) action.Initialize(Camera);
    }

    protected override void OnCreated() => SpawnContext.OnTimerTicked.Add(Tick);
    protected override void OnDestroyed() => SpawnContext.OnTimerTicked.Remove(Tick);

    void Tick(float time, float endTime)
    {
        // Sorted by start, so the first action still to come ends the loop; after a removal, i
        // already points at the next.
        for (int i = 0; i < remaining.Count && time >= remaining[i].Start;)
        {
            float left = remaining[i].End - time;
            if (left < 0) remaining.RemoveAt(i);
            else remaining[i++].Process(Clock.Delta, left);
        }
    }
}
