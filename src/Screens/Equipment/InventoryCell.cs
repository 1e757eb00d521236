namespace Screens;

/// <summary>An item's cell with its marks: better or worse, new, worn, its slot and set, and its part in a merge.</summary>
public sealed class InventoryCell : EquipmentGridFillableGroupElement
{
    const float ArrowSize = 60, TickSize = 68;

    /// <summary>Dark over an item that cannot be picked, golden over one that lies in the ring.</summary>
    internal SceneObject MergeShading = null!;

    internal SceneObject EquippedMark = null!, PickedMark = null!;

    /// <summary>A shine on the item that was picked first, which the others have to match.</summary>
    internal SceneObject LeadMark = null!;

    internal DifferenceIndicator DifferenceIndicator = null!;

    /// <summary>In the arrow's place: nothing is equipped with which to compare it, and it would be all gain.</summary>
    internal SceneObject? FillsSlotMark;

    /// <summary>What speaks for putting the item on. In a workshop, only those that can still be picked have it.</summary>
    internal SceneObject Advice = null!;

    internal Image? TypeIcon;
    NewItemsIndicator newIndicator = null!;
    Image setIcon = null!;

    /// <summary>Its grid gives it a size.</summary>
    public static SceneObject Build()
    {
        var cell = new InventoryCell();
        return EquipmentCells.Pressable(
                Ui.Image().Stretched().As(out cell.RarityImage),
                EquipmentCells.SlotSign().As(out cell.TypeIcon),
                Ui.Icon().Stretched(20, 20, 16, 24).As(out cell.EquipmentImage),
                EquipmentCells.SetSign().As(out cell.setIcon),
                Ui.Box("Advice").Stretched().As(out cell.Advice).Holding(
                    DifferenceIndicator.Build(ArrowSize).Pinned(Alignment.BottomRight, -Theme.Gap, Theme.Gap + Theme.Border)
                        .As(out cell.DifferenceIndicator),
                    Ui.Icon("icons/plus", ArrowSize).Tinted(Theme.Good).Pinned(Alignment.BottomRight, -Theme.Gap, Theme.Gap + Theme.Border)
                        .Inactive().As(out cell.FillsSlotMark),
                    Ui.QuietIndicator().As(out cell.newIndicator)),
                EquipmentCells.WornMark().Inactive().As(out cell.EquippedMark),
                EquipmentCells.Shading().Stretched(-Theme.Lift).Inactive().As(out cell.MergeShading),
                Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.3f)).Stretched().Inactive().As(out cell.LeadMark),
                Ui.Box("Picked").Stretched().Inactive().As(out cell.PickedMark).Holding(
                    Ui.ReadyFrame(Theme.SmallRadius).Stretched(-Theme.Border, -Theme.Border, -Theme.Border, -Theme.Border),
                    Ui.Tile(Theme.Green, TickSize, "icons/check").Pinned(Alignment.TopRight, -Theme.Gap, -Theme.Gap)
                        .With(new Arrival { FromScale = 1.8f })))
            .Named("Cell").As(out cell.BackgroundButton).With(cell);
    }

    public void UpdateDifference(int difference) => DifferenceIndicator.UpdateState(difference);
    public void UpdateFillsSlot(bool fills) => FillsSlotMark?.Active = fills;
    public void UpdateIsReviewed(bool reviewed) => newIndicator.SetText(!reviewed);
    public void UpdateIsEquipped(bool equipped) => EquippedMark.Active = equipped;

    public void UpdateEquipmentTypeIcon(EquipmentType type, CancellationToken token)
    {
        if (TypeIcon is not null) Sprites.SetEquipmentTypeSprite(type, TypeIcon, token);
    }

    public void UpdateInvolvedInSet(EquipmentSetData? set, bool equipped, CancellationToken token)
    {
        setIcon.Object.Active = set is not null && !equipped;
        if (!equipped) set?.IconReference.SetLoadedSprite(setIcon, token);
    }

    /// <param name="slot">Its place in the ring, where 0 is the item to be improved; negative when it is not in the ring.</param>
    public void UpdateMergeState(bool canMerge, int slot)
    {
        bool isPicked = slot >= 0;
        MergeShading.Active = isPicked || !canMerge;
        MergeShading.Get<Image>()?.Colour = isPicked ? Theme.Gold.WithAlpha(0.08f) : EquipmentCells.Shade;
        PickedMark.Active = isPicked;
        LeadMark.Active = slot == 0;
        Advice.Active = !MergeShading.Active;
    }

    public void HideMergeState()
    {
        MergeShading.Active = PickedMark.Active = LeadMark.Active = false;
        Advice.Active = true;
    }
}
