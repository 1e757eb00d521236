namespace Game;

/// <summary>What a spawned ally is made into.</summary>
public class CharacterData
{
    public float CharacterSizeScale = 1;
    public float Health, MovementSpeed;
    public List<IAdditionalCharacterModule> AdditionalModules = [];

    /// <summary>None leaves its weapons as they are.</summary>
    public GeneralWeaponData? WeaponData;

    /// <summary>Once, and on a clone: scaling compounds.</summary>
    public void SetBaseStats(BaseStatsData stats) => WeaponData?.ApplyBaseStats(stats);
}
