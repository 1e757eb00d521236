namespace Game;

/// <summary>One chest, which comes at a moment: the short way to write a <see cref="SpawnLootTrack"/>.</summary>
public sealed class WaveChest
{
    /// <summary>Seconds from the start of the wave.</summary>
    public float At;

    /// <summary>It holds them all; none for what chests usually drop.</summary>
    public List<PickableItemType> Drops = [];

    public SpawnLootTrack ToTrack() => new()
    {
        // Open for less than its interval, so that no second chest follows.
        Clips = [new(At, At + 1, Interval: 10)],
        LootData = new ChestLootData
        {
            OverrideDrop = Drops.Count > 0,
            Replace = Drops.Count > 0,
            PossibleDrops = Drops.ConvertAll(drop => new CharacterDropData(drop, DropChance: 100)),
        },
    };
}
