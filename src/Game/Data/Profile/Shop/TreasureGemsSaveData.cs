namespace Game;

/// <summary>Whether the treasure offer was taken, and which lands have paid.</summary>
public sealed class TreasureGemsSaveData
{
    public bool IsOfferPurchased;
    public List<int> CollectedLocationNumbers = [];
}
