/*
 * Gathers seven enemy kinds, the boss Reaper among them, into one shared array.
 */
namespace Content;

static class GraveyardEnemies
{
    public static readonly EnemyKind[] All =
    [
        CommonSkeleton.Kind,
        Ghost.Kind,
        EyeMage.Kind,
        BatFlock.Kind,
        ChampionSkeleton.Kind,
        Reaper.Kind,
        Werewolf.Kind,
    ];
}
