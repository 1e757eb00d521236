/*
 * Plays new players through the tutorial, lets some go on for hours, and holds their defeats
 * against budgets. Each job runs a Follower of its own and yields an Evening, whose battles are in
 * the order played. The first two battles are judged per Learner; the longer evenings are then
 * printed and judged together.
 */
namespace Benchmarks;

/// <summary>Does the game itself lead a new player to what makes him stronger? Plays <see cref="Evening"/>s.</summary>
/// <remarks>
/// CORVALT_RUNS="40 10" says how many of each <see cref="Learner"/> play the tutorial, and how many of them all go on for CORVALT_HOURS.
/// </remarks>
sealed class EveningBenchmark : IBenchmark
{
    public string Name => "evening";

    public void Run(Budgets budgets)
    {
        int[] runs = Tool.Numbers("CORVALT_RUNS", 40, 10);
        double hours = Tool.Numbers("CORVALT_HOURS", 2.0)[0];
        // The seed is the outer loop, so neighbouring jobs differ in learner and any first few
        // hold a nearly even mix.
        var players =
            from seed in Enumerable.Range(1, runs[0])
            from learner in Enum.GetValues<Learner>()
            select (Learner: learner, Seed: seed);
        // With 10 long runs, indexes 0 to 9 get the hours: seeds 1 to 3 with all three learners,
        // and seed 4 with Slow. The others get 0, which still plays the tutorial to its end.
        var jobs = players.Select((player, i) => (player.Learner, player.Seed, Hours: i < runs.ElementAtOrDefault(1) ? hours : 0));
        var evenings = Workers.Do(this, [.. jobs], job =>
        {
            using var player = new Follower(job.Learner, job.Seed);
            return player.PlayFor(job.Hours);
        }).ConvertAll(done => done.Result);

        foreach (var (learner, first, second) in new[] { (Learner.Slow, 1, 2), (Learner.Middling, 1, 1), (Learner.Practised, 0.3, 0.3) })
        {
            var played = evenings.FindAll(evening => evening.Learner == learner);
            // Average would throw on an empty list.
            if (played.Count == 0) continue;
            budgets.AtMost($"{learner}: the first battle takes", played.Average(evening => evening.Battles[0].Falls), first, "falls");
            budgets.AtMost($"{learner}: the second", played.Average(evening => evening.Battles[1].Falls), second, "falls");
            if (learner != Learner.Middling) continue;
            budgets.AtLeast("who never fall in it", 100.0 * played.Count(evening => evening.Battles[1].Falls == 0) / played.Count, 33, "%");
            // A battle without a boss time counts as 0 s in the median.
            budgets.AtMost("its boss stands for", LandReport.Median(played.Select(evening => evening.Battles[1].BossSeconds ?? 0)), 75, "s");
        }

        // More than two battles means that he played on after the tutorial.
        var whole = evenings.FindAll(evening => evening.Battles.Count > 2);
        if (whole.Count == 0) return;
        foreach (var (learner, battles) in whole)
        {
            var robots = battles.Select(battle => battle.Robot).Distinct();
            Console.WriteLine($"{learner}: {battles.Count(battle => !battle.IsWon)} of {battles.Count} lost, {Career.RowOfDefeats(battles)} in a row; "
                + $"to {battles[^1].Outing} with {string.Join(", ", robots)} at level {battles[^1].RobotLevel}; "
                + $"had up to {battles.Max(battle => battle.Coins)} coins");
        }
        budgets.AtMost($"defeats in {hours} hours", whole.Average(evening => evening.Battles.Count(battle => !battle.IsWon)), 16, "battles");
        // The worst single evening decides here, not the average as above.
        budgets.AtMost("the longest row of defeats", whole.Max(evening => Career.RowOfDefeats(evening.Battles)), 8, "battles");
    }
}
