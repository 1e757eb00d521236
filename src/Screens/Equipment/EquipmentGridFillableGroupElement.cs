namespace Screens;

/// <summary>A cell that shows an item in the frame of its rarity.</summary>
public class EquipmentGridFillableGroupElement : GridFillableGroupElement
{
    protected Image EquipmentImage = null!, RarityImage = null!;

    public string Id { get; private set; } = "";

    /// <summary>Counts the owned items of its slot.</summary>
    public int Index { get; private set; }

    protected static SpriteManager Sprites => ServiceLocator.GetManager<SpriteManager>();

    public void Initialize(IEquipment item, CancellationToken token)
    {
        Id = item.Id;
        item.IconReference.SetLoadedSprite(EquipmentImage, token);
        Sprites.SetEquipmentRaritySprite(item.Rarity, RarityImage, token);
    }

    public void SetIndex(int index) => Index = index;
}
