namespace Game;

/// <summary>A stretch of battle time in which loot appears. The fields are the keys of a published timeline.</summary>
public sealed record SpawnLootData
{
    /// <summary>Seconds of battle time.</summary>
    public float Start, End;

    /// <summary>The fewest seconds between two spawns.</summary>
    public float Interval;

    public LootType LootType;

    /// <summary>Only of a published timeline: its <see cref="Loot"/>, as text.</summary>
    public string? LootDataJson;

    /// <summary>What it changes about its <see cref="LootType"/>.</summary>
    public ILootData Loot { get => field ??= Read(); init; }

    ChestLootData Read() => LootType == LootType.DropChest
        ? CompactJson.Read<ChestLootData>(LootDataJson) ?? new()
        : throw new ArgumentOutOfRangeException(nameof(LootType), LootType, $"Expected a {nameof(Game.LootType)}.");
}

/// <summary>The windows of one kind of loot, as a designer writes them into a timeline.</summary>
public sealed class SpawnLootTrack
{
    public LootType LootType;
    public ILootData LootData = new ChestLootData();
    public List<SpawnLootAsset> Clips = [];

    public void AddActionsToList(List<SpawnLootData> windows) => windows.AddRange(Clips.Select(clip => new SpawnLootData
    {
        Start = clip.Start,
        End = clip.End,
        Interval = clip.Interval,
        LootType = LootType,
        Loot = LootData,
    }));
}

/// <summary>One window of a track, in seconds.</summary>
public sealed record SpawnLootAsset(float Start, float End, float Interval);
