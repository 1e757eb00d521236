namespace Game;

/// <summary>How to set up a weapon that strikes an area.</summary>
public sealed class MeleeWeaponData : GeneralWeaponData
{
    /// <summary>Without one the area stays as it is.</summary>
    public IMeleeShapeDataApplier? MeleeDataApplier;

    public override MeleeWeaponData Clone()
    {
        var clone = (MeleeWeaponData)base.Clone();
        clone.MeleeDataApplier = MeleeDataApplier?.Clone();
        return clone;
    }
}
