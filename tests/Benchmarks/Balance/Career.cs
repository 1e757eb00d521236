namespace Benchmarks;

/// <summary>Whether a player takes only what the game puts before him, or goes through the whole garage for free things.</summary>
enum Appetite { Modest, Greedy }

/// <summary>One session of an hour, or until the energy is gone.</summary>
/// <param name="RobotLevel">At its end.</param>
/// <param name="Gains">Things that were bought, put on or opened in it.</param>
/// <param name="Drought">The most battles in a row after which there was nothing of that.</param>
sealed record Session(int RobotLevel, int Gains, int Drought);

/// <summary>A player's way from the first start to the last land, at the real controls: always the newest land.</summary>
/// <param name="Wall">What ended it early, if anything did.</param>
sealed record Career(Appetite Appetite, List<Attempt> Attempts, List<Session> Sessions, string? Wall)
{
    /// <param name="land">Played alone, from where an earlier career stood when it came there; none for the whole career.</param>
    public static Career Play(Appetite appetite, int seed, string? land = null)
    {
        using var player = new Newcomer(appetite, seed);
        return player.PlayToTheEnd(land);
    }
}
