namespace Content;

static class GraveyardEnemies
{
    public static readonly EnemyKind[] All =
    [
        Skeleton.Kind,
        Ghost.Kind,
        EyeMage.Kind,
        BatFlock.Kind,
        ChampionSkeleton.Kind,
        Reaper.Kind,
    ];
}
