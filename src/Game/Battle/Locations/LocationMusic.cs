namespace Game;

/// <summary>Plays a location's track, whose upper layers come in with the waves and the crowd.</summary>
public sealed class LocationMusic : BattleMusic
{
    /// <summary>What each further wave adds to <see cref="FirstWave"/>.</summary>
    const float RisePerWave = 0.1f;

    /// <summary>The number of living enemies that brings in all layers, whatever the wave.</summary>
    const int FullCrowd = 70;

    /// <summary>The share of the upper layers that is heard on an empty field in the first wave.</summary>
    public float FirstWave = 0.4f;

    EnemySpawnContext? spawns;

    protected override bool HasBoss => spawns is { HasBoss: true };

    protected override float Intensity => spawns is null ? 0 : Maths.Lerp(
        FirstWave + RisePerWave * spawns.CurrentStageIndex, 1, Maths.Clamp01((float)spawns.EntityCounter.Count / FullCrowd));

    protected override void OnActivated()
    {
        spawns = Objects.First<EnemySpawnContext>();
        base.OnActivated();
    }
}
