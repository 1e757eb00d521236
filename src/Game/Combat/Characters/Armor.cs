using ActionKit;

namespace Game;

/// <summary>Holds off a share of all damage.</summary>
public sealed class Armor : Script
{
    /// <summary>Unset, the one on its object.</summary>
    public DamageResistance? DamageResistance;

    /// <summary>0.3 lets 70 % through, 1 nothing. It is not clamped.</summary>
    [field: Authored]
    public float ArmorValue { get; private set; }

    public void UpdateArmorValue(float delta)
    {
        ArmorValue += delta;
        (DamageResistance ??= GetOrAdd<DamageResistance>()).DamageMultiplier = 1 - ArmorValue;
    }
}
