/*
 * Turns the merge panel into a forge by overriding the steps in which the two differ. The handler
 * admits items by rarity instead of by id, while the view brings its own look, selection, exchange
 * and animation. Slots, button states and the order of a merge stay with MergeView, which calls
 * these overrides.
 */
namespace Screens;

/// <summary>Lets any items of one rarity into the forge.</summary>
public sealed class ForgeHandler() : MergeHandler(new ForgeView())
{
    /// <summary>
    /// The rarity still binds after the first slot is emptied, as long as another one is filled.
    /// </summary>
    public override bool CanMerge(string id, int index, int availableCount) => !IsInside(id, index) && MergeView.MergeData.State switch
    {
        MergeState.Empty => true,
        MergeState.Filled => false,
        _ => ServiceLocator.GetManager<EquipmentManager>().GetEquipmentById(id).Rarity == MergeView.MergeData.RarityType,
    };
}

/// <summary>A ring of slots for items of one rarity, which its button turns into another, drawn by chance.</summary>
public sealed class ForgeView : MergeView
{
    protected override PopupType ResultPopup => PopupType.EquipmentForgePopup;

    protected override Look Style => new(InfoType.Forge, "ui.equipment.reforge.title", "gear.forge", "gear/forge",
        Plate: new(0x7A3E38, 0x36222E), Accent: Theme.Orange, WorkSound: "sounds/gear-forge");

    /// <summary>
    /// Null when no chosen item is worn, which keeps the warning hidden and lets the button go
    /// ahead without asking; two worn items give both names, joined by a comma.
    /// </summary>
    protected override string? Loss
    {
        get
        {
            string[] lost =
            [
                .. from chosen in Chosen
                   let item = Equipment.GetEquipmentById(chosen.Id)
                   where EquipmentScreen.IsWorn(item, chosen.Index)
                   select Texts.Translate(item.NameKey),
            ];
            return lost is [] ? null : Texts.Format("gear.forge.lost", string.Join(", ", lost));
        }
    }

    protected override string Promise => $"chest.reward.{Prizes.ItemsOf(MergeData.RarityType)}";

    /// <summary>
    /// Leaves the item id unset, as different items may follow, so vacant slots show their plus and
    /// no silhouette.
    /// </summary>
    protected override MergeData StartSelection(IEquipment first) => new() { EquipmentType = first.Type, RarityType = first.Rarity };
    protected override string? Exchange(IReadOnlyList<ForgeIndex> items) => Equipment.ForgeItems(MergeData.RarityType, items);
    protected override void UpdateCenter() => CenterpieceElement.SetupCenterForge();
    /// <summary>
    /// Changes only the alpha, which the holder's next ResetTransform restores.
    /// </summary>
    protected override Tween Fuse(CircularHolder holder, float seconds) => holder.ElementImage.TweenAlpha(0, seconds);
    protected override SceneObject CentreSign() => Ui.Icon("gear/unknown", 130);
}
