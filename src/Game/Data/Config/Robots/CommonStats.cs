namespace Game;

/// <param name="RateOfFire">Seconds between shots.</param>
/// <param name="ReloadTime">Seconds.</param>
public record struct CommonStats(
    float Health, float MovementSpeed, float DamagePerShot, float RateOfFire, int MagazineSize, float ReloadTime);

public readonly record struct RobotLevel(CommonStats CommonStats);

/// <param name="Damage">A factor on the damage of the robot's gun and of every card.</param>
public readonly record struct BaseStatsData(float Damage);
