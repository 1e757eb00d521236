using Benchmarks;

// What ./bench runs without a name: together they take a few minutes.
string[] usual = ["start", "profile", "battle", "combat", "crowd", "ui", "popups", "picture", "frames", "hour"];

var all = typeof(IBenchmark).Assembly.GetTypes()
    .Where(type => type.IsClass && type.IsAssignableTo(typeof(IBenchmark)))
    .Select(type => (IBenchmark)Activator.CreateInstance(type)!)
    .ToDictionary(benchmark => benchmark.Name);

if (args.Except(all.Keys).FirstOrDefault() is { } unknown)
{
    Console.Error.WriteLine($"bench: no benchmark \"{unknown}\"; expected one of {string.Join(", ", all.Keys.Order())}.");
    return 2;
}

var budgets = new Budgets();
foreach (string name in args.Length > 0 ? args : usual)
{
    Console.WriteLine($"# {name}");
    all[name].Run(budgets);
}

Console.WriteLine();
foreach (var (topic, finding) in budgets.Summary) Console.WriteLine($"{topic,-16}{finding}");
Console.WriteLine($"{budgets.Held} budgets held, {budgets.Missed} missed");
return budgets.Missed == 0 ? 0 : 1;
