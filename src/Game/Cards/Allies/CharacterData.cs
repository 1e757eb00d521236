namespace Game;

/// <summary>What a spawned ally is made into.</summary>
public class CharacterData
{
    public float CharacterSizeScale = 1;
    public float Health, MovementSpeed;
    public List<IAdditionalCharacterModule> AdditionalModules = [];
    /// <summary>None leaves its weapons as they are.</summary>
    public GeneralWeaponData? Weapondata;

    public virtual CharacterData Clone()
    {
        var clone = (CharacterData)MemberwiseClone();
        clone.Weapondata = Weapondata?.Clone();
        clone.AdditionalModules = Copier.Copy(AdditionalModules);
        return clone;
    }

    /// <summary>Once, and on a clone: scaling compounds.</summary>
    public void SetBaseStats(BaseStatsData stats) => Weapondata?.ApplyBaseStats(stats);
}
