/*
 * Gathers the forest's enemy kinds into one array, in a fixed order.
 */
namespace Content;

static class ForestEnemies
{
    public static readonly EnemyKind[] All =
    [
        CommonSpider.Kind,
        Golem.Kind,
        FireMage.Kind,
        ChampionSpider.Kind,
        Imp.Kind,
        Treant.Kind,
        SpiderLord.Kind,
        BigGolem.Kind,
    ];
}
