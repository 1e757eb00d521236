namespace Game;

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
