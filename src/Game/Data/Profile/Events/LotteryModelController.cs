using Newtonsoft.Json;

namespace Game;

/// <summary>The running round of the lottery.</summary>
public sealed class LotteryModel : Model
{
    public const int SlotCount = 10;

    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public List<bool> ReceivedSlots = [.. new bool[SlotCount]];

    /// <summary>The draws made in this round, which set the price of the next.</summary>
    public int CurrentDraw;

    public DateTime LastResetDate;
}

/// <summary>Counts the lottery's draws and marks the prizes won.</summary>
public sealed class LotteryModelController : ModelController<LotteryModel>
{
    [Dormant] public Signal OnDraw { get; } = new();
    [Dormant] public Signal OnSlotReceived { get; } = new();

    public DateTime LastResetDate => Model.LastResetDate;

    public int GetCurrentDraw() => Model.CurrentDraw;
    public List<bool> GetSlotStates() => Model.ReceivedSlots;

    public void IncrementDraws()
    {
        Model.CurrentDraw++;
        MarkAsDirty();
        OnDraw.Raise();
    }

    public void CollectSlot(int index)
    {
        if (!Model.ReceivedSlots.InRange(index)) return;
        Model.ReceivedSlots[index] = true;
        MarkAsDirty();
        OnSlotReceived.Raise();
    }

    /// <summary>The first round has no file before a draw, and would begin anew at each start.</summary>
    public void KeepRound()
    {
        if (!HasFile) MarkAsDirty();
    }

    /// <summary>Begins a new round. The prize of the last slot is won only once.</summary>
    public void ResetDataPersistent()
    {
        bool hasLastPrize = Model.ReceivedSlots is [.., true];
        Model = CreateModel();
        Model.ReceivedSlots[^1] = hasLastPrize;
        MarkAsDirty();
    }

    protected override LotteryModel CreateModel() => new() { LastResetDate = Clock.Utc };
}
