namespace Benchmarks;

/// <summary>Whether a player only fights, or goes through the whole garage for free things as well.</summary>
enum Appetite { Modest, Greedy }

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
sealed record Career(Appetite Appetite, Rhythm Rhythm, List<Attempt> Attempts, List<Session> Sessions, string? Wall)
{
    /// <param name="hours">Of play, after which it ends.</param>
    /// <param name="land">Played alone, from where an earlier career stood when it came there; none for the whole career.</param>
    public static Career Play(Appetite appetite, Rhythm rhythm, int seed, double hours, string? land = null)
    {
        using var player = new Newcomer(appetite, rhythm, seed);
        return player.PlayFor(hours, land);
    }

    /// <summary>The hour at which it happened first.</summary>
    public double HourOf(Func<Attempt, bool> happened) => Attempts.Find(battle => happened(battle))?.Hour ?? double.PositiveInfinity;
}
