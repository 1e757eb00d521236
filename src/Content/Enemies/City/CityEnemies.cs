/*
 * Lists the city's enemy kinds in one array, its boss last.
 */
namespace Content;

static class CityEnemies
{
    public static readonly EnemyKind[] All =
    [
        Zombie.Kind,
        FatZombie.Kind,
        ZombieShooter.Kind,
        Whirlwind.Kind,
        Cadaver.Kind,
    ];
}
