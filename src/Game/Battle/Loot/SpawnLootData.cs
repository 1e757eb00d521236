namespace Game;

public enum LootType { DropChest = 0 }

/// <summary>A stretch of battle time in which loot appears. The fields are the keys of a published timeline.</summary>
public sealed record SpawnLootData
{
    /// <summary>Seconds of battle time.</summary>
    public float Start, End;

    /// <summary>The fewest seconds between two spawns.</summary>
    public float Interval;

    public LootType LootType;

    /// <summary>The <see cref="ILootData"/> of its <see cref="LootType"/>.</summary>
    public string? LootDataJson;
}

/// <summary>What one window changes about its kind of loot.</summary>
public interface ILootData;

/// <summary>What the chests of one window drop, besides or instead of the usual.</summary>
public sealed class ChestLootData : ILootData
{
    /// <summary>Without it the other fields say nothing.</summary>
    public bool OverrideDrop;

    /// <summary>The usual drops are left out.</summary>
    public bool Replace;

    public List<CharacterDropData> PossibleDrops = [];
}

public static class SpawnLootDataExtension
{
    public static string ToJsonLootData(this ILootData data) => CompactJson.Write(data);

    public static ILootData ToLootData(this SpawnLootData window) => window.LootType == LootType.DropChest
        ? CompactJson.Read<ChestLootData>(window.LootDataJson) ?? new()
        : throw new ArgumentOutOfRangeException(nameof(window), window.LootType, $"Expected a {nameof(LootType)}.");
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
        LootDataJson = LootData.ToJsonLootData(),
    }));
}

/// <summary>One window of a track, in seconds.</summary>
public sealed record SpawnLootAsset(float Start, float End, float Interval);
