/*
 * Gathers the kinds that the arctic's enemy classes declare.
 */
namespace Content;

static class ArcticEnemies
{
    public static readonly EnemyKind[] All =
    [
        IcyFiend.Kind,
        SnowLizard.Kind,
        IceGolem.Kind,
        Troll.Kind,
    ];
}
