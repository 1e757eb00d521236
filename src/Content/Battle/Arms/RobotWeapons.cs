using ActionKit;
using static Content.Answers;

namespace Content;

/// <summary>The guns that robots are born with. The game writes the numbers of the robot's level over those here.</summary>
public static class RobotWeapons
{
    /// <summary>Rocky's: left, right, left, right. It reloads when it is told to.</summary>
    public static Template TwinCannon { get; } = new(() =>
    {
        var cannon = Objects.New("TwinCannon").With(new SimplePool { Builder = Shots.CannonShot, Size = 16 });
        return cannon.With(new ProjectileWeapon
        {
            Damage = 10, TimeBetweenUses = 0.2f, UsesMagazine = true, MagazineSize = 30, ReloadTime = 1.5f,
            Muzzles = [new("MuzzleL", "ShootL"), new("MuzzleR", "ShootR")],
            ShotFeedback = cannon.Playing(Sound("shot"), Burst(BattleEffects.MuzzleFlash, Shots.Yellow)),
            ReloadFeedback = cannon.Playing(Sound("reload")),
        });
    });
}
