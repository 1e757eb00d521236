using Game;

namespace Benchmarks;

/// <summary>Can a practised player, a few levels above a land, survive its madness? And what does each modifier cost?</summary>
/// <remarks>
/// The modifiers are compared on one land, up to the boss's wave, which has none. The pilot sees in the dark and walks backwards with
/// ease: those two rows show what the land costs by itself. Whole lands are for who comes back to them later: five levels less,
/// and the last ones are won every other time. CORVALT_LANDS="forest city" plays only these.
/// </remarks>
sealed class MadnessBenchmark : IBenchmark
{
    const int Seeds = 4, LevelsAboveModifier = 5, LevelsAboveLand = 10;
    const string Land = "arctic";

    /// <summary>With less there was no fight.</summary>
    const double LeastDamage = 0.4;

    /// <summary>The land that opens madness: nobody has a weaker robot there.</summary>
    const string Gate = "city";

    public string Name => "madness";

    public void Run(Budgets budgets)
    {
        string[] chosen = Tool.Words("CORVALT_LANDS"), lands = chosen.Choose(LandLevels.ByLocation.Keys);
        var modifiers = chosen is [] ? Enum.GetValues<MadnessModifier>().Select(modifier => new Trial(Land, modifier)) : [];
        var jobs =
            from trial in modifiers.Concat(lands.Select(land => new Trial(land, null)))
            from seed in Enumerable.Range(1, Seeds)
            select (Trial: trial, Seed: seed);
        var rows = Workers.Do(this, [.. jobs], job => Play(job.Trial, job.Seed)).ToLookup(done => done.Job.Trial, done => done.Result);
        foreach (var row in rows)
            Console.WriteLine($"{row.Key.Modifier?.ToString() ?? row.Key.Land,-12} {row.Count(run => run.IsSurvived)} of {Seeds} survive, "
                + $"hit for {row.Average(run => run.DamageShare):P0} of the robot's health on the way");
        if (chosen is []) budgets.AtLeast("the hardest modifier is survived", Hardest(isAlone: true), Seeds / 2, $"times of {Seeds}");
        budgets.AtLeast("the hardest land is won", Hardest(isAlone: false), Seeds / 2, $"times of {Seeds}");
        budgets.AtLeast("the easiest land takes", rows.Where(row => row.Key.Modifier is null).Min(row => row.Average(run => run.DamageShare)),
            LeastDamage, "of the robot's health");

        int Hardest(bool isAlone) =>
            rows.Where(row => row.Key.Modifier is not null == isAlone).Min(row => row.Count(run => run.IsSurvived));
    }

    static Ending Play(Trial trial, int seed)
    {
        using var player = new Daredevil(seed);
        return player.Try(trial);
    }

    /// <param name="Modifier">None for the whole battle, with what the land offers.</param>
    sealed record Trial(string Land, MadnessModifier? Modifier);

    sealed record Ending(bool IsSurvived, float DamageShare);

    sealed class Daredevil(int seed) : Player(seed)
    {
        public Ending Try(Trial trial)
        {
            LandLevels.Reach(trial.Land);
            int made = LandLevels.ByLocation[trial.Land];
            int level = trial.Modifier is null
                ? Math.Max(made + LevelsAboveLand, LandLevels.ByLocation[Gate])
                : made + LevelsAboveModifier;
            while (Controller<RobotsModelController>().GetGlobalLevel() < level) Controller<RobotsModelController>().IncreaseRobotLevel();
            if (trial.Modifier is { } modifier)
                Manager<LocationManager>().GetLocation(trial.Land, isMadness: true)!.SetMadnessModifiers([modifier]);
            CurrentRun.Record.MadnessMode = true;
            EnterBattle(trial.Land, LandLevels.RobotFor(trial.Modifier is null ? LandLevels.ByLocation.Keys.Last() : trial.Land));

            float taken = 0;
            var (robot, outcome) = (Robot, Outcome);
            robot.Health!.Hit.Add(hit => taken += hit.Amount / hit.Health.Maximum);
            Pilot.Skill = Skill.Practised;
            Pilot.PlayUntil(() => robot.IsDead || outcome.ExitType is not null
                || (trial.Modifier is not null && MadnessBattle.Acting.Length == 0), LandTrial.MostSeconds);
            return new(!robot.IsDead, taken);
        }
    }
}
