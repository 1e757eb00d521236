namespace Game;

/// <summary>What an ability slot can hold. The hundreds go with the slots, from the robot's own skill to its last star.</summary>
public enum AbilityType
{
    None = 0,

    UniqueRocky = 1, UniqueJackie = 2, UniqueSpectre = 3, UniqueDred = 4, UniqueSpider = 5, UniqueMiner = 6, UniqueAlfa = 7,

    HealthBonus10 = 106, SpeedBonus5 = 107, ArmorBonus5 = 108, HealthBonus5 = 109,

    OrbitalBeam = 202, DamageBonus5 = 206, FireRateBonus5 = 207,

    DamageAndFireRate = 300, DamageAndSpeed = 301, DamageAndCrit = 302, CritAndFireRate = 304, HealthAndDamageFive = 306,
    Crit10Health5 = 307,

    MultishotBonus = 401, ProjectilePierce = 403, FreeRevive = 404,

    // No robot has these today.
    [Dormant] HealthAndSpeed = 100, [Dormant] HealthBonus15 = 101, [Dormant] HealthAndDamage = 102, [Dormant] HealthAndArmor = 103,
    [Dormant] EvasionAndSpeed = 104, [Dormant] SpeedAndFireRate = 105, [Dormant] MovingAirStrike = 200, [Dormant] LaserTurret = 201,
    [Dormant] NuclearBomb = 203, [Dormant] RocketSwarm = 204, [Dormant] ExplodingClone = 205, [Dormant] HealthAndDamage10 = 303,
    [Dormant] EvasionAndHealth = 305, [Dormant] ProjectileBounce = 400, [Dormant] ProjectileKnockback = 402,
    [Dormant] KnockbackCollision = 405,
}
