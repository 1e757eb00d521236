namespace Game;

/// <summary>What a robot's stars bring; first its own skill, which needs none. The hundreds go with the slots of both.</summary>
public enum StarBonusType
{
    None = 0,

    UniqueRocky = 1, UniqueJackie = 2, UniqueSpectre = 3, UniqueDred = 4, UniqueSpider = 5, UniqueMiner = 6, UniqueAlfa = 7,

    HealthBonus10 = 106, SpeedBonus5 = 107, ArmorBonus5 = 108, HealthBonus5 = 109,

    OrbitalBeam = 202, DamageBonus5 = 206, FireRateBonus5 = 207,

    DamageAndFireRate = 300, DamageAndSpeed = 301, DamageAndCrit = 302, CritAndFireRate = 304, HealthAndDamageFive = 306,
    Crit10Health5 = 307,

    MultishotBonus = 401, ProjectilePierce = 403, FreeRevive = 404,

    // Dormant: no robot has these today.
    HealthAndSpeed = 100, HealthBonus15 = 101, HealthAndDamage = 102, HealthAndArmor = 103, EvasionAndSpeed = 104,
    SpeedAndFireRate = 105, MovingAirStrike = 200, LaserTurret = 201, NuclearBomb = 203, RocketSwarm = 204, ExplodingClone = 205,
    HealthAndDamage10 = 303, EvasionAndHealth = 305, ProjectileBounce = 400, ProjectileKnockback = 402, KnockbackCollision = 405,
}
