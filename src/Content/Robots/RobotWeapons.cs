using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>The guns that robots are born with. The game writes the numbers of the robot's level over those here.</summary>
public static class RobotWeapons
{
    static readonly Colour Brass = Colour.Hex(Livery.Brass);
    static readonly Muzzle Left = new("MuzzleL", "ShootL"), Right = new("MuzzleR", "ShootR");

    static readonly Dictionary<RobotNameType, Template> All = new()
    {
        [RobotNameType.Rocky] = Gun("TwinCannon", RobotShots.CannonShot, "shot", flash: 1, Left, Right),
        [RobotNameType.Jackie] = Gun("LongRifle", RobotShots.Tracer, "shot-rifle", flash: 1.3f, Right),
        [RobotNameType.Miner] = Gun("Drill", RobotShots.DrillBit, "shot-drill", flash: 0.7f, Right),
        [RobotNameType.Dred] = Gun("RocketPods", RobotShots.Rocket, "shot-rocket", flash: 1.6f, Left, Right),
        [RobotNameType.Spectre] = Gun("Blades", RobotShots.Crescent, "shot-blade", flash: 0.6f, Left, Right),
        [RobotNameType.Spider] = Gun("Gatling", RobotShots.Needle, "shot-gatling", flash: 0.7f, Right),
        [RobotNameType.Alfa] = Gun("Lances", RobotShots.Lance, "shot-lance", flash: 1.1f, Left, Right),
    };

    public static Template Of(RobotNameType robot) => All[robot];

    /// <param name="flash">The size of the muzzle flash.</param>
    static Template Gun(string name, Template shot, string sound, float flash, params Muzzle[] muzzles) => new(() =>
    {
        var gun = Objects.New(name).With(new SimplePool { Builder = shot, Size = 16 });
        return gun
            .With(new ProjectileWeapon
            {
                Damage = 10, TimeBetweenUses = 0.2f, UsesMagazine = true, MagazineSize = 30, ReloadTime = 1.5f, Muzzles = [.. muzzles],
                ShotFeedback = gun.Playing(
                    Sound(sound), Burst(BattleEffects.MuzzleFlash, Shots.Yellow, flash), Burst(BattleEffects.Casing, Brass)),
                ReloadFeedback = gun.Playing(Sound("reload")),
            })
            .With(new ProjectileWeaponStatusEffectApplier());
    });
}
