using System.Text.Json.Serialization;
using Game;

namespace Benchmarks;

/// <summary>The three who are compared: one steps out of red ground and shots, one only runs round the crowd, one stands.</summary>
enum Style { Dodges, Circles, Stands }

/// <summary>One battle of a practised player who has just reached the land.</summary>
/// <param name="Robot">None for the one with which players come there.</param>
sealed record LandTrial(string Land, Style Style, int Seed, RobotNameType Robot = RobotNameType.None)
{
    /// <summary>A battle that lasts longer waits for something that will never come.</summary>
    public const float MostSeconds = 900;

    public bool IsBare { get; init; }

    /// <summary>What the player has beyond that.</summary>
    [JsonIgnore]
    public Action Prepare { get; init; } = () => { };

    public RunLog Play()
    {
        using var player = new Veteran(Seed);
        return player.Try(this);
    }

    sealed class Veteran(int seed) : Player(seed)
    {
        public RunLog Try(LandTrial trial)
        {
            // As most players have it: the pilot sees no more than the picture shows.
            Screen.Resize(SampleVisit.Wide.Width, SampleVisit.Wide.Height);
            LandLevels.Reach(trial.Land, trial.IsBare);
            trial.Prepare();
            EnterBattle(trial.Land, trial.Robot == RobotNameType.None ? LandLevels.RobotFor(trial.Land) : trial.Robot);
            Pilot.Skill = trial.Style == Style.Circles ? Skill.Heedless : Skill.Practised;
            Pilot.Steers = trial.Style != Style.Stands;
            var (recorder, outcome) = (new RunRecorder(), Outcome);
            Pilot.PlayUntil(() =>
            {
                recorder.Watch();
                return outcome.ExitType is not null || recorder.Log.Seconds > MostSeconds || (!Pilot.Steers && !recorder.Log.IsWon);
            }, 2 * MostSeconds);
            return recorder.Log;
        }
    }
}
