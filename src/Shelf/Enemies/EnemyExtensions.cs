/*
 * Puts a part where the player stands, if there is one, and lists an enemy kind's bestiary stats.
 */
using ActionKit;

namespace Game;

public static class EnemyExtensions
{
    extension(PlaceAtPlayer part)
    {
        public void PlaceAtPlayer3d()
        {
            if (LevelManager.Player is { } player) part.Transform.Position = player.Transform.Position;
        }
    }

    extension(IConfigStatsProvider kind)
    {
        // One entry for each tier, in the order of TierEnemies.
        public List<BestiaryEnemyStats> GetAllBestiaryStats() =>
            kind.GetBestiaryEnemies(default).TierEnemies.ConvertAll(tier => kind.GetBestiaryStats(tier.TierType));
    }
}
