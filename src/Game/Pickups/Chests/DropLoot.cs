namespace Game;

/// <summary>Gives a kind of loot what is authored for it.</summary>
public interface ILootDataProvider;

/// <summary>What a drop chest usually holds.</summary>
public sealed record DropLootProvider(LootDropConfig Config) : ILootDataProvider;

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

/// <summary>A chest that gives pickups when it is broken. While it stands, weapons find it as they find enemies.</summary>
public sealed class DropLoot : FieldLoot
{
    public static List<CharacterDropData> GetPossibleDrops(DropLootProvider provider, ChestLootData chest) => chest switch
    {
        { OverrideDrop: false } => [.. provider.Config.PossibleDrops],
        { Replace: true } => [.. chest.PossibleDrops],
        _ => [.. provider.Config.PossibleDrops, .. chest.PossibleDrops],
    };

    public override void Initialize(ILootDataProvider provider, ILootData data) =>
        Require<CharacterDropPickableOnDeath>().SetPossibleDrop(GetPossibleDrops((DropLootProvider)provider, (ChestLootData)data));

    protected override void OnActivated() => ServiceLocator.GetManager<EntityStorage>().AddEntity(Object);

    protected override void OnDeactivated()
    {
        if (ServiceLocator.TryGetManager(out EntityStorage? storage)) storage.RemoveEntity(Object);
    }
}
