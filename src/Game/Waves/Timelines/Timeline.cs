namespace Game;

/// <summary>The tracks of a timeline as a designer writes them.</summary>
[Shared]
public class Timeline
{
    /// <summary>One after the other from the start: the short way to write clips.</summary>
    public List<WavePhase> Phases = [];

    public List<SpawnClip> Enemies = [];
    public List<CameraClip> Camera = [];

    /// <summary>The short way to write loot.</summary>
    public List<WaveChest> Chests = [];

    public List<SpawnLootTrack> Loot = [];

    protected IEnumerable<SpawnClip> SpawnClips =>
        Phases.SelectMany((phase, i) => phase.ToClips(start: i == 0 ? 0 : Phases[i - 1].Until)).Concat(Enemies);

    protected IEnumerable<SpawnLootTrack> LootTracks => Chests.Select(chest => chest.ToTrack()).Concat(Loot);

    public List<SpawnData> GetSpawnData(float offset = 0) => [.. SpawnClips.Select(clip => new SpawnData
    {
        Type = clip.Spawn.Type,
        EnemyType = clip.Enemy,
        TierType = clip.Tier,
        StartTime = clip.Start + offset,
        EndTime = clip.End + offset,
        Settings = clip.Spawn,
    })];

    public List<ActionData> GetActionData(float offset = 0) => [.. Camera.Select(clip => new ActionData
    {
        Start = clip.Start + offset,
        End = clip.End + offset,
        Type = clip.Action.Type,
        Action = clip.Action,
    })];

    public List<SpawnLootData> GetSpawnLootData(float offset = 0)
    {
        List<SpawnLootData> windows = [];
        foreach (var track in LootTracks) track.AddActionsToList(windows);
        return windows.ConvertAll(window => window with { Start = window.Start + offset, End = window.End + offset });
    }
}

/// <summary>One kind of enemy that comes between two moments, in seconds.</summary>
public sealed record SpawnClip(double Start, double End, ConcreteEnemyType Enemy, ISpawnSettings Spawn, TierType Tier = TierType.Tier1);

/// <summary>What the camera does between two moments, in seconds.</summary>
public sealed record CameraClip(float Start, float End, IConcreteActionData Action);
