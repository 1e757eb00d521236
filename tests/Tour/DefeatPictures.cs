using ActionKit;
using Game;
using SkiaSharp;

namespace Tour;

/// <summary>
/// Lets robots fall in every land, and photographs each a second before its end, as it lies there, and with the page of its death. The
/// pictures have only numbers; who dealt the last blow stands in a text beside the folder, for whoever has guessed it from them.
/// </summary>
sealed class DefeatPictures(Album album) : BattleTest(enter: false)
{
    /// <summary>Seconds before the end, and after it, at which the first two pictures are taken.</summary>
    const float Before = 1, After = 1;
    const float PageSettling = 1.5f, Stride = 0.25f;

    /// <summary>Seconds of its last wave, or from the boss's arrival on, in which the robot is mended after each hit.</summary>
    const float Protected = 10;

    /// <summary>Seconds in which it then may fall by itself. Later it stands still and holds its fire.</summary>
    const float Patience = 15;

    /// <summary>The share of its health that it then has left.</summary>
    const float Weak = 0.4f;

    public static void Run(string folder, string[] lands)
    {
        lands = lands.Choose(LandLevels.ByLocation.Keys);
        using var album = new Album(folder, 1280, 720);
        string truth = $"{Path.TrimEndingDirectorySeparator(folder)}-truth.txt";
        foreach (var (index, land) in LandLevels.ByLocation.Keys.Index())
        {
            if (!lands.Contains(land)) continue;
            for (int second = 0; second < 2; second++)
            {
                using var battle = new DefeatPictures(album);
                int number = 2 * index + second + 1;
                string culprit = battle.Photograph(land, wave: (index + 2 * second) % 3, second + index % 2 == 2, folder, number);
                File.AppendAllText(truth, $"{number:00}: {culprit}{Environment.NewLine}");
            }
        }
    }

    static string Dealer(DamageTakenEvent hit) => hit.Instigator?.InParents<EnemyTypeMarker>() is { } marker
        && Manager<EnemyCollectionManager>().TryGetConfigProvider(marker.Type, out var kind)
        ? $"{kind.GetEnemyName(marker.Tier)} ({marker.Type})"
        : hit.Instigator?.Name ?? "nobody";

    /// <summary>Tells who felled the robot.</summary>
    string Photograph(string land, int wave, bool byBoss, string folder, int number)
    {
        LandLevels.Reach(land, isBare: true);
        EnterBattle(land);
        album.FitScreen();
        Pilot.Skill = Skill.Newcomer;
        var health = Robot.Health!;
        List<(float At, string By, float Share)> blows = [];
        bool isMortal = false;
        health.Hit.Add(hit =>
        {
            if (!isMortal) health.Current = health.Maximum;
            blows.Add((Clock.Now, Dealer(hit), hit.Amount / health.Maximum));
        });

        while (Spawns.CurrentStageIndex < wave) NextWave();
        if (byBoss) SpawnBoss();
        float weakFrom = Clock.Now + Protected + 4 * (number % 4);
        Pilot.PlayUntil(() => Clock.Scale > 0 && Clock.Now >= weakFrom);
        (isMortal, health.Current) = (true, Weak * health.Maximum);

        List<(float At, SKBitmap Picture)> last = [];
        Pilot.PlayUntil(() =>
        {
            if (Clock.Now > weakFrom + Patience) LetRobotFire(Pilot.Steers = false);
            if (health.IsDead || Clock.Scale == 0 || (last.Count > 0 && Clock.Now < last[^1].At + Stride)) return health.IsDead;
            last.Add((Clock.Now, album.Photograph()));
            if (last.Count * Stride <= 2 * Before) return false;
            last[0].Picture.Dispose();
            last.RemoveAt(0);
            return false;
        });
        float end = Clock.Now;
        last.MinBy(one => MathF.Abs(end - Before - one.At)).Picture.SavePng(folder, $"{number:00}-1");
        last.ForEach(one => one.Picture.Dispose());
        Play(After);
        Save(2);
        PlayUntil(() => Objects.First<Deathsplash>() is not null);
        Play(PageSettling);
        Save(3);

        var (_, by, share) = blows[^1];
        var earlier = blows.SkipLast(1).Where(blow => blow.At > end - 4).GroupBy(blow => blow.By)
            .Select(group => $"{group.Key} {group.Sum(blow => blow.Share):p0}");
        return $"{by}, {share:p0} of its health ({land}, wave {Spawns.CurrentStageIndex + 1}; in the 4 s before: {string.Join("; ", earlier)})";

        void Save(int picture)
        {
            using var photograph = album.Photograph();
            photograph.SavePng(folder, $"{number:00}-{picture}");
        }
    }
}
