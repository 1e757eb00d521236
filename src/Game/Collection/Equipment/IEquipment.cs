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

public static class EquipmentTitles
{
    /// <summary>The item's rarity, in the form that agrees with its name: in Russian "Редкий бак", but "Редкая пушка".</summary>
    public static string GetRarityTitle(this IEquipment item)
    {
        const char Between = '|';
        string[] forms = Texts.Translate($"gear.rarity.{item.Rarity}").Split(Between);
        string form = $"{item.NameKey}.form";
        return forms[Texts.Has(form) ? (int)Enum.Parse<Form>(Texts.Translate(form)) : 0];
    }

    /// <summary>Of a name, in the order in which a rarity's forms stand.</summary>
    enum Form { Masculine, Feminine, Neuter, Plural }
}
