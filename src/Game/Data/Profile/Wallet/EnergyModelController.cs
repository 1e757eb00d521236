namespace Game;

/// <summary>Adds and spends energy. It knows no cap; spending more than there is changes nothing.</summary>
public sealed class EnergyModelController : ModelController<EnergyModel>
{
    /// <summary>The maximum without talents, and what a new player starts with.</summary>
    public const int MaxEnergyCount = 25;

    public event Action<ChangeableValue<int>>? OnEnergyUpdated;

    public int EnergyCount => Model.Data.EnergyCount;
    public DateTime LastUpdateTime { get => Model.Data.LastUpdateTime; set => Set(ref Model.Data.LastUpdateTime, value); }

    public EnergyData GetEnergyData() => Model.Data;

    public void AddEnergy(int amount)
    {
        if (Overdraws(EnergyCount, amount)) return;
        Model.Data.EnergyCount += amount;
        MarkAsDirty();
        OnEnergyUpdated?.Invoke(new(EnergyCount, amount));
    }

    public void SpendEnergy(int amount) => AddEnergy(-amount);
}
