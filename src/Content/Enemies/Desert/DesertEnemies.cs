/*
 * Gathers the kinds of the desert's enemies into one array.
 */
namespace Content;

static class DesertEnemies
{
    public static readonly EnemyKind[] All =
    [
        CommonCactus.Kind,
        BigCactus.Kind,
        SandGolem.Kind,
        ChampionCactus.Kind,
        SandSnake.Kind,
        RatEngineer.Kind,
    ];
}
