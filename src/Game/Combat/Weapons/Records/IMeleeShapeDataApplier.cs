using ActionKit;

namespace Game;

/// <summary>Shapes the damage area of a melee weapon.</summary>
public interface IMeleeShapeDataApplier
{
    void Apply(MeleeWeapon weapon);

    IMeleeShapeDataApplier Clone() => Copier.Copy(this);

    /// <summary>The offset keeps its place relative to the area: what began at the weapon still does.</summary>
    internal static void Resize(MeleeWeapon weapon, Vector3 size)
    {
        var old = weapon.AreaSize;
        weapon.AreaOffset = weapon.AreaOffset / new Vector3(OrOne(old.X), OrOne(old.Y), OrOne(old.Z)) * size;
        weapon.AreaSize = size;
        weapon.ApplyArea();

        static float OrOne(float length) => length == 0 ? 1 : length;
    }
}

public sealed class BoxShapeDataApplier : IMeleeShapeDataApplier
{
    public required Vector3 BoxSize;

    public void Apply(MeleeWeapon weapon) => IMeleeShapeDataApplier.Resize(weapon, BoxSize);
}
