using Game;

namespace Benchmarks;

/// <summary>Is what one earns needed, and can what one needs be earned, for weeks? Plays <see cref="Career"/>s.</summary>
/// <remarks>
/// CORVALT_RUNS="4 4 4 4 4" says how many of each <see cref="Habit"/>, half of them in each <see cref="Rhythm"/>, and CORVALT_HOURS how
/// long they play. One more number is how often a profile that has just won the last land visits each land of the Rift with each of
/// <see cref="RiftVisit.Guests"/>. CORVALT_STANDINGS names a folder that keeps how they came to each land; with it,
/// CORVALT_LANDS="city inferno" plays only these from there, "city+" goes on after it, and CORVALT_MODE=Escort plays that whenever it can
/// be played.
/// </remarks>
sealed class CareerBenchmark : IBenchmark
{
    /// <summary>Players of each <see cref="Beginners"/> who play the first lands only: the few careers would judge these by luck.</summary>
    const int Newcomers = 12;
    const double FirstEvening = 0.6;

    /// <summary>The habits that tell in the first lands; the others play these as the modest do.</summary>
    static readonly Habit[] Beginners = [Habit.Modest, Habit.Greedy, Habit.Slow];

    /// <summary>Players of the first battle who never touch the controls.</summary>
    const int Idlers = 6;

    /// <summary>The share of its health that a robot always had in a victory with ease.</summary>
    const float Ease = 0.6f;

    const int LastLands = 5, RisingLands = 3;

    /// <summary>So far <see cref="LandLevels"/>, with which other benchmarks play, may be from the levels at which careers come to a land.</summary>
    const int LevelDrift = 2;
    const double HalfAnHour = 0.5, FirstHours = 10, AllHours = 16;

    /// <summary>Tries within which nine newcomers of ten win the second land.</summary>
    const int TriesOfSecondLand = 3;

    public string Name => "career";

    public void Run(Budgets budgets)
    {
        int[] runs = Tool.Numbers("CORVALT_RUNS", 4, 4, 4, 4, 4, 8);
        double hours = Tool.Numbers("CORVALT_HOURS", AllHours)[0];
        string?[] lands = Tool.Words("CORVALT_LANDS") is [_, ..] words
            ? words.Choose(LandLevels.ByLocation.Keys, isKnown: word => LandLevels.ByLocation.ContainsKey(word.TrimEnd('+')))
            : new string?[1];
        var jobs =
            from land in lands
            from seed in Enumerable.Range(1, runs.Max())
            from habit in Enum.GetValues<Habit>()
            where seed <= runs.ElementAtOrDefault((int)habit)
            select new Job(habit, RhythmOf(seed), seed, land);
        var newcomers =
            from seed in Enumerable.Range(1, lands is [null] && runs[(int)Habit.Modest] > 0 ? Newcomers * Beginners.Length : 0)
            select new Job(Beginners[seed % Beginners.Length], RhythmOf(seed), seed, null, IsNewcomer: true);
        var visits =
            from seed in Enumerable.Range(1, runs.ElementAtOrDefault(Enum.GetValues<Habit>().Length))
            from place in RiftVisit.Places
            from guest in RiftVisit.Guests
            select new Job(default, default, seed, place, guest.Level, guest.Robot);
        var done = Workers.Do(this, [.. jobs, .. newcomers, .. visits], job => job.RiftLevel > 0
            ? new Life(null, RiftVisit.Play(job.Land!, job.RiftRobot, job.RiftLevel, job.Seed))
            : new Life(Career.Play(job.Habit, job.Rhythm, job.Seed, job.IsNewcomer ? FirstEvening : hours, job.Land), null));
        List<Career> careers = CareersOf(job => !job.IsNewcomer);
        foreach (var kind in careers.GroupBy(career => career.Habit)) Report(kind.Key, [.. kind]);

        List<Attempt> visited = [.. done.Select(life => life.Result.Visit).OfType<Attempt>()];
        if (visited.Count > 0) RiftVisit.Judge(budgets, visited);
        if (careers.Count == 0) return;
        JudgeLands(budgets, careers);
        if (lands is not [null]) return;
        JudgeFirstLands(budgets, CareersOf(job => job.IsNewcomer));
        JudgeProgress(budgets, careers);

        List<Career> CareersOf(Func<Job, bool> isMeant) =>
            [.. done.Where(life => isMeant(life.Job)).Select(life => life.Result.Career).OfType<Career>()];
    }

    static Rhythm RhythmOf(int seed) => seed % 2 == 1 ? Rhythm.Evenings : Rhythm.Breaks;

