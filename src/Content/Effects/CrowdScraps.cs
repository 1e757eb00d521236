using ActionKit;
using Game;

namespace Content;

/// <summary>
/// Makes the pieces of the dead fewer, darker and short-lived while a horde is alive: they have its colours, and would be taken for more
/// of it.
/// </summary>
sealed class CrowdScraps : Script
{
    /// <summary>That many living enemies.</summary>
    const int Horde = 100;

    static readonly Colour Dull = new(0.5f, 0.48f, 0.58f);

    public ParticleEffect Pieces = null!;

    EnemySpawnContext? spawns;
    (int Count, Spread Life) usual;

    protected override void OnStarted()
    {
        usual = (Pieces.BurstCount, Pieces.Life);
        spawns = Objects.First<EnemySpawnContext>();
    }

    protected override void OnFrame(float dt)
    {
        bool crowded = spawns?.EntityCounter.Count > Horde;
        if (crowded != Pieces.Outlined) return;
        Pieces.Outlined = !crowded;
        (Pieces.BurstCount, Pieces.Life) = crowded ? (usual.Count / 2, (0.2f, 0.3f)) : usual;
        Pieces.Colour = crowded ? Dull : Colour.White;
    }
}
