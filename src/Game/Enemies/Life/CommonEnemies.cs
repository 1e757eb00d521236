using ActionKit;

namespace Game;

/// <summary>Every living enemy that is no boss.</summary>
public static class CommonEnemies
{
    public static bool AreThere => Living().Any();

    /// <summary>They are not the player's kills, so they drop nothing.</summary>
    public static void Kill() => Kill(default, float.PositiveInfinity);

    /// <summary>The same for those within that distance.</summary>
    public static void Kill(Vector3 place, float distance)
    {
        foreach (var enemy in Living())
        {
            if (Vector3.Distance(enemy.Transform.Position, place) > distance) continue;
            enemy.Killer = Killer.NonPlayer;
            enemy.Kill();
        }
    }

    public static IEnumerable<Health> Living() => Objects.All<EnemyTypeMarker>()
        .Where(enemy => enemy.Get<BossType>() is null)
        .Select(enemy => enemy.Get<Health>())
        .OfType<Health>()
        .Where(health => health is { IsDead: false, Current: > 0 });
}
