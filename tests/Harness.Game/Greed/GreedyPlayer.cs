using Game;

namespace Harness;

/// <summary>Has won some lands, and from then on lives on what a <see cref="Raid"/> of the garage brings. He never fights.</summary>
public sealed class GreedyPlayer : GameTest
{
    public const int LandsWon = 6;

    static readonly TimeSpan Turn = TimeSpan.FromDays(9);

    readonly Raid raid;

    /// <param name="landsWon">Once each, which is enough for gear and talents.</param>
    public GreedyPlayer(int landsWon = LandsWon)
    {
        raid = new(this);
        Screen.Resize(SampleVisit.Wide.Width, SampleVisit.Wide.Height);
        new SampleStage(WallClock).WinLands(landsWon)
            .Give(trophies: Manager<LandsManager>().All.Take(landsWon).Sum(land => land.PayOf(EarnedReward.Trophy)));
        ReturnToLobby();
        raid.EmptyPurse();
    }

    /// <inheritdoc cref="Raid.Sources"/>
    public Dictionary<string, Haul> Sources => raid.Sources;

    /// <inheritdoc cref="Raid.Seen"/>
    public HashSet<string> Seen => raid.Seen;

    /// <summary>Sets the clock on the wall, also backwards.</summary>
    public void MoveClock(TimeSpan by) => WallClock.AdjustTime(WallClock.GetUtcNow() + by);

    /// <summary>Quits, sets the clock, and starts the game again.</summary>
    /// <param name="change">Done to the text of each of the player's files meanwhile.</param>
    public void StartAgain(TimeSpan later = default, Func<string, string>? change = null)
    {
        RestartGame(change: options =>
        {
            MoveClock(later);
            if (change is null) return options;
            foreach (string file in Directory.GetFiles(DataFolder, "*", SearchOption.AllDirectories))
                File.WriteAllText(file, change(File.ReadAllText(file)));
            return options;
        });
        Screen.Resize(SampleVisit.Wide.Width, SampleVisit.Wide.Height);
    }

    /// <summary>Starts the game until that brings nothing: tasks count the starts, and each shows other robots' card packs.</summary>
    public Haul RestartWhileItPays()
    {
        const int MostStarts = 8, FewestStarts = 3;
        Haul all = default;
        for (int start = 1; start <= MostStarts; start++)
        {
            StartAgain();
            var gain = Visit();
            if (gain == default && start >= FewestStarts) return all;
            all += gain;
        }
        throw new InvalidOperationException($"Every start of the game pays; so far {all}.");
    }

    /// <summary>Visits with the clock set back by over a week, and then with the true time again.</summary>
    public Haul TurnClockBackAndForth()
    {
        MoveClock(-Turn);
        var gain = Visit(everywhere: false);
        StartAgain();
        gain += Visit();
        StartAgain(later: Turn);
        return gain + Visit(everywhere: false);
    }

    /// <summary>Sets the clock ahead by over a week, which nobody can tell from a week away, and then back and ahead again.</summary>
    /// <returns>Only what came after the first time.</returns>
    public Haul TurnClockForthAndBack()
    {
        MoveClock(Turn);
        Visit();
        RestartWhileItPays();
        Sources.Clear();
        Haul gain = default;
        for (int turn = 0; turn < 2; turn++)
        {
            MoveClock(-Turn);
            gain += Visit(everywhere: false);
            StartAgain(later: Turn);
            gain += Visit(everywhere: false);
        }
        StartAgain(later: -Turn);
        return gain + Visit();
    }

    /// <summary>All chains begin again if their page is open as the day ends. It stays open for the next visit.</summary>
    public void SeeMidnightOnChainPage()
    {
        SpecialOfferPopup.Open(RobotNameType.Rocky);
        Raid.Settle();
        MoveClock(Clock.Local.Date.AddDays(1) - Clock.Local);
    }

    /// <inheritdoc cref="Raid.Visit"/>
    public Haul Visit(bool everywhere = true) => raid.Visit(everywhere);
}
