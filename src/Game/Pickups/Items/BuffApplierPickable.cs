using ActionKit;

namespace Game;

/// <summary>Gives its picker buffs.</summary>
public sealed class BuffApplierPickable : PickableItem
{
    public List<IBuff> Buffs = [];

    /// <param name="seconds">What is left of them; none for their whole time.</param>
    public void Apply(SceneObject picker, float? seconds = null) =>
        picker.Get<CharacterBuffStats>()?.ApplyBulkBuffs(Buffs.Select(buff => buff.Clone()), seconds);

    protected override void Pick(SceneObject picker) => Apply(picker);
}
