/*
 * Creates one spinning weapon under the robot on Apply and destroys it on Remove. The base class
 * has cloned and scaled the level's record by then, and Perform hands that record to the same
 * weapon. An upgrade only replaces the record, so the weapon gets the new data at the next
 * performance.
 */
namespace Game;

/// <summary>Sets a ring of blades turning about the robot.</summary>
public sealed class SpawnSpinningWeaponAction : DamagingAction<SpawnSpinningWeaponModification>
{
    /// <summary>Has a <see cref="SpinningWeapon"/> on its root.</summary>
    public required AssetRef<Template> WeaponReference;

    public Vector3 Offset;

    SpinningWeapon weapon = null!;

    public override void Apply()
    {
        var template = AssetLoaderService.GetSceneObjectAsset(WeaponReference);
        weapon = Objects.Create<SpinningWeapon>(template, Robot.Object, Robot.Transform.Position + Offset, Quaternion.Identity);
        weapon.Initialize(CurrentModification.Data);
    }

    public override void Perform() => weapon.SpawnSpinningObjects(CurrentModification.Data);
    public override void Remove() => Objects.Destroy(weapon.Object);

    protected override SpawnSpinningWeaponModification Clone(SpawnSpinningWeaponModification record) => record.Clone();
    /// <summary>
    /// Changes the record in place, so it must only ever be given a clone; a second pass over the
    /// same data would scale it again.
    /// </summary>
    protected override void Scale(SpawnSpinningWeaponModification clone, BaseStatsData stats) => clone.Data.ApplyBaseStats(stats);
}

/// <summary>One level of <see cref="SpawnSpinningWeaponAction"/>.</summary>
public sealed class SpawnSpinningWeaponModification
{
    public SpinningWeaponData Data = new();

    public SpawnSpinningWeaponModification Clone() => Copier.Copy(this);
}
