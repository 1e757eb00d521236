/*
 * Gathers the enemy kinds that belong to the inferno in one array.
 */
namespace Content;

static class InfernoEnemies
{
    public static readonly EnemyKind[] All =
    [
        FireFiend.Kind,
        FatDevil.Kind,
        DevilShooter.Kind,
        FireGolem.Kind,
    ];
}
