using ActionKit;
using Content;
using Game;

namespace Benchmarks;

/// <summary>How one battle went.</summary>
/// <param name="Seconds">Of fighting, without the pauses.</param>
/// <param name="Wave">The one in which it ended, from 1; the boss counts as one more.</param>
/// <param name="Cards">How many were chosen.</param>
/// <param name="LeastHealth">The share of its health that the robot had when it was worst off.</param>
sealed record Attempt(RobotNameType Robot, int RobotLevel, bool IsWon, float Seconds, int Wave, int Cards, string[] Evolutions, float LeastHealth)
{
    public Outing Outing { get; init; }

    /// <summary>How often the robot fell. It ends the battle, but in the tutorial's it is revived for nothing.</summary>
    public int Falls { get; init; }

    /// <summary>From the first hit on the boss until he fell; none if he didn't.</summary>
    public float? BossSeconds { get; init; }

    /// <summary>Hours of the career when it ended.</summary>
    public double Hour { get; init; }

    /// <summary>Coins that the player had as it began.</summary>
    public long Coins { get; init; }

    /// <summary>What the player had for the first time since the battle before.</summary>
    public List<string> News { get; init; } = [];
}

/// <summary>A fresh profile with a luck of its own, whose pilot takes no revive, no repair and no reroll.</summary>
class Player : BattleTest
{
    public Player(int seed, bool opensCalendar = false, bool teaches = false) : base(enter: false, keepsFirstGift: true, teaches: teaches)
    {
        OpensCalendar = opensCalendar;
        RestartGame(change: Luck.Of(seed));
    }

    public static bool HasEvolution => Evolutions.Length > 0;

    static string[] Evolutions => [.. Robot.Require<CharacterCardsContainer>().GetAbilities()
        .Where(ability => Assets.Load<CardAbilityConfig>(GameTables.Cards).Find(ability.Id)!.IsEvolution)
        .Select(ability => $"{ability.Id}")];

    /// <summary>Seconds that a newcomer who never moves lasts in the first battle.</summary>
    public static float StandStill(int seed)
    {
        using var player = new Player(seed);
        EnterBattle(FirstLand);
        player.Pilot.Steers = false;
        return player.Fight(Skill.Machine).Seconds;
    }

    /// <summary>Plays the battle that has begun until it is decided.</summary>
    protected Attempt Fight(Skill skill)
    {
        var (start, outcome, robot) = (Clock.Now, Outcome, Robot);
        var cargo = Objects.First<CargoHolder>()?.Cargo.Health;
        float leastHealth = 1;
        int falls = 0;
        float? bossHit = null, bossFell = null;
        Spawns.OnBossSpawned.Add(boss =>
        {
            boss.Require<Health>().Hit.Add(_ => bossHit ??= Clock.Now);
            boss.Require<Health>().Died.Add(_ => bossFell = Clock.Now);
        });
        robot.Health!.Died.Add(_ => falls++);
        Pilot.Skill = skill;
        Pilot.PlayUntil(() =>
        {
            leastHealth = MathF.Min(leastHealth, robot.Health!.Current / robot.Health.Maximum);
            return (robot.IsDead && !PlayerProgress.IsTutorial) || cargo is { IsDead: true } || outcome.ExitType is not null;
        }, LandTrial.MostSeconds);
        bool isWon = outcome.ExitType == GameExitType.Win;
        var run = CurrentRun.Record;
        return new(run.Robot, run.RobotLevel, isWon, Clock.Now - start,
            Wave: Spawns.CurrentStageIndex + (isWon || Spawns.HasBoss ? 2 : 1),
            Cards: LeveledCharacter.XpLevel!.Value - 1,
            Evolutions, leastHealth)
        {
            Falls = falls,
            BossSeconds = bossFell - bossHit,
        };
    }
}
