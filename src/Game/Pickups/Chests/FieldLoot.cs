namespace Game;

/// <summary>An object that a timeline's loot window puts on the field.</summary>
public abstract class FieldLoot : Script
{
    [Dormant] public LootType Type;

    /// <summary>When the window that brought it began: by this a continued battle knows what is inside.</summary>
    public float WindowStart;

    /// <summary>Before each of its lives.</summary>
    public abstract void Initialize(ILootDataProvider provider, ILootData data);
}
