using ActionKit;

namespace Game;

/// <summary>Follows the size of a melee weapon's area.</summary>
public abstract class MeleeAreaListener : Script
{
    /// <summary>Unset, the one on its object or above it.</summary>
    public MeleeWeapon? Weapon;

    /// <summary>Also at each activation: weapons are reshaped while they are inactive too.</summary>
    protected abstract void OnAreaChanged(Vector3 size);

    protected override void OnActivated()
    {
        Weapon ??= InParents<MeleeWeapon>() ?? throw new ContentException($"{this}: expected a melee weapon on or above it.");
        Listen(Weapon.AreaChanged, OnAreaChanged);
        OnAreaChanged(Weapon.AreaSize);
    }
}
