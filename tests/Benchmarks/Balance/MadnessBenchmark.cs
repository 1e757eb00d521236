using Game;

namespace Benchmarks;

/// <summary>Can a practised player, a few levels above a land, survive each modifier of madness there? And what does it cost?</summary>
/// <remarks>The pilot sees in the dark and walks backwards with ease: those two rows show what the land costs by itself.</remarks>
sealed class MadnessBenchmark : IBenchmark
{
    const int Seeds = 4, LevelsAbove = 5;
    const string Land = "arctic";

    public string Name => "madness";

    public void Run(Budgets budgets)
    {
        var jobs = Enum.GetValues<MadnessModifier>()
            .SelectMany(_ => Enumerable.Range(1, Seeds), (modifier, seed) => (Modifier: modifier, Seed: seed)).ToList();
        var rows = Workers.Do(this, jobs, job => Play(job.Modifier, job.Seed))
            .GroupBy(done => done.Job.Modifier, done => done.Result).ToList();
        foreach (var row in rows)
            Console.WriteLine($"{row.Key,-12} {row.Count(trial => trial.IsSurvived)} of {Seeds} reach the boss's wave, "
                + $"hit for {row.Average(trial => trial.DamageShare):P0} of the robot's health on the way");
        budgets.AtLeast("the hardest is survived", rows.Min(row => row.Count(trial => trial.IsSurvived)), Seeds / 2, $"times of {Seeds}");
    }

    static Trial Play(MadnessModifier modifier, int seed)
    {
        using var player = new Daredevil(seed);
        return player.Try(modifier);
    }

    sealed record Trial(bool IsSurvived, float DamageShare);

    sealed class Daredevil(int seed) : Player(seed)
    {
        public Trial Try(MadnessModifier modifier)
        {
            LandLevels.Reach(Land);
            for (int level = 0; level < LevelsAbove; level++) Controller<RobotsModelController>().IncreaseRobotLevel();
            Manager<LocationManager>().GetLocation(Land, isMadness: true)!.SetMadnessModifiers([modifier]);
            CurrentRun.Record.MadnessMode = true;
            EnterBattle(Land);

            float taken = 0;
            Robot.Health!.Hit.Add(health => taken += health.LastDamage / health.Maximum);
            Pilot.Skill = Skill.Practised;
            Pilot.PlayUntil(() => Robot.IsDead || MadnessBattle.Acting.Length == 0);
            return new(!Robot.IsDead, taken);
        }
    }
}
