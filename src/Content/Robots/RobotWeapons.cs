/*
 * Keeps one gun template per robot and hands it out through Of. Gun assembles what they have in
 * common: a pool of shots, a ProjectileWeapon with its sounds and bursts, and the status effect
 * applier. The entries differ in shot, style, sound, flash and muzzles, and some chain a modifier
 * that changes the finished weapon in place. Those modifiers look the weapon up, so they can only
 * follow Gun.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>The guns that robots are born with. The game writes the numbers of the robot's level over those here.</summary>
public static class RobotWeapons
{
    static readonly Colour Brass = Colour.Hex(Livery.Brass);
    /// <summary>
    /// Guns with two barrels pass Left and then Right; those with one pass Right alone.
    /// </summary>
    static readonly Muzzle Left = new("MuzzleL", "ShootL"), Right = new("MuzzleR", "ShootR");

    /// <summary>
    /// The lambdas put off the building until a template is used, so filling the table creates no
    /// scene objects. A new robot needs an entry here.
    /// </summary>
    static readonly Dictionary<RobotNameType, Template> All = new()
    {
        [RobotNameType.Rocky] = new(() => Gun("TwinCannon", WeaponStyle.Rocky, RobotShots.CannonShot, "shot", flash: 1, Left, Right)),
        [RobotNameType.Jackie] = new(() => Gun("LongRifle", WeaponStyle.Jackie, RobotShots.Tracer, "shot-rifle", flash: 1.3f, Right)
            .Piercing(count: 1, drop: 0.4f)),
        [RobotNameType.Miner] = new(() => Gun("Drill", WeaponStyle.Miner, RobotShots.DrillBit, "shot-drill", flash: 0.7f, Right)
            .Shoving(force: 8)),
        [RobotNameType.Dred] = new(() => Gun("RocketPods", WeaponStyle.Dred, RobotShots.Rocket, "shot-rocket", flash: 1.6f, Left, Right)
            .With(new Splintering())),
        [RobotNameType.Spectre] = new(() => Gun("Blades", WeaponStyle.Spectre, RobotShots.Crescent, "shot-blade", flash: 0.6f, Left, Right)
            .Piercing(count: 1, drop: 0.4f)),
        [RobotNameType.Spider] = new(() => Gun("Gatling", WeaponStyle.Spider, RobotShots.Needle, "shot-gatling", flash: 0.7f, Right)
            .Spraying(degrees: 9)),
        [RobotNameType.Alfa] = new(() => Gun("Lances", WeaponStyle.Alfa, RobotShots.Lance, "shot-lance", flash: 1.1f, Left, Right)),
    };

    /// <summary>
    /// Throws KeyNotFoundException for a robot without an entry, such as RobotNameType.None.
    /// </summary>
    public static Template Of(RobotNameType robot) => All[robot];

    /// <param name="flash">The size of the muzzle flash.</param>
    static SceneObject Gun(string name, WeaponStyle style, Template shot, string sound, float flash, params Muzzle[] muzzles)
    {
        // The gun has to exist before its weapon is described, because both feedbacks below are
        // made through it.
        var gun = Objects.New(name).With(new SimplePool { Builder = shot, Size = 16 });
        // All guns start from the same numbers: 30 uses at 0.2 seconds apart empty the magazine in
        // about 6 seconds, and the reload adds 1.5.
        return gun
            .With(new ProjectileWeapon
            {
                Damage = 10, TimeBetweenUses = 0.2f, UsesMagazine = true, MagazineSize = 30, ReloadTime = 1.5f, Muzzles = [.. muzzles],
                ShotFeedback = gun.Playing(
                    Sound(sound), Burst(BattleEffects.MuzzleFlash, style.Light, flash), Burst(BattleEffects.Casing, Brass)),
                ReloadFeedback = gun.Playing(Sound("reload")),
            })
            .With(new ProjectileWeaponStatusEffectApplier());
    }

    /// <summary>
    /// Returns the gun itself, as the other modifiers do, so that calls can be chained inside a
    /// table entry.
    /// </summary>
    static SceneObject Piercing(this SceneObject gun, int count, float drop)
    {
        var weapon = gun.Require<ProjectileWeapon>();
        weapon.Piercing = true;
        weapon.PierceCount = count;
        weapon.PierceDrop = drop;
        return gun;
    }

    /// <summary>
    /// The force becomes a vector along the forward axis only, with no lift: 8 gives a push of
    /// length 8.
    /// </summary>
    static SceneObject Shoving(this SceneObject gun, float force)
    {
        var weapon = gun.Require<ProjectileWeapon>();
        (weapon.OverrideKnockback, weapon.KnockbackForce) = (true, Vector3.Forward * force);
        return gun;
    }

    /// <summary>
    /// The angle goes on the up axis alone, so 9 degrees scatter the shots to the sides and not up
    /// or down.
    /// </summary>
    static SceneObject Spraying(this SceneObject gun, float degrees)
    {
        var weapon = gun.Require<ProjectileWeapon>();
        (weapon.RandomSpread, weapon.Spread) = (true, Vector3.Up * degrees);
        return gun;
    }

    /// <summary>Dred's rockets burst into splinters. A module needs a live weapon, so it waits for the start.</summary>
    sealed class Splintering : Script
    {
        /// <summary>
        /// Require looks on this object, so the script must sit on the gun beside its weapon. Three
        /// shards at 0.15 come to 0.45 between them.
        /// </summary>
        protected override void OnStarted() =>
            new SpawnShardsOnProjectileDeath { RoundSpawnInvoker = "invokers/rocket-shards", Count = 3, DamageMultiplier = 0.15f }
                .Apply(Require<ProjectileWeapon>());
    }
}
