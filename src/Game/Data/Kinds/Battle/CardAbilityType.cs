namespace Game;

/// <summary>The cards of a battle. Profiles store the numbers.</summary>
public enum CardAbilityType
{
    NanoFrame = 0, MagneticField = 1, FieldAmplifier = 2, EnergyRegenerator = 3, AcientTechnologies = 4, MotionAccelerator = 5,
    CombatTurret = 6, TeslaStorm = 9, ArtilleryStrike = 11, OrbitalBeam = 15, ThermonuclearAura = 27, VacuumCleaner = 31,
    PiercingShot = 32, DeathPropellers = 36, FlameDrone = 37, LandMine = 38, SniperDrone = 39, RockyDefault = 42, JackieDefault = 43,
    DredDefault = 44, SpiderDefault = 45, MinerDefault = 46, SentinelDefault = 47, SpectreDefault = 48, EvoThermonuclearAura = 49,
    EvoLandMine = 50, EvoSniperDrone = 51, EvoVacuumCleaner = 52, EvoFlameDrone = 53, BigGuy = 55, OrbitalBeamEvo = 56,
    EvoArtilleryStrike = 57, MagazineBoost = 58,

    // No card has these today; an old profile may.
    [Dormant] CombatDrones = 7, [Dormant] TurboCutter = 8, [Dormant] BallisticMissile = 10, [Dormant] NuclearBomb = 12,
    [Dormant] RocketSwarm = 13, [Dormant] HolographicClone = 14, [Dormant] GravityFunnel = 16, [Dormant] PlasmaSpear = 17,
    [Dormant] ElectricDischarge = 18, [Dormant] GatlingBlaster = 19, [Dormant] Flamethrower = 20, [Dormant] ShieldOverload = 21,
    [Dormant] StasisTrap = 22, [Dormant] OverloadingTheCore = 23, [Dormant] MissileTuret = 24, [Dormant] ApocalypticDischarge = 25,
    [Dormant] Destroyer = 26, [Dormant] LaserTurret = 28, [Dormant] TotalDestruction = 29, [Dormant] CoreReboot = 30,
    [Dormant] RevengeField = 33, [Dormant] VortexGenerator = 34, [Dormant] BouncyCharge = 35, [Dormant] GraviFunnel = 40,
    [Dormant] EathTremble = 41, [Dormant] Dodger = 54,
}
