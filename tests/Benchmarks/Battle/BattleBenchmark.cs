/*
 * Times one step of a CrowdedBattle under three loads and checks its mean time and garbage against
 * budgets. Run takes the loads in turn and has Measure play each in new battles. The figures then
 * go to Budgets, which also keeps a line for the closing summary.
 */
namespace Benchmarks;

/// <summary>One step of the <see cref="CrowdedBattle"/>, without a window.</summary>
sealed class BattleBenchmark : IBenchmark
{
    const int MeasuredSteps = 1200, Rounds = 3;

    /// <summary>Each with the milliseconds that a step may take.</summary>
    static readonly (int Enemies, int Crystals, double Budget)[] Loads =
        [(CrowdedBattle.Enemies, 0, 0.9), (1000, 0, 2.8), (CrowdedBattle.Enemies, 600, 1.1)];

    public string Name => "battle";

    public void Run(Budgets budgets)
    {
        foreach (var (enemies, crystals, budget) in Loads)
        {
            string load = $"{enemies} enemies{(crystals > 0 ? $", {crystals} crystals" : "")} and {CrowdedBattle.Shots} projectiles";
            // The round with the lowest mean counts, as other work on the machine tends only to
            // slow a round. The garbage judged below comes from that same round.
            var step = Enumerable.Range(0, Rounds).Select(_ => Measure(enemies, crystals)).MinBy(timing => timing.Mean)!;
            budgets.AtMost($"{load}, a step", step.Mean, budget, "ms");
            budgets.AtMost("garbage a step", step.BytesPerStep, 1, "bytes");
            budgets.Summary.Add(("Battle", $"{step.Mean:0.0} ms a step with {load} (at most {budget})"));
        }
    }

    static Timing Measure(int enemies, int crystals)
    {
        using var battle = new CrowdedBattle(enemies);
        // Must follow the constructor above, since crystals are laid around the robot of the
        // running battle.
        CrowdedBattle.Scatter(crystals);
        return Timing.Of(battle.ShootAndStep, MeasuredSteps, CrowdedBattle.WarmUpSteps, () => ThreadClock.Milliseconds);
    }
}
