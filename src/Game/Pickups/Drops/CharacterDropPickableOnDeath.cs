namespace Game;

/// <summary>What a character may leave behind; the pickups' manager rolls for it.</summary>
public sealed class CharacterDropPickableOnDeath : Script
{
    public Vector3 SpawnOffset;
    public bool GuaranteedDrop;

    /// <summary>It leaves no more than <see cref="DropLimit"/> items.</summary>
    [Dormant] public bool IsDropLimited;

    public int DropLimit;

    /// <summary>Of several entries of one type it keeps the first.</summary>
    [field: Authored]
    public CharacterDropData[] PossibleDrop { get; set => field = [.. value.DistinctBy(drop => drop.PickableType)]; } = [];

    public Vector3 SpawnPoint => Transform.Position + SpawnOffset;

    public void SetPossibleDrop(IEnumerable<CharacterDropData> drops) => PossibleDrop = [.. drops];
}
