using ActionKit;

namespace Game;

/// <summary>Adds up the coins and gems picked during a run.</summary>
public sealed class CollectedLootContainer : Script, IBusListener<RewardCollectedEvent>
{
    readonly List<Loot> collected = [];

    public IReadOnlyList<Loot> CollectedLoots => collected;

    /// <param name="saved">What a resumed run had collected.</param>
    public void Initialize(IEnumerable<LootSaveData>? saved) =>
        collected.AddRange((saved ?? []).Select(entry => new Loot(entry.LootType, entry.Count)));

    public List<LootSaveData> GetLootSaveData() => collected.ConvertAll(loot => new LootSaveData(loot.LootType, loot.Count));

    public void OnBusEvent(RewardCollectedEvent e) => collected.AddLoot(new(e.Reward.Type, e.Reward.Amount));

    protected override void OnStarted() => LevelBus.Add(this);
    protected override void OnDestroyed() => LevelBus.Remove(this);
}

/// <summary>Coins or gems were picked up.</summary>
public readonly record struct RewardCollectedEvent(RewardData Reward)
{
    public static void Trigger(RewardData reward) => LevelBus.Raise(new RewardCollectedEvent(reward));
}
