using Game;

namespace Benchmarks;

/// <summary>Plays a <see cref="Career"/>: in sessions of an hour, twice a day, always the newest land.</summary>
sealed class Newcomer(Appetite appetite, int seed) : GaragePlayer(seed)
{
    /// <summary>Seconds that a person takes longer than the pilot.</summary>
    const float ReadingACard = 2, LookingAround = 15;

    /// <summary>Takes the energy of a battle, which pays more.</summary>
    const string QuickPatrol = "patrol.quick";

    /// <summary>A land that takes more is a wall.</summary>
    const int MostTries = 12;

    /// <summary>When he sits down to play, in hours of the day.</summary>
    static readonly int[] Hours = [12, 20];

    readonly int luck = seed;
    readonly List<Attempt> attempts = [];
    readonly List<Session> sessions = [];
    readonly Standings standings = new($"{appetite}-{seed}");
    string? onlyLand;

    static EnergyModelController Energy => Controller<EnergyModelController>();
    static int Battles => CurrentRun.Totals.BattleCount;
    static bool IsTired => Energy.EnergyCount < Departure.EnergyCost;
    static LandsData NewestLand => Manager<LandsManager>().GetLandsData().FindLast(Manager<LandsManager>().IsLandOpen)!;
    static bool HasFinished => NewestLand.LandVisual.LandType == LandType.Random;

    int TriesOfLand => attempts.AsEnumerable().Reverse().TakeWhile(attempt => attempt.Land == NewestLand.LocationId).Count();
    bool GoesOn => !HasFinished && TriesOfLand < MostTries && (onlyLand ?? NewestLand.LocationId) == NewestLand.LocationId;

    public Career PlayToTheEnd(string? land)
    {
        onlyLand = land;
        if (land is not null) RestartGame(() => standings.Restore(land, this), Luck.Of(luck));
        var raid = new Raid(this, QuickPatrol);
        while (GoesOn)
        {
            if (sessions.Count > 0) Rest();
            PlaySession(raid);
        }
        return new(appetite, attempts, sessions, TriesOfLand < MostTries ? null : $"stuck in {NewestLand.LocationId}");
    }

    void Rest() => RestartGame(
        () =>
        {
            var now = Clock.Utc;
            int next = Hours.FirstOrDefault(hour => hour > now.Hour, Hours[0] + 24);
            WallClock.Advance(now.Date.AddHours(next) - now);
        },
        Luck.Of(luck + 100 * sessions.Count));

    void PlaySession(Raid raid)
    {
        var end = Clock.Utc.AddHours(1);
        int before = Gains, drought = 0, worst = 0;
        bool isFresh = true;
        do
        {
            float start = Clock.RealNow;
            int gains = Gains;
            Play(Glance);
            ClearLobby();
            // A newcomer is led to his first battle before he sees the garage.
            if (Battles > 0)
            {
                if (appetite == Appetite.Greedy) TakeAllThatIsFree(raid, everywhere: isFresh);
                isFresh = false;
                SpendAll();
            }
            worst = Math.Max(worst, drought = Gains > gains ? 0 : drought + 1);
            if (!Depart()) break;
            attempts.Add(Fight(Skill.After(Battles)) with { Session = sessions.Count });
            Tell(attempts[^1]);
            GoHome();
            WallClock.Advance(TimeSpan.FromSeconds(Clock.RealNow - start + LookingAround + ReadingACard * attempts[^1].Cards));
            if (attempts[^1].IsWon && Standings.AreKept) KeepStanding();
        }
        while (Clock.Utc < end && GoesOn);
        sessions.Add(new(RobotLevel, Gains - before, worst));
    }

    /// <summary>A career takes minutes, so each battle is told as it ends.</summary>
    void Tell(Attempt battle)
    {
        string end = battle.IsWon ? $"won with {100 * battle.LeastHealth:0} %" : $"lost in wave {battle.Wave}";
        int items = Controller<EquipmentModelController>().GetData().EquipedItems.Count;
        Console.Error.WriteLine($"{appetite} {luck}, {Clock.Utc:d HH:mm}: {battle.Land,-12}{battle.Robot,-8}{battle.RobotLevel,3}  "
            + $"{end} after {battle.Seconds:0} s; {Manager<TalentsManager>().GetPlayerLevel()} talents, {items} items, "
            + $"{Wallet.CoinsAmount} coins, {Wallet.GemsAmount} gems");
    }

    void KeepStanding() =>
        RestartGame(() => standings.Keep(NextLand(attempts[^1].Land), this), Luck.Of(luck + attempts.Count));

    static string NextLand(string land) => LandLevels.ByLocation.Keys.SkipWhile(one => one != land).ElementAtOrDefault(1) ?? "end";

    void TakeAllThatIsFree(Raid raid, bool everywhere)
    {
        var (coins, gems) = (Wallet.CoinsAmount, Wallet.GemsAmount);
        var haul = raid.Visit(everywhere);
        Wallet.SetCoins(coins + haul.Coins);
        Wallet.SetGems(gems + (int)haul.Gems);
        if (haul != default) Console.Error.WriteLine($"{appetite} {luck}: {haul} for nothing");
        ClearLobby();
    }

    bool Depart()
    {
        string fight = $"{NewestLand.LocationId}/Fight";
        Choose("Play");
        if (IsTired)
        {
            Choose(fight);
            if (!Refill()) return false;
        }
        Press(fight);
        PlayUntil(() => IsInBattle);
        return true;
    }

    bool Refill()
    {
        if (Wallet.GemsAmount >= Manager<BalanceManager>().PriceInGemsEnergy) Press("Buy");
        else if (Energy.RemainingAdViewedCount > 0) Press("Watch");
        else return false;
        PlayUntil(() => !IsTired, mostSeconds: 60);
        Play(Glance);
        if (GUIPopupManager.Instance!.TopPopup?.Type == PopupType.EnergyPopup) Choose("EnergyPopup/Close");
        return true;
    }

    void GoHome()
    {
        Pilot.PlayUntil(() => IsInLobby, mostSeconds: 30);
        if (Application.CurrentGameState != GameState.Result) return;
        Play(GiftShow);
        var result = Objects.First<ResultScreen>()!;
        Press(result.BigContinueButton.IsReachable ? result.BigContinueButton : result.SmallContinueButton);
        Play(Glance);
    }
}
