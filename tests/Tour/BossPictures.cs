/*
 * Run stages a duel for each chosen boss and tier and photographs it at set moments. Photograph
 * leads him through arrival, attacks, the turn below half health, fury and death: its local Follow
 * waits fixed gaps, Provoke waits for ripe marks, and both end in the local Take, which feeds the
 * album and the sheet that Run saves afterwards. With the armed option PhotographUnderFire runs
 * instead, which fills only the album. The order of the steps matters, since the boss's health is
 * worn down from one to the next.
 */
using ActionKit;
using Content;
using Game;

namespace Tour;

/// <summary>Photographs a boss's entrance, attacks, turn at half health and death, each at full size and all on one sheet.</summary>
sealed class BossPictures(Album album, EnemyDuel duel, string name)
{
    /// <summary>Only his attacks, on a robot with six weapons, which must not hide his warnings.</summary>
    const string Armed = "--armed";

    /// <summary>Leaves the full-size pictures out.</summary>
    const string OnlySheets = "--sheets";
    const int Width = 1280, Height = 720, Columns = 4;
    const int Crowd = 24, Crystals = 60, MostVictories = 2, Attacks = 4;

    static readonly float[] Arrival = [0.2f, 0.15f, 0.15f, 0.2f, 0.5f, 0.6f, 0.5f, 0.3f, 0.3f, 0.6f];
    static readonly float[] Turn = [0.1f, 0.2f, 0.25f, 0.6f];
    static readonly float[] Death =
        [0.05f, 0.3f, 0.3f, 0.4f, 0.5f, 0.5f, 0.3f, 0.2f, 0.1f, 0.1f, 0.1f, 0.15f, 0.2f, 0.3f, 0.4f, 0.5f, 0.4f, 0.4f, 0.4f, 0.6f];

    public static void Run(string folder, string[] options)
    {
        string[] named = options.Except([OnlySheets, Armed]).Choose(
            GameEnemies.All.Where(kind => kind.IsBoss).Select(kind => kind.Name),
            isKnown: word => GameEnemies.Named(word).Any(one => one.Kind.IsBoss));
        using var album = new Album(folder, Width, Height);
        foreach (var (kind, tier) in GameEnemies.Named(named).Where(one => one.Kind.IsBoss))
        {
            using var duel = new EnemyDuel(kind, tier);
            album.FitScreen();
            // A cell is 480 by 270, so a full picture is drawn at three eighths of its size.
            using var sheet = new ContactSheet(Width * 3 / 8, Height * 3 / 8, Columns);
            var pictures = new BossPictures(album, duel, kind.NameOf(tier));
            if (options.Contains(Armed))
            {
                pictures.PhotographUnderFire();
                continue;
            }
            pictures.Photograph(sheet, keepsAll: !options.Contains(OnlySheets));
            sheet.Save(folder, kind.NameOf(tier));
        }
    }

    void PhotographUnderFire()
    {
        const float WarmUp = 3;
        duel.Spawn();
        // The arrival's gaps add up to 3.5 seconds, so the robot gets its weapons 6.5 seconds
        // after the boss appears.
        duel.Run(Arrival.Sum() + WarmUp);
        ArsenalPictures.Arm();
        // Six weapons would wear him down before the pictures are done, so his health is put back
        // to its maximum while the duel runs.
        duel.Watch = () => duel.Enemy.Require<Health>().Current = duel.Enemy.Require<Health>().Maximum;
        duel.Run(WarmUp);
        for (int attack = 1; attack <= 2 * Attacks; attack++)
        {
            duel.RunUntil(() => RunStrip.RipeMarks() > 0, mostSeconds: 10);
            album.Take($"{name}-armed-{attack:00}");
            // Without this wait the next round would find the same marks still ripe and photograph
            // one attack twice. The limit keeps marks that stay from holding up the run.
            duel.RunUntil(() => RunStrip.RipeMarks() == 0, mostSeconds: 3);
        }
    }

    void Photograph(ContactSheet sheet, bool keepsAll)
    {
        // Counts the pictures begun while the victory splash shows. The check compares before it
        // adds, so with a limit of 2 it lets two pictures through and leaves at the third.
        int victories = 0;
        Litter();
        duel.Run(1.5f);
        duel.Spawn();
        Follow("arrival", Arrival);

        Provoke("attack");
        // Just under a half, so that a change due at half health is surely reached.
        duel.WearDown(0.495f);
        // One without a brain of its own has turned already.
        duel.RunUntil(() => duel.State is null or "Change" || duel.IsGone, mostSeconds: 15);
        Follow("turn", Turn);

        Provoke("fury");
        BattleTest.Spawns.ElapsedTime = BattleTest.Spawns.EndTime + 1;
        duel.WearDown(0);
        Follow("death", Death);

        void Follow(string moment, float[] waits)
        {
            foreach (var (index, wait) in waits.Index())
            {
                // The way back to the lobby begins soon after.
                if (BattleTest.Outcome.VictorySplash.Object.Active && victories++ == MostVictories) return;
                duel.Run(wait);
                // The waits are gaps, but the caption gives the time since the moment began: the
                // third picture of the turn reads 0.1 + 0.2 + 0.25 = 0.55 s.
                Take(moment, index + 1, $"{waits.Take(index + 1).Sum():0.00} s");
            }
        }

        // Each as it is about to strike.
        void Provoke(string moment)
        {
            for (int attack = 1; attack <= Attacks; attack++)
            {
                duel.RunUntil(() => RunStrip.RipeMarks() > 0, mostSeconds: 10);
                Take(moment, attack, duel.State ?? "");
                duel.RunUntil(() => RunStrip.RipeMarks() == 0, mostSeconds: 3);
            }
        }

        void Take(string moment, int number, string remark)
        {
            if (keepsAll) album.Take($"{name}-{moment}-{number:00}");
            // The sheet takes over this bitmap and disposes it, so it needs a picture apart from
            // the album's.
            sheet.Add($"{moment} {number}, {remark}", album.Photograph());
        }
    }

    /// <summary>What a wave leaves: a crowd, and crystals all over the field.</summary>
    static void Litter()
    {
        var common = GameEnemies.All.First(kind => kind is { IsFodder: true }).Type;
        for (int i = 0; i < Crowd; i++) BattleTest.Spawns.SpawnEnemy(common, default);
        var crystals = Objects.First<PickableItemsManager>()!;
        for (int i = 0; i < Crystals; i++)
        {
            // Turning by 137.5 degrees a step keeps neighbours from lining up in spokes, while the
            // radius grows from 6 to 6 + 0.3 * 59 = 23.7.
            var place = BattleTest.Robot.Transform.Position + Vector3.FromYaw(i * 137.5f) * (6 + 0.3f * i);
            // Indices 0, 12, 24, 36 and 48 give five heals among the sixty drops.
            crystals.SpawnDrop([i % 12 == 0 ? PickableItemType.Heal : PickableItemType.XP], place);
        }
    }
}
