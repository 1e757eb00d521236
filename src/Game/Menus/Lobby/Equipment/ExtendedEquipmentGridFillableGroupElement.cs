namespace Game;

/// <summary>An item's cell with its marks: better or worse, new, worn, its slot and set, and its part in a merge.</summary>
public sealed class ExtendedEquipmentGridFillableGroupElement : EquipmentGridFillableGroupElement
{
    public DifferenceIndicator DifferenceIndicator = null!;
    public NewItemsIndicator NewIndicator = null!;
    public SceneObject EquippedMark = null!;
    public SceneObject MergeShading = null!, HammerImage = null!, ArrowImage = null!;
    public Image TypeBadge = null!, SetBadge = null!, SetIcon = null!;
    public Image? TypeIcon;

    public void UpdateDifference(int difference) => DifferenceIndicator.UpdateState(difference);
    public void UpdateIsReviewed(bool reviewed) => NewIndicator.SetText(!reviewed);
    public void UpdateIsEquipped(bool equipped) => EquippedMark.Active = equipped;

    public void UpdateEquipmentTypeIcon(EquipmentType type, RarityType rarity, CancellationToken token)
    {
        Sprites.SetEquipmentRaritySprite(rarity, TypeBadge, token);
        if (TypeIcon is not null) Sprites.SetEquipmentTypeSprite(type, TypeIcon, token);
    }

    public void UpdateInvolvedInSet(EquipmentSetData? set, RarityType rarity, bool equipped, CancellationToken token)
    {
        SetBadge.Object.Active = set is not null && !equipped;
        if (set is null || equipped) return;
        Sprites.SetEquipmentRaritySprite(rarity, SetBadge, token);
        set.IconReference.SetLoadedSprite(SetIcon, token);
    }

    /// <param name="slot">Its place in the ring, where 0 is the item to be improved; negative when it is not in the ring.</param>
    public void UpdateMergeState(bool canMerge, int slot)
    {
        MergeShading.Active = slot >= 0 || !canMerge;
        HammerImage.Active = slot >= 0;
        ArrowImage.Active = slot == 0;
    }

    public void HideMergeState() => MergeShading.Active = HammerImage.Active = ArrowImage.Active = false;
}
