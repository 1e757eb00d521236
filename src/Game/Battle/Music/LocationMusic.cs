namespace Game;

/// <summary>Plays a location's track, which swells with the crowd and holds its breath before a boss.</summary>
public sealed class LocationMusic : BattleMusic
{
    /// <summary>The number of living enemies that brings in all layers, as long as there were no larger crowds.</summary>
    const int FullCrowd = 25;

    /// <summary>Seconds after which the largest crowd so far counts only a third: a storm is one beside what went before.</summary>
    const float Memory = 60;

    /// <summary>Seconds from a storm to the calm, so that the music doesn't fall with each enemy.</summary>
    const float Cooling = 6;

    /// <summary>Seconds before a boss in which the song calms down: long enough for the upper layers to end their phrase.</summary>
    const float Hush = 7;

    /// <summary>On the training ground, where no crowd comes and the song fills the place almost alone, as the garage's does.</summary>
    const float PeacefulIntensity = 0.74f;

    EnemySpawnContext? spawns;
    float heat, largestCrowd;

    protected override bool HasBoss => spawns is { HasBoss: true };

    protected override float Intensity => spawns is null ? PeacefulIntensity : IsBossNear(spawns) ? 0 : heat;

    protected override void OnActivated()
    {
        spawns = Objects.First<EnemySpawnContext>();
        base.OnActivated();
    }

    protected override void OnFrame(float dt)
    {
        if (spawns is not null)
        {
            int crowd = spawns.EntityCounter.Count;
            largestCrowd = MathF.Max(largestCrowd * MathF.Exp(-dt / Memory), MathF.Max(FullCrowd, crowd));
            heat = MathF.Max(crowd / largestCrowd, heat - dt / Cooling);
        }
        base.OnFrame(dt);
    }

    static bool IsBossNear(EnemySpawnContext spawns)
    {
        var coming = spawns.RemainingSpawnElements;
        for (int i = 0; i < coming.Count && coming[i].StartTime - spawns.ElapsedTime < Hush; i++)
            if (coming[i] is BossSpawnElement { IsEntered: false }) return true;
        return false;
    }
}