    /// <summary>The battles for each land, up to the first victory.</summary>
    static List<List<Attempt>> LandsOf(Career career) =>
        [.. career.Attempts.Where(attempt => attempt.Outing.Mode == Mode.Land).GroupBy(attempt => attempt.Outing.Place)
            .Select(battles => battles.TakeWhile((_, i) => !battles.Take(i).Any(earlier => earlier.IsWon)).ToList())];

    static bool IsEasy(List<Attempt> tries) => tries is [{ IsWon: true, LeastHealth: > Ease }];

    static void Report(Habit habit, List<Career> careers)
    {
        Console.WriteLine($"\n{habit,-13}{"hour",6}{"level",7}{"minutes",9}{"cards",7}{"health",8}   tries of each (! with ease)");
        foreach (var land in careers.SelectMany(LandsOf).GroupBy(tries => tries[0].Outing.Place))
        {
            var last = land.Select(tries => tries[^1]).ToList();
            Console.WriteLine($"{land.Key,-13}{last.Average(win => win.Hour),6:0.0}{last.Average(win => win.RobotLevel),7:0}"
                + $"{last.Average(win => win.Seconds) / 60,9:0.0}{last.Average(win => win.Cards),7:0}"
                + $"{100 * last.Average(win => win.LeastHealth),6:0} %"
                + $"   {string.Join(' ', land.Select(tries => $"{tries.Count}{(IsEasy(tries) ? "!" : "")}"))}"
                + $"   {string.Join(' ', last.Select(win => win.Robot).Distinct())}");
        }
        careers.ForEach(Tell);
    }

    /// <summary>Half an hour of play on each line.</summary>
    static void Tell(Career career)
    {
        Console.WriteLine($"\n{career.Habit}, {career.Rhythm}: {career.Attempts.Count} battles; {career.Wall ?? $"to day {career.Sessions[^1].Day}"}; "
            + $"{career.Defeats} defeats in a row, {career.Standstill:0.0} h without progress, "
            + $"{career.DullStretches(1, AllHours)} of {career.StretchesOf(1, AllHours)} hours without news");
        foreach (var time in career.Attempts.GroupBy(battle => Math.Floor(battle.Hour / HalfAnHour)))
        {
            var lost = time.Where(battle => !battle.IsWon).Select(battle => $"{battle.Outing}").ToList();
            Console.WriteLine($"{(time.Key + 1) * HalfAnHour,5:0.0} h, level {time.Last().RobotLevel,2}: {time.Count() - lost.Count} of {time.Count()} won"
                + $"{(lost.Count > 0 ? $" (not {string.Join(", ", lost)})" : "")}; new: {string.Join(", ", time.SelectMany(battle => battle.News))}");
        }
        foreach (var session in career.Sessions)
            Console.WriteLine($"day {session.Day}, {session.Hour:0.0} h: level {session.RobotLevel}, pilot {session.PilotLevel}; {session.Gains} gains; "
                + $"next {session.Goal}, a level in {session.BattlesToLevel:0.0} battles, a star in {session.BattlesToStar:0.0}, "
                + $"a talent in {session.BattlesToTalent:0.0}");
    }

    static void JudgeLands(Budgets budgets, List<Career> careers)
    {
        var lands = careers.SelectMany(LandsOf).ToList();
        budgets.AtMost("the most tries that a land takes", lands.Select(tries => tries.Count).DefaultIfEmpty().Max(), 6, "tries");
        foreach (string place in LandLevels.ByLocation.Keys.TakeLast(LastLands))
        {
            var tries = lands.FindAll(land => land[0].Outing.Place == place);
            if (tries.Count > 0) budgets.AtLeast($"{place} takes the unluckiest", tries.Max(land => land.Count), 2, "tries");
        }
        foreach (var (place, level) in LandLevels.ByLocation)
        {
            var arrivals = lands.FindAll(land => land[0].Outing.Place == place).ConvertAll(land => land[0].RobotLevel);
            if (arrivals.Count > 0)
                budgets.Between($"{place} is reached at level", arrivals.Average(), level - LevelDrift, level + LevelDrift, "as LandLevels has it");
        }
        var rising = LandLevels.ByLocation.Keys.TakeLast(RisingLands)
            .Select(place => lands.FindAll(land => land[0].Outing.Place == place && land[^1].IsWon)).Where(land => land.Count > 0)
            .Select(land => land.Average(tries => tries.Count)).ToList();
        foreach (var (earlier, later) in rising.Zip(rising.Skip(1))) budgets.AtLeast("a later land takes", later, earlier, "tries");
        if (rising.Count > 0) budgets.AtMost("a late land takes on average", rising.Max(), 4, "tries");
        budgets.AtMost("careers that hit a wall", careers.Count(career => career.Wall is not null), 0, $"of {careers.Count}");
    }

