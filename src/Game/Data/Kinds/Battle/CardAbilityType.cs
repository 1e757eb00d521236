/*
 * Identifies battle cards by fixed numbers. The two groups together use 0 to 58 once each, so a
 * new card takes 59, and changing or reusing a number would turn a stored card into another. No
 * member stands for none: an unset value reads as NanoFrame.
 */
namespace Game;

/// <summary>The cards of a battle. Profiles store the numbers.</summary>
public enum CardAbilityType
{
    NanoFrame = 0, MagneticField = 1, FieldAmplifier = 2, EnergyRegenerator = 3, AncientTechnologies = 4, MotionAccelerator = 5,
    CombatTurret = 6, TeslaStorm = 9, ArtilleryStrike = 11, OrbitalBeam = 15, ThermonuclearAura = 27, VacuumCleaner = 31,
    PiercingShot = 32, DeathPropellers = 36, FlameDrone = 37, LandMine = 38, SniperDrone = 39, RockyDefault = 42, JackieDefault = 43,
    DredDefault = 44, SpiderDefault = 45, MinerDefault = 46, AlfaDefault = 47, SpectreDefault = 48, EvoThermonuclearAura = 49,
    EvoLandMine = 50, EvoSniperDrone = 51, EvoVacuumCleaner = 52, EvoFlameDrone = 53, BigGuy = 55, OrbitalBeamEvo = 56,
    EvoArtilleryStrike = 57, MagazineBoost = 58,

    // Dormant: no card has these today, an old profile may.
    CombatDrones = 7, TurboCutter = 8, BallisticMissile = 10, NuclearBomb = 12, RocketSwarm = 13, HolographicClone = 14,
    /// <summary>
    /// GravityFunnel (16) and GraviFunnel (40) are two members with numbers of their own, not two
    /// names for one.
    /// </summary>
    GravityFunnel = 16, PlasmaSpear = 17, ElectricDischarge = 18, GatlingBlaster = 19, Flamethrower = 20, ShieldOverload = 21,
    StasisTrap = 22, OverloadingTheCore = 23, MissileTurret = 24, ApocalypticDischarge = 25, Destroyer = 26, LaserTurret = 28,
    TotalDestruction = 29, CoreReboot = 30, RevengeField = 33, VortexGenerator = 34, BouncyCharge = 35, GraviFunnel = 40,
    EarthTremble = 41, Dodger = 54,
}
