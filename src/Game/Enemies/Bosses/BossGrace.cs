/*
 * Holds one boss at a time, from Protect until End or the next Protect.
 */
using ActionKit;

namespace Game;

/// <summary>Keeps an arriving boss out of all harm and aim.</summary>
public sealed class BossGrace
{
    const int DefaultLayer = 0;

    Health? boss;
    int ownLayer;

    public void Protect(SceneObject arrived)
    {
        // Without this, protecting the same boss twice would record DefaultLayer as its own layer.
        End();
        (boss, ownLayer) = (arrived.Require<Health>(), arrived.Layer);
        (boss.Invulnerable, arrived.Layer) = (true, DefaultLayer);
    }

    public void End()
    {
        if (boss.IsLive()) (boss.Invulnerable, boss.Object.Layer) = (false, ownLayer);
        boss = null;
    }
}
