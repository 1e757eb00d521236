namespace Benchmarks;

/// <summary>One step of the <see cref="CrowdedBattle"/>, without a window.</summary>
sealed class BattleBenchmark : IBenchmark
{
    const int MeasuredSteps = 1200, Rounds = 3;

    public string Name => "battle";

    public void Run(Budgets budgets)
    {
        string crowd = $"{CrowdedBattle.Enemies} enemies and {CrowdedBattle.Shots} projectiles";
        var step = Enumerable.Range(0, Rounds).Select(_ => Measure()).MinBy(timing => timing.Mean)!;
        budgets.AtMost($"{crowd}, a step", step.Mean, 4, "ms");
        budgets.AtMost("garbage a step", step.BytesPerStep, 1, "bytes");
        budgets.Summary.Add(("Battle", $"{step.Mean:0.0} ms a step with {crowd} (at most 4)"));
    }

    static Timing Measure()
    {
        using var battle = new CrowdedBattle();
        return Timing.Of(battle.ShootAndStep, MeasuredSteps, CrowdedBattle.WarmUpSteps);
    }
}
