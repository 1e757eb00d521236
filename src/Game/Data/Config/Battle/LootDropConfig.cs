namespace Game;

/// <summary>What a drop chest may leave behind.</summary>
[Shared]
public sealed class LootDropConfig
{
    public IReadOnlyList<CharacterDropData> Drops = [];

    /// <summary>A copy for the caller to keep.</summary>
    public CharacterDropData[] PossibleDrops => [.. Drops];
}

/// <param name="DropChance">Per cent.</param>
[Shared]
public sealed record CharacterDropData(PickableItemType PickableType, float DropChance);
