using ActionKit;
using Game;
using static Harness.BattleTest;

namespace Tour;

/// <summary>Watches one battle for its moments: each splash once it is at rest, and the busiest second of each wave.</summary>
sealed class BattlePhotographer(Album album, string land)
{
    /// <summary>Seconds in which a splash comes to rest, and the wave break, whose medal turns over first.</summary>
    const float Settling = 1.2f, BreakSettling = 2.4f;

    /// <summary>Seconds between two looks at the fight.</summary>
    const float Beat = 0.5f;

    const string WaveBreak = "wave-break";

    /// <summary>Enemies within this distance of the robot make a picture busy.</summary>
    const float Near = 8;

    string? splash;
    float nextLook;

    public bool IsSettling => splash is not null && Clock.RealNow < nextLook;

    static string? Splash =>
        Objects.First<Deathsplash>() is not null && Robot.IsDead ? "defeat"
        : Outcome.VictorySplash.Object.Active ? "victory"
        : Outcome.ExitType == GameExitType.Win ? "boss-falls"
        : Objects.First<AbilityCardElement>() is not null ? "cards"
        : Objects.First<WaveCardsChoiceSplash>() is { IsHidden: false } ? WaveBreak
        : Objects.First<BossCurtain>() is { UpCurtain.Fill: > 0 } ? "boss-arrives"
        : null;

    public void Watch()
    {
        if (Splash != splash) (splash, nextLook) = (Splash, Clock.RealNow + (Splash == WaveBreak ? BreakSettling : Settling));
        if (Clock.RealNow < nextLook) return;
        if (splash is not null)
        {
            album.Take(splash);
            return;
        }

        nextLook = Clock.RealNow + Beat;
        if (Clock.Scale < 1 || Robot.IsDead) return;
        album.Take(Spawns.HasBoss ? $"{land}-boss" : $"{land}-wave-{Spawns.CurrentStageIndex + 1}", Bustle());
    }

    static int Bustle() => Objects.All<Projectile>().Count
        + Spawns.EntityCounter.AliveEntities.Count(enemy => Vector3.Distance(enemy.Transform.Position, Robot.Transform.Position) < Near);
}
