/*
 * Runs the benchmarks named on the command line, or the usual ones, against one shared Budgets,
 * and returns 1 if any budget was missed.
 */
using Benchmarks;

// What ./bench runs without a name: together they take a few minutes.
string[] usual = ["start", "profile", "battle", "combat", "crowd", "ui", "popups", "picture", "frames", "hour"];

// A new benchmark needs only a constructor without parameters and a name of its own, as a
// duplicate key throws here.
var all = typeof(IBenchmark).Assembly.GetTypes()
    .Where(type => type.IsClass && type.IsAssignableTo(typeof(IBenchmark)))
    .Select(type => (IBenchmark)Activator.CreateInstance(type)!)
    .ToDictionary(benchmark => benchmark.Name);

return Tool.Run("Measuring", args, () =>
{
    var budgets = new Budgets();
    foreach (string name in args.Choose(all.Keys.Order(), usual))
    {
        Console.WriteLine($"# {name}");
        all[name].Run(budgets);
    }

    Console.WriteLine();
    foreach (var (topic, finding) in budgets.Summary) Console.WriteLine($"{topic,-16}{finding}");
    Console.WriteLine($"{budgets.Held} budgets held, {budgets.Missed} missed");
    return budgets.Missed == 0 ? 0 : 1;
});
