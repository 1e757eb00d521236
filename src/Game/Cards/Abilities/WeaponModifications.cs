namespace Game;

// One level each of the actions that deal damage. An action scales a clone, never the authored record.

public sealed class SpawnCharacterEntitiesModificator
{
    public int SpawnCount;

    /// <summary>Seconds.</summary>
    public float LifeTime;

    public float SpawnRadius;
    public CharacterData Data = new();

    public SpawnCharacterEntitiesModificator Clone() => Copier.Copy(this);
}

public sealed class SpawnDamagableSpotsModificator
{
    public SpawnDamageableData SpawnData = new();

    public SpawnDamagableSpotsModificator Clone() => new() { SpawnData = SpawnData.Clone() };
}

public sealed class SpawnSpinningWeaponModification
{
    public SpinningWeaponData Data = new();

    public SpawnSpinningWeaponModification Clone() => Copier.Copy(this);
}

public sealed class UseRevengeWeaponModification
{
    /// <summary>A plain factor on the last hit taken: 0.5 returns half.</summary>
    public float ReturnDamagePercent;

    public GeneralWeaponData WeaponData = new();

    public UseRevengeWeaponModification Clone() => new() { ReturnDamagePercent = ReturnDamagePercent, WeaponData = WeaponData.Clone() };
}

public sealed class UseWeaponModification
{
    public GeneralWeaponData WeaponData = new();

    public UseWeaponModification Clone() => new() { WeaponData = WeaponData.Clone() };
}
