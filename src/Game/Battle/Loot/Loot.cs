namespace Game.Looting;

/// <summary>An object that a timeline's loot window puts on the field. Not the reward of the same name.</summary>
public abstract class Loot : Script
{
    [Dormant] public LootType Type;

    /// <summary>Before each of its lives.</summary>
    public abstract void Initialize(ILootDataProvider provider, ILootData data);
}
