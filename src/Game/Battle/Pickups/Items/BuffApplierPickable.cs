/*
 * Hands the picker's buff stats clones of the listed buffs; a picker without such stats gets
 * nothing.
 */
using ActionKit;

namespace Game;

/// <summary>Gives its picker buffs.</summary>
public sealed class BuffApplierPickable : PickableItem
{
    public List<IBuff> Buffs = [];

    protected override void Pick(SceneObject picker) =>
        picker.Get<CharacterBuffStats>()?.ApplyBulkBuffs(Buffs.Select(buff => buff.Clone()));
}
