namespace Game;

/// <summary>An item that a robot can wear.</summary>
public interface IEquipment
{
    /// <summary>Unique over all slots; profiles store it.</summary>
    string Id { get; }

    RarityType Rarity { get; }
    EquipmentType Type { get; }
}