    static void JudgeFirstLands(Budgets budgets, List<Career> newcomers)
    {
        if (newcomers.Count == 0) return;
        var second = newcomers.ConvertAll(career => LandsOf(career).ElementAtOrDefault(1) ?? []);
        budgets.AtLeast($"newcomers who win the second land by try {TriesOfSecondLand}",
            100.0 * second.Count(tries => tries is [.., { IsWon: true }] && tries.Count <= TriesOfSecondLand) / second.Count, 90, "%");

        budgets.Between("newcomers who win their first battle",
            100.0 * newcomers.Count(career => career.Attempts[0].IsWon) / newcomers.Count, 25, 75, "%");
        var first = newcomers.FindAll(career => career.Habit == Habit.Modest).ConvertAll(career => LandsOf(career)[0]);
        budgets.Between("the first land takes", first.Average(tries => tries.Count), 1.8, 3, "tries");
        budgets.AtLeast("its quickest victory", first.Min(tries => tries[^1].Seconds) / 60, 2, "minutes");
        budgets.AtMost("its slowest victory", first.Max(tries => tries[^1].Seconds) / 60, 4, "minutes");
        budgets.AtLeast("one who never moves lasts", Enumerable.Range(1, Idlers).Min(Player.StandStill), 30, "s");
        budgets.AtLeast("the shortest first battle", first.Min(tries => tries[0].Seconds), 60, "s");
    }

    static void JudgeProgress(Budgets budgets, List<Career> careers)
    {
        foreach (var kind in careers.Where(career => career.Habit is Habit.Modest or Habit.Greedy).GroupBy(career => career.Habit))
        {
            var (least, most) = kind.Key == Habit.Modest ? (4.0, 6.0) : (3.0, 4.0);
            budgets.Between($"the last land falls to the {kind.Key.ToString().ToLowerInvariant()}", kind.Average(HourOfLastLand), least, most, "hours");
        }
        budgets.AtMost("the longest row of defeats", careers.Max(career => career.Defeats), 5, "battles");
        budgets.AtMost("the longest time without progress", careers.Max(career => career.Standstill), 2, "hours");
        budgets.AtMost("hours of the first sixteen without anything new, for the unluckiest",
            careers.Max(career => career.DullStretches(1, AllHours)), 2, $"of {careers.Max(career => career.StretchesOf(1, AllHours))}");
        budgets.AtLeast("robot level 50 comes after", careers.Min(career => career.HourOf(battle => battle.RobotLevel >= 50)), 15, "hours");
        budgets.AtMost("half hours of the first ten without anything new", careers.Sum(career => career.DullStretches(HalfAnHour, FirstHours)), 0,
            $"of {careers.Sum(career => career.StretchesOf(HalfAnHour, FirstHours))}");
        budgets.AtMost("the next level, star or talent, at the end of any session",
            careers.Max(career => career.Sessions.Max(it => it.BattlesToUpgrade ?? double.PositiveInfinity)), 8, "battles");

        var rift = careers.SelectMany(career => career.Attempts).Where(it => it is { Outing.Mode: Mode.Rift, Hour: < 8 }).ToList();
        if (rift.Count > 0) budgets.AtLeast("the Rift is lost", 100.0 * rift.Count(it => !it.IsWon) / rift.Count, 25, "%");
        var late = careers.SelectMany(career => career.Attempts).Where(it => it.Outing.Mode != Mode.Rift && it.Hour > 8).ToList();
        if (late.Count > 0) budgets.AtLeast("other battles lost after 8 hours", late.Count(it => !it.IsWon), 1, "battles");
    }

    static double HourOfLastLand(Career career) =>
        career.HourOf(battle => battle is { IsWon: true, Outing.Mode: Mode.Land } && battle.Outing.Place == LandLevels.ByLocation.Keys.Last());

    /// <param name="RiftLevel">Of the robot, for a visit to the Rift instead of a career.</param>
    sealed record Job(
        Habit Habit, Rhythm Rhythm, int Seed, string? Land, int RiftLevel = 0, RobotNameType RiftRobot = default, bool IsNewcomer = false);

    /// <summary>One of the two, as the job was.</summary>
    sealed record Life(Career? Career, Attempt? Visit);
}
