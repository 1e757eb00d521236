/*
 * Simulates a whole career, day by day, until the hours run out, a land proves a wall, or the one
 * land asked for is passed. Each day is a session of rounds: spend in the garage, depart for the
 * next outing, fight, go home with the pay. Every round adds to the attempts, pays and hours, and
 * these in turn choose the next outing, limit the session and feed the estimates of battles to the
 * next purchase. Game restarts separate the days and surround the keeping of a standing.
 */
using Game;

namespace Benchmarks;

/// <summary>Plays a <see cref="Career"/>: the next <see cref="Outing"/>, whose pay he doubles, and then the garage.</summary>
sealed class Newcomer(Habit habit, Rhythm rhythm, int seed) : GaragePlayer(seed)
{
    /// <summary>Seconds that a person takes longer than the pilot.</summary>
    public const float ReadingACard = 2, LookingAround = 15;

    /// <summary>Seconds for all gifts of a day, and for those after a battle. Who knows where they are need not try every button.</summary>
    const float FirstRound = 150, LaterRound = 20;

    /// <summary>Takes the energy of a battle, which pays more.</summary>
    const string QuickPatrol = "patrol.quick";

    /// <summary>How much longer than others a slow player learns.</summary>
    public const float Slowness = 4;

    /// <summary>A land that takes more is a wall.</summary>
    const int MostTries = 15;

    /// <summary>Battles from which he knows what one pays.</summary>
    const int RememberedPays = 6;

    /// <summary>Behind the name of a land: it is not the only one.</summary>
    const char GoOn = '+';

    /// <summary>When he sits down to play, in hours of the day.</summary>
    const int Evening = 18;

    readonly int luck = seed;
    readonly List<Attempt> attempts = [];
    readonly List<Session> sessions = [];
    /// <summary>
    /// One entry per battle, each the change of the wallet from before departure until he is home,
    /// so a doubled reward is included.
    /// </summary>
    readonly List<long> pays = [], gemPays = [];
    readonly Novelties novelties = new();
    readonly Standings standings = new($"{habit}-{rhythm}-{seed}");
    /// <summary>
    /// Time spent playing only; the sleep between sessions is not added.
    /// </summary>
    double hours;
    string? onlyLand, wall;

    static int Battles => PlayerProgress.Totals.BattleCount;
    static int PilotLevel => TrophyManager.LevelNumberOfPathToFame;

    protected override List<RobotNameType> Cherished => habit == Habit.Loyal ? [Fighter] : base.Cherished;

    protected override RobotNameType Favourite => habit == Habit.Loyal && Fighter != RobotNameType.Rocky ? Fighter : base.Favourite;

    Outing Goal => Outing.Next(attempts);
    int TriesOfLand => attempts.Count(attempt => attempt.Outing == new Outing(Mode.Land, Outing.NewestLand));
    /// <summary>
    /// With one land given, this turns false as soon as a newer land opens.
    /// </summary>
    bool GoesOn => wall is null && TriesOfLand < MostTries && (onlyLand ?? Outing.NewestLand) == Outing.NewestLand;

    public Career PlayFor(double mostHours, string? land)
    {
        // A land with the sign behind it is restored like any other, but leaves onlyLand null, so
        // the career runs on past it.
        if (land is not null) RestartGame(() => standings.Restore(land.TrimEnd(GoOn), this), Luck.Of(luck));
        onlyLand = land?.EndsWith(GoOn) == true ? null : land;
        var raid = new Raid(this, QuickPatrol);
        for (int day = 0; GoesOn && hours < mostHours; day++)
        {
            if (day > 0) SleepUntilEvening(day);
            PlaySession(raid, day, Math.Min(mostHours, hours + LengthOf(day)));
        }
        return new(habit, rhythm, attempts, sessions, TriesOfLand < MostTries ? wall : $"stuck in {Outing.NewestLand}");
    }

    /// <summary>
    /// With breaks each session is half an hour; otherwise the first day has three hours and later
    /// days one.
    /// </summary>
    double LengthOf(int day) => rhythm == Rhythm.Breaks ? 0.5 : day == 0 ? 3 : 1;

