namespace Game;

/// <summary>The rules of the lottery: ten prizes, each won once a round, at a price that rises. Its popup pays and gives.</summary>
public sealed class LotteryManager : Script
{
    public LotteryConfig Config = new();

    public DateTime LastReset => State.LastResetDate;

    LotteryModelController State => field ??= PlayerProfile.GetModelController<LotteryModelController>();

    /// <summary>Coins are authored in coin units, so that they grow with the player's lands.</summary>
    public static int GetAmount(LotterySlotData slot) =>
        slot.Type == LotterySlotType.Coins ? slot.Amount * ServiceLocator.GetManager<CoinUnitManager>().GetCurrentCoinUnit() : slot.Amount;

    public static int OpenWeight(IEnumerable<(LotterySlotData Slot, bool IsCollected)> slots) =>
        slots.Where(pair => !pair.IsCollected).Sum(pair => pair.Slot.Weight);

    /// <summary>The index of a slot that is still open, drawn by weight; the number of slots when none is.</summary>
    public static int RollResult(IReadOnlyList<(LotterySlotData Slot, bool IsCollected)> slots)
    {
        int roll = Rand.Range(0, OpenWeight(slots));
        for (int i = 0; i < slots.Count; i++)
        {
            if (slots[i].IsCollected) continue;
            roll -= slots[i].Slot.Weight;
            if (roll < 0) return i;
        }
        return slots.Count;
    }

    public List<(LotterySlotData Slot, bool IsCollected)> GetSlots() => [.. Config.Slots.Zip(State.GetSlotStates())];

    public int GetCurrentDrawPrice() => Config.DrawCosts.AtBounds(State.GetCurrentDraw());

    public void CollectSlot(int index) => State.CollectSlot(index);
    public void IncrementDraw() => State.IncrementDraws();

    /// <summary>Begins a new round. The last slot, once won, stays won.</summary>
    public void ResetLottery() => State.ResetDataPersistent();
}
