namespace Game;

/// <summary>The rules of the lottery: ten prizes, each won once a round, at a price that rises. Its popup pays and gives.</summary>
public sealed class LotteryManager : Script
{
    public LotteryConfig Config = new();

    public DateTime LastReset => State.LastResetDate;

    static LotteryModelController State => PlayerProfile.GetModelController<LotteryModelController>();

    /// <summary>Coins are authored in coin units, so that they grow with the player's lands.</summary>
    public static int GetAmount(LotterySlotData slot) =>
        slot.Type == LotterySlotType.Coins ? slot.Amount * ServiceLocator.GetManager<CoinUnitManager>().GetCurrentCoinUnit() : slot.Amount;

    public static int OpenWeight(IEnumerable<(LotterySlotData Slot, bool IsCollected)> slots) => slots.Sum(WeightOf);

    /// <summary>The index of a slot that is still open, drawn by weight; the number of slots when none is.</summary>
    public static int RollResult(IReadOnlyList<(LotterySlotData Slot, bool IsCollected)> slots) =>
        Weighted.IndexAt([.. slots.Select(WeightOf)], Rand.Range(0, OpenWeight(slots)));

    public List<(LotterySlotData Slot, bool IsCollected)> GetSlots() => [.. Config.Slots.Zip(State.GetSlotStates())];

    public int GetCurrentDrawPrice() => Config.DrawCosts.AtBounds(State.GetCurrentDraw());

    public void CollectSlot(int index) => State.CollectSlot(index);
    public void IncrementDraw() => State.IncrementDraws();

    /// <summary>From here on the player knows when the round ends.</summary>
    public void KeepRound() => State.KeepRound();

    /// <summary>Begins a new round. The last slot, once won, stays won.</summary>
    public void ResetLottery() => State.ResetDataPersistent();

    static int WeightOf((LotterySlotData Slot, bool IsCollected) pair) => pair.IsCollected ? 0 : pair.Slot.Weight;
}
