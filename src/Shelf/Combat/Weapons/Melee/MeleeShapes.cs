using ActionKit;

namespace Game;

/// <summary>The weapon keeps the area it was built with.</summary>
public sealed class ExistedDataApplier : IMeleeShapeDataApplier
{
    public void Apply(MeleeWeapon weapon) { }
}

public sealed class SphereShapeDataApplier : IMeleeShapeDataApplier
{
    public required float Radius;

    public void Apply(MeleeWeapon weapon) => IMeleeShapeDataApplier.Resize(weapon, new Vector3(Radius));
}
