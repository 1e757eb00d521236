using ActionKit;

namespace Game;

/// <summary>What the stars of a robot add to its own gun: shots that pierce, and more shots at once.</summary>
static class GunStars
{
    /// <summary>Degrees between two shots of a fan, for a gun that has no spread of its own.</summary>
    const float FanStep = 5;

    /// <summary>On top of what the gun has, so once after each time that its values are written.</summary>
    public static void AddTo(ProjectileWeapon gun, RobotNameType robot)
    {
        if (StatsExtensions.GetRankBonus(robot, AbilityBonusCategory.Pierce) is > 0 and var pierces)
            (gun.Piercing, gun.PierceCount) = (true, pierces + (gun.Piercing ? gun.PierceCount : 0));

        if (StatsExtensions.GetRankBonus(robot, AbilityBonusCategory.Multishot) is not (> 0 and var shots)) return;
        gun.ProjectilesPerShot += shots;
        if (gun.Spread == Vector3.Zero && !gun.SideBySide) gun.Spread = Vector3.Up * (FanStep * (gun.ProjectilesPerShot - 1));
    }
}
