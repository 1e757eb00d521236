using Content;
using Game;

namespace Benchmarks;

/// <summary>How one battle went.</summary>
/// <param name="Seconds">Of fighting, without the pauses.</param>
/// <param name="Wave">The one in which it ended, from 1; the boss counts as one more.</param>
/// <param name="Cards">How many were chosen.</param>
sealed record Attempt(string Land, int RobotLevel, bool IsWon, float Seconds, int Wave, int Cards, bool HasEvolution);

/// <summary>A fresh profile with a luck of its own, whose pilot takes no revive, no repair and no reroll.</summary>
class Player : BattleTest
{
    public Player(int seed) : base(enter: false, keepsFirstGift: true) => RestartGame(change: Luck.Of(seed));

    public static bool HasEvolution => Robot.Require<CharacterCardsContainer>().GetAbilities()
        .Any(ability => Assets.Load<CardAbilityConfig>(GameTables.Cards).Find(ability.Id)!.IsEvolution);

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
        Pilot.Skill = skill;
        Pilot.PlayUntil(() => robot.IsDead || outcome.Outcome is not null, LandTrial.MostSeconds);
        bool isWon = outcome.Outcome == GameExitType.Win;
        return new(CurrentRun.Record.LocationId!, CurrentRun.Record.RobotLevel, isWon, Clock.Now - start,
            Wave: Spawns.CurrentStageIndex + (isWon || Spawns.HasBoss ? 2 : 1),
            Cards: LeveledCharacter.LevelOfRobot!.Value - 1,
            HasEvolution);
    }
}
