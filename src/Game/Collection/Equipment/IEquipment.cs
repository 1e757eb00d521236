namespace Game;

/// <summary>An item that a robot can wear.</summary>
public interface IEquipment
{
    /// <summary>Unique over all slots; profiles store it. The same item of the next rarity has a "+" more.</summary>
    string Id { get; }

    string NameKey { get; }
    RarityType Rarity { get; }
    EquipmentType Type { get; }
    AssetRef<Sprite> IconReference { get; }

    /// <summary>What the wearer's shots leave on their target.</summary>
    StatusEffectData EffectData { get; }

    /// <summary>1 when this is the better item, -1 when it is the worse; 0 for an equal one, or one of another slot.</summary>
    int GetDifference(IEquipment? other);
}