    /// <summary>
    /// Moves the clock to the next 18:00: from 21:30 that is 20.5 hours on, from 02:00 it is 16
    /// hours on the same date. The day goes into the seed, so each morning's luck differs.
    /// </summary>
    void SleepUntilEvening(int day) => RestartGame(
        () =>
        {
            var now = Clock.Utc;
            WallClock.Advance(now.Date.AddDays(now.Hour < Evening ? 0 : 1).AddHours(Evening) - now);
        },
        Luck.Of(luck + 100 * day));

    /// <summary>
    /// The end is checked only after a battle, so a session may overrun it by one round. Failing to
    /// depart ends the session early, yet it is still recorded.
    /// </summary>
    void PlaySession(Raid raid, int day, double end)
    {
        int gainsBefore = Gains;
        bool isFresh = true;
        do
        {
            float start = Clock.RealNow;
            Play(Glance);
            ClearLobby();
            // A newcomer is led to his first battle before he sees the garage.
            if (Battles > 0)
            {
                if (habit == Habit.Greedy)
                {
                    float before = Clock.RealNow;
                    TakeAllThatIsFree(raid, everywhere: isFresh);
                    // Replaces the time the visit really took by a fixed one. If it took 400 s on
                    // the first round, the start moves 250 s later, and 150 s remain in the sum
                    // below.
                    start += Clock.RealNow - before - (isFresh ? FirstRound : LaterRound);
                }
                isFresh = false;
                SpendAll();
            }

            // Taken before departure, because the battle changes both the wallet and what Goal and
            // the newest land give.
            var (outing, coins, gems) = (Goal, Wallet.CoinsAmount, Wallet.GemsAmount);
            string newestLand = Outing.NewestLand;
            bool isAway = false;
            // A wall ends the career, whereas a departure that merely lacks energy leaves wall
            // null and ends just this session.
            if (!Insist(() => isAway = Depart(outing))) wall = $"never came to {outing}";
            if (!isAway) break;
            // A slow player has the skill of a quarter of his battles: after 40 he fights as
            // others do after 10.
            var battle = Fight(Skill.After(habit == Habit.Slow ? Battles / Slowness : Battles));
            GoHome();
            pays.Add(Wallet.CoinsAmount - coins);
            gemPays.Add(Wallet.GemsAmount - gems);
            // A round of 200 s with 5 cards counts as 200 + 15 + 10 = 225 s.
            var time = TimeSpan.FromSeconds(Clock.RealNow - start + LookingAround + ReadingACard * battle.Cards);
            WallClock.Advance(time);
            hours += time.TotalHours;
            attempts.Add(battle with { Outing = outing, Hour = hours, News = novelties.Find(outing, battle) });
            Tell(attempts[^1]);
            if (newestLand != Outing.NewestLand && Standings.AreKept) KeepStanding();
        }
        while (hours < end && GoesOn);
        sessions.Add(new(day + 1, hours, RobotLevel, PilotLevel, Gains - gainsBefore,
            $"{Goal}", BattlesToLevel(), BattlesToStar(), BattlesToTalent()));
    }

    double? BattlesToLevel() => BattlesFor(Standing.LevelPrice - Wallet.CoinsAmount, pays);

    double? BattlesToStar() => WantedStar() is { Robot: not RobotNameType.None } star ? BattlesFor(star.Gems - SpareGems, gemPays) : null;

    double? BattlesToTalent() => FeatureTutorialType.Talents.IsOpen() && Manager<TalentsManager>().HasAvailableTalents()
        ? BattlesFor(SpinPrice - Wallet.CoinsAmount, pays)
        : null;

    /// <summary>
    /// Missing 300 with an average pay of 120 gives 2.5 battles; nothing missing gives 0, and null
    /// means that the recent pay does not add up to a gain.
    /// </summary>
    static double? BattlesFor(long missing, List<long> pays) =>
        missing <= 0 ? 0 : pays.TakeLast(RememberedPays).Average() is > 0 and var pay ? missing / pay : null;

