namespace Game;

/// <summary>How to set a weapon up. An ability clones its level's record, scales the clone and configures its weapons with it.</summary>
public class GeneralWeaponData
{
    /// <summary>The robot's own gun: its damage, rate of fire and stars count.</summary>
    [Dormant] public bool IsRobotWeapon;

    /// <summary>Per hit; of a robot's own weapon, a factor on the robot's damage.</summary>
    public float Damage;

    /// <summary>Seconds.</summary>
    public float TimeBetweenUses;

    public bool IsBurst;
    public int BurstLength;

    /// <summary>Seconds between the shots of a burst.</summary>
    public float BurstInterval;

    /// <summary><see cref="KnockbackForce"/> counts instead of the weapon's own.</summary>
    [Dormant] public bool OverrideKnockback;

    public Vector3 KnockbackForce;

    /// <summary>Put on whoever is hit. Clones share this list.</summary>
    public List<StatusEffectData> StatusEffects = [];

    /// <summary>Magazine size and reload time come on top of those of the robot's level.</summary>
    [Dormant] public bool UseCurrentRobotMagazine;

    /// <summary>With 0 in all, the weapon never reloads.</summary>
    public int MagazineSize;

    /// <summary>Seconds.</summary>
    public float ReloadTime;

    public virtual GeneralWeaponData Clone() => (GeneralWeaponData)MemberwiseClone();

    /// <summary>Once, and on a clone: scaling compounds.</summary>
    public virtual void ApplyBaseStats(BaseStatsData stats) => Damage *= stats.AbilityDamageFactor;
}
