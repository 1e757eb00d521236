using System.Collections;

namespace Game;

/// <summary>Reports a battle that is still there long after its timeline was spent.</summary>
public sealed class EndLevelIssueTracker : Script
{
    /// <summary>Seconds that a victory may take.</summary>
    const float Delay = 10;

    public EnemySpawnContext SpawnContext = null!;

    protected override void OnActivated() => Listen(SpawnContext.OnSpawnEnded, Watch);
    protected override void OnDeactivated() => StopAll();

    void Watch() => Run(ReportLater());

    IEnumerator ReportLater()
    {
        yield return Wait.Seconds(Delay);
        ServiceLocator.GetManager<AnalyticsManager>().TrackGameStuckEvent(CurrentRun.Record.LocationId);
    }
}
