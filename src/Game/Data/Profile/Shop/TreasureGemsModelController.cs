namespace Game;

/// <summary>The offer that pays gems for each land.</summary>
public sealed class TreasureGemsModel : Model
{
    public TreasureGemsSaveData SaveData = new();
}

/// <summary>Whether the treasure offer was taken, and which lands have paid.</summary>
public sealed class TreasureGemsSaveData
{
    public bool IsOfferPurchased;
    public List<int> CollectedLocationNumbers = [];
}

/// <summary>Remembers the treasure offer and its collected rewards.</summary>
public sealed class TreasureGemsModelController : ModelController<TreasureGemsModel>
{
    public bool IsOfferPurchased() => Model.SaveData.IsOfferPurchased;
    public void SetOfferPurchased(bool purchased) => Set(ref Model.SaveData.IsOfferPurchased, purchased);

    public bool IsLocationCollected(int locationNumber) => Model.SaveData.CollectedLocationNumbers.Contains(locationNumber);

    public void CollectLocationReward(int locationNumber)
    {
        if (IsLocationCollected(locationNumber)) return;
        Model.SaveData.CollectedLocationNumbers.Add(locationNumber);
        MarkAsDirty();
    }
}
