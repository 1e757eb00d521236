namespace Screens;

/// <summary>An item's cell with its marks: better or worse, new, worn, its slot and set, and its part in a merge.</summary>
public sealed class ExtendedEquipmentGridFillableGroupElement : EquipmentGridFillableGroupElement
{
    const float ArrowSize = 60, HammerSize = 68;

    internal SceneObject MergeShading = null!;
    internal SceneObject EquippedMark = null!, HammerImage = null!, ArrowImage = null!;
    internal DifferenceIndicator DifferenceIndicator = null!;

    /// <summary>In the arrow's place: nothing is equipped with which to compare it, and it would be all gain.</summary>
    internal SceneObject? FillsSlotMark;

    /// <summary>What speaks for putting the item on. Gone while it lies in the ring, so that its part there is plain.</summary>
    internal SceneObject Advice = null!;

    internal Image? TypeIcon;
    NewItemsIndicator newIndicator = null!;
    Image typeBadge = null!, setBadge = null!, setIcon = null!;

    /// <summary>Its grid gives it a size.</summary>
    public static SceneObject Build()
    {
        var cell = new ExtendedEquipmentGridFillableGroupElement();
        return EquipmentCells.Pressable(
                Ui.Image().Stretched().As(out cell.RarityImage),
                Ui.Icon().Stretched(20, 20, 16, 24).As(out cell.EquipmentImage),
                EquipmentCells.CornerBadge(0, out cell.typeBadge, out cell.TypeIcon),
                EquipmentCells.CornerBadge(1, out cell.setBadge, out cell.setIcon),
                Ui.Box("Advice").Stretched().As(out cell.Advice).Holding(
                    DifferenceIndicator.Build(ArrowSize).Pinned(Alignment.BottomRight, -Theme.Gap, Theme.Gap + Theme.Border)
                        .As(out cell.DifferenceIndicator),
                    Ui.Icon("icons/plus", ArrowSize).Tinted(Theme.Good).Pinned(Alignment.BottomRight, -Theme.Gap, Theme.Gap + Theme.Border)
                        .Inactive().As(out cell.FillsSlotMark),
                    Ui.QuietIndicator().As(out cell.newIndicator)),
                EquipmentCells.WornMark().Inactive().As(out cell.EquippedMark),
                EquipmentCells.Shading().Stretched(-Theme.Lift).Inactive().As(out cell.MergeShading),
                Ui.Tile(Theme.Green, HammerSize, "gear/hammer").Pinned(Alignment.TopRight, -Theme.Gap, -Theme.Gap)
                    .With(new Arrival { FromScale = 1.8f }).Inactive().As(out cell.HammerImage),
                Ui.Tile(Theme.Yellow, HammerSize, "gear/arrow").Pinned(Alignment.BottomRight, -Theme.Gap, Theme.Gap + Theme.Border)
                    .Inactive().As(out cell.ArrowImage))
            .Named("Cell").As(out cell.BackgroundButton).With(cell);
    }

    public void UpdateDifference(int difference) => DifferenceIndicator.UpdateState(difference);
    public void UpdateFillsSlot(bool fills) => FillsSlotMark?.Active = fills;
    public void UpdateIsReviewed(bool reviewed) => newIndicator.SetText(!reviewed);
    public void UpdateIsEquipped(bool equipped) => EquippedMark.Active = equipped;

    public void UpdateEquipmentTypeIcon(EquipmentType type, RarityType rarity, CancellationToken token)
    {
        Sprites.SetEquipmentRaritySprite(rarity, typeBadge, token);
        if (TypeIcon is not null) Sprites.SetEquipmentTypeSprite(type, TypeIcon, token);
    }

    public void UpdateInvolvedInSet(EquipmentSetData? set, RarityType rarity, bool equipped, CancellationToken token)
    {
        setBadge.Object.Active = set is not null && !equipped;
        if (set is null || equipped) return;
        Sprites.SetEquipmentRaritySprite(rarity, setBadge, token);
        set.IconReference.SetLoadedSprite(setIcon, token);
    }

    /// <param name="slot">Its place in the ring, where 0 is the item to be improved; negative when it is not in the ring.</param>
    public void UpdateMergeState(bool canMerge, int slot)
    {
        MergeShading.Active = slot >= 0 || !canMerge;
        HammerImage.Active = slot >= 0;
        ArrowImage.Active = slot == 0;
        Advice.Active = slot < 0;
    }

    public void HideMergeState()
    {
        MergeShading.Active = HammerImage.Active = ArrowImage.Active = false;
        Advice.Active = true;
    }
}
