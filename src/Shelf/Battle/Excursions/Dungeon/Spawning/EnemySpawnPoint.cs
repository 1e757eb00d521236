using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Marks the place where an enemy is about to appear.</summary>
public sealed class EnemySpawnPoint : Script
{
    /// <summary>Seconds between the mark and the enemy.</summary>
    public float TimeToSpawn = 1;

    /// <summary>With the mark, and with the enemy.</summary>
    public FeedbackPlayer? SpawnInvokedFeedback, SpawnFeedback;

    public void Invoke(Action spawn) => Run(Announce(spawn));

    IEnumerator Announce(Action spawn)
    {
        SpawnInvokedFeedback?.Play();
        yield return Wait.Seconds(TimeToSpawn);
        spawn();
        SpawnFeedback?.Play();
        Object.Active = false;
    }
}
