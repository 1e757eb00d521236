using ActionKit;

namespace Game;

/// <summary>The shock wave that announces a land's boss: it fells the crowd from near to far.</summary>
public sealed class BossHerald
{
    /// <summary>Seconds in which it runs so many units; then it has reached everybody.</summary>
    public const float Seconds = 0.6f, Reach = 27;

    readonly float begins = Clock.Now;

    public BossHerald(Vector3 place)
    {
        Place = place;
        if (CommonEnemies.AreThere) LevelBus.Raise(new BossHeralded(place));
    }

    public Vector3 Place { get; }

    /// <summary>Fells those whom it has reached by now. False while it is still on its way to others.</summary>
    public bool Pass()
    {
        float share = (Clock.Now - begins) / Seconds;
        CommonEnemies.Kill(Place, share < 1 ? share * Reach : float.PositiveInfinity);
        return share >= 1 || !CommonEnemies.AreThere;
    }
}
