namespace Benchmarks;

/// <summary>What sets one player apart from the others.</summary>
enum Habit
{
    /// <summary>Only fights, and knows what to buy.</summary>
    Modest,

    /// <summary>Goes through the whole garage for free things as well.</summary>
    Greedy,

    /// <summary>Stays with the first robot that is rarer than Rocky, and looks after no other.</summary>
    Loyal,

    /// <summary>Never watches an advertisement, so no pay is doubled.</summary>
    Unsold,

    /// <summary>Needs four times as many battles to learn.</summary>
    Slow,
}

/// <summary>Three hours on the first evening and one on each after it, or half an hour a day.</summary>
enum Rhythm { Evenings, Breaks }

/// <summary>A sitting, until its time is up or the energy gone.</summary>
/// <param name="RobotLevel">At its end, as all that follows.</param>
/// <param name="PilotLevel">A step of the trophy road.</param>
/// <param name="Gains">Things that were bought, put on or opened in it.</param>
/// <param name="Goal">The battle that is to be won next.</param>
/// <param name="BattlesToLevel">Until the robot's next level can be paid; none if the last battles paid nothing.</param>
/// <param name="BattlesToStar">Until the cheapest star can be paid; none if every robot has all.</param>
/// <param name="BattlesToTalent">Until the talents' next spin can be paid; none before they open, or once all are learnt.</param>
sealed record Session(
    int Day, double Hour, int RobotLevel, int PilotLevel, int Gains, string Goal,
    double? BattlesToLevel, double? BattlesToStar, double? BattlesToTalent)
{
    public double? BattlesToUpgrade => new[] { BattlesToLevel, BattlesToStar, BattlesToTalent }.Min();
}

/// <summary>Weeks of a player's life at the real controls, from the first start on.</summary>
/// <param name="Wall">What ended it early, if anything did.</param>
sealed record Career(Habit Habit, Rhythm Rhythm, List<Attempt> Attempts, List<Session> Sessions, string? Wall)
{
    /// <param name="hours">Of play, after which it ends.</param>
    /// <param name="land">Played alone, from where an earlier career stood when it came there; none for the whole career.</param>
    public static Career Play(Habit habit, Rhythm rhythm, int seed, double hours, string? land = null)
    {
        using var player = new Newcomer(habit, rhythm, seed);
        return player.PlayFor(hours, land);
    }

    /// <summary>The hour at which it happened first.</summary>
    public double HourOf(Func<Attempt, bool> happened) => Attempts.Find(battle => happened(battle))?.Hour ?? double.PositiveInfinity;

    /// <summary>The longest row of defeats.</summary>
    public int Defeats => RowOfDefeats(Attempts);

    /// <inheritdoc cref="Defeats"/>
    public static int RowOfDefeats(List<Attempt> battles) => battles.Aggregate((Row: 0, Longest: 0),
        (so, battle) => battle.IsWon ? (0, so.Longest) : (so.Row + 1, Math.Max(so.Longest, so.Row + 1))).Longest;

    /// <summary>The most hours without a new thing or a higher level.</summary>
    public double Standstill
    {
        get
        {
            var progress = Attempts.Where((battle, i) => battle.News.Count > 0 || i == 0 || battle.RobotLevel > Attempts[i - 1].RobotLevel)
                .Select(battle => battle.Hour).ToList();
            return progress.Prepend(0).Zip(progress.Append(Attempts[^1].Hour), (from, to) => to - from).Max();
        }
    }

    /// <summary>How many stretches fill the first so many hours, as far as he has played them.</summary>
    /// <param name="length">A stretch in hours.</param>
    public int StretchesOf(double length, double hours) => (int)(Math.Min(hours, Sessions[^1].Hour) / length);

    /// <summary>Those of them in which there was nothing new.</summary>
    public int DullStretches(double length, double hours) => Enumerable.Range(0, StretchesOf(length, hours))
        .Except(Attempts.Where(battle => battle.News.Count > 0).Select(battle => (int)(battle.Hour / length))).Count();
}
