namespace Game;

/// <summary>The talents, and the free spins of their roulette.</summary>
public sealed class TalentsModel : Model
{
    public int FreeSpinsCount;
    public List<TalentSaveData> TalentsData = [];
}

/// <summary>How far one talent was raised; 0 is never.</summary>
public sealed class TalentSaveData
{
    public TalentType Type;
    public int Level;
}

/// <summary>Hands out the talents and counts free spins.</summary>
public sealed class TalentsModelController : ModelController<TalentsModel>
{
    readonly Dictionary<TalentType, TalentSaveData> known = [];

    public Signal<ChangeableValue<int>> OnFreeSpinsAmountChanged { get; } = new();
    public Signal<TalentType> OnTalentLevelChanged { get; } = new();

    public int FreeSpinsCount => Model.FreeSpinsCount;

    /// <summary>Whoever changes the level marks the model dirty and calls <see cref="NotifyTalentLevelChanged"/>.</summary>
    public TalentSaveData GetTalentData(TalentType type) =>
        GetOrAdd(type, known, Model.TalentsData, static (key, talent) => talent.Type == key, static key => new() { Type = key });

    public void NotifyTalentLevelChanged(TalentType type) => OnTalentLevelChanged.Raise(type);

    public bool TryUseFreeSpin()
    {
        if (FreeSpinsCount <= 0) return false;
        ChangeSpins(-1);
        PlayerProfile.SaveSoon();
        return true;
    }

    public void AddFreeSpins(int amount)
    {
        if (amount > 0) ChangeSpins(amount);
    }

    void ChangeSpins(int delta)
    {
        Set(ref Model.FreeSpinsCount, FreeSpinsCount + delta);
        OnFreeSpinsAmountChanged.Raise(new(FreeSpinsCount, delta));
    }
}