    /// <summary>A career takes an hour, so each battle is told as it ends.</summary>
    void Tell(Attempt battle)
    {
        string end = battle.IsWon ? $"won with {100 * battle.LeastHealth:0} %" : $"lost in wave {battle.Wave}";
        int items = Controller<EquipmentModelController>().GetData().EquipedItems.Count;
        Console.Error.WriteLine($"{habit} {rhythm} {luck}, {hours:0.00} h: {battle.Outing,-16}{battle.Robot,-8}{battle.RobotLevel,3}  "
            + $"{end} after {battle.Seconds:0} s; +{pays[^1]} = {Wallet.CoinsAmount} coins, {Wallet.GemsAmount} gems, "
            + $"{Manager<TalentsManager>().GetPlayerLevel()} talents, {items} items; {string.Join(", ", battle.News)}; pilot {PilotLevel}"
            + (battle.Outing.Mode == Mode.Rift ? $", in {CurrentRun.Record.LocationId}" : ""));
    }

    /// <summary>
    /// The number of attempts goes into the seed, so that the luck after each kept standing
    /// differs.
    /// </summary>
    void KeepStanding()
    {
        string land = Outing.NewestLand;
        RestartGame(() => standings.Keep(land, this), Luck.Of(luck + attempts.Count));
    }

    /// <summary>
    /// The wallet is set to its earlier amounts plus the haul, so whatever else the visit did to
    /// coins and gems does not count.
    /// </summary>
    void TakeAllThatIsFree(Raid raid, bool everywhere)
    {
        var (coins, gems) = (Wallet.CoinsAmount, Wallet.GemsAmount);
        var haul = raid.Visit(everywhere);
        Wallet.SetCoins(coins + haul.Coins);
        Wallet.SetGems(gems + (int)haul.Gems);
        if (haul != default) Console.Error.WriteLine($"{habit} {rhythm} {luck}: {haul} for nothing");
        ClearLobby();
    }

    /// <summary>
    /// Returns false only when he is tired and the refill fails; otherwise it returns once the
    /// battle has begun.
    /// </summary>
    bool Depart(Outing outing)
    {
        if (outing.Mode == Mode.Escort)
        {
            Choose("lobby.events");
            Choose("escort/escort.missions");
            Press(Objects.All<EscortStageElement>().Find(stage => stage.StageIndex == outing.Mission)!.PlayButton);
        }
        else
        {
            Choose("Play");
            if (outing.Mode == Mode.Madness) Choose("Corner/Switch");
            var fight = Objects.First<LandsPopup>()!.Cells.First(cell => cell.Object.Name == outing.Place).FightButton;
            // The first press comes while he lacks energy and is followed by the refill; the fight
            // button must then be pressed again to start.
            if (IsTired)
            {
                Press(fight);
                Play(Glance);
                if (!Refill(watches: habit != Habit.Unsold)) return false;
            }
            Press(fight);
        }
        PlayUntil(() => IsInBattle);
        return true;
    }

    /// <summary>
    /// Does nothing more if no result is shown after the wait. Otherwise it waits until one of the
    /// two buttons can be reached, since the reward may not be offered for doubling.
    /// </summary>
    void GoHome()
    {
        Pilot.PlayUntil(() => IsInLobby, mostSeconds: 30);
        if (Application.CurrentGameState != GameState.Result) return;
        PlayUntil(() => Objects.First<ResultScreen>() is { } screen
            && (screen.MultiplyRewardButton.IsReachable || screen.BigContinueButton.IsReachable));
        var result = Objects.First<ResultScreen>()!;
        var onward = result.BigContinueButton;
        if (result.MultiplyRewardButton.IsReachable)
        {
            // The unsold player declines the doubling and leaves by the small button; the others
            // press it and then wait for the big one.
            if (habit == Habit.Unsold) onward = result.SmallContinueButton;
            else Press(result.MultiplyRewardButton);
            PlayUntil(() => onward.IsReachable, mostSeconds: 60);
        }
        Play(GiftShow);
        Press(onward);
        Play(Glance);
    }
}
