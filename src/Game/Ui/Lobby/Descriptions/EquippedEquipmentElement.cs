/*
 * Fills the view of one item: its own icon, a frame and badges by rarity, a type icon, and a set
 * icon if the equipment manager finds a set for its id.
 */
namespace Game;

/// <summary>An item in the frame of its rarity, with the badges of its slot and its set.</summary>
public sealed class EquippedEquipmentElement : Component
{
    public Image EquipmentImage = null!, RarityImage = null!, TypeBadge = null!, TypeIcon = null!, SetBadge = null!, SetIcon = null!;

    public void Initialize(IEquipment item, CancellationToken token)
    {
        var sprites = ServiceLocator.GetManager<SpriteManager>();
        var set = ServiceLocator.GetManager<EquipmentManager>().GetEquipmentSetDataByInvolvedEquipment(item.Id);
        item.IconReference.SetLoadedSprite(EquipmentImage, token);
        // SetBadge gets its rarity sprite even when it is hidden just below.
        foreach (var frame in new[] { RarityImage, TypeBadge, SetBadge }) sprites.SetEquipmentRaritySprite(item.Rarity, frame, token);
        sprites.SetEquipmentTypeSprite(item.Type, TypeIcon, token);
        // Assigned in both cases, so that a second call with an item outside any set hides the
        // badge; SetIcon then merely keeps its former sprite.
        SetBadge.Object.Active = set is not null;
        set?.IconReference.SetLoadedSprite(SetIcon, token);
    }
}
