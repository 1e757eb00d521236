namespace Game;

/// <summary>The player's keys. Each opens one chest of its kind without gems; <see cref="Prizes"/> gives them.</summary>
public static class ChestKeys
{
    /// <summary>With the kind of chest for which there are more or fewer now.</summary>
    public static Signal<ChestType> Changed { get; } = new();

    static PlayerStorageModelController Storage => PlayerProfile.GetModelController<PlayerStorageModelController>();

    public static bool HasAny => Enum.GetValues<ChestType>().Any(chest => Of(chest) > 0);

    public static int Of(ChestType chest) => Storage.GetFreeChestOpeningCount(chest);

    public static void Set(ChestType chest, int count)
    {
        if (count == Of(chest)) return;
        Storage.SetFreeChestOpeningCount(chest, count);
        Changed.Raise(chest);
    }

    /// <summary>A negative count takes keys away, if there are that many.</summary>
    public static void Add(ChestType chest, int count = 1)
    {
        if (Of(chest) + count is not (>= 0 and var left)) return;
        Set(chest, left);
        if (count > 0) OffersManager.ShopAlarm = true;
    }
}
