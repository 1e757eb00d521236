using Benchmarks;

var all = typeof(IBenchmark).Assembly.GetTypes()
    .Where(type => type.IsClass && type.IsAssignableTo(typeof(IBenchmark)))
    .Select(type => (IBenchmark)Activator.CreateInstance(type)!)
    .OrderBy(benchmark => benchmark.Name)
    .ToList();

if (args.Except(all.Select(benchmark => benchmark.Name)).FirstOrDefault() is { } unknown)
{
    Console.Error.WriteLine($"bench: no benchmark \"{unknown}\"; expected one of {string.Join(", ", all.Select(b => b.Name))}.");
    return 2;
}

var budgets = new Budgets();
foreach (var benchmark in all.Where(benchmark => args.Length == 0 || args.Contains(benchmark.Name)))
{
    Console.WriteLine($"# {benchmark.Name}");
    benchmark.Run(budgets);
}
Console.WriteLine($"{budgets.Held} budgets held, {budgets.Missed} missed");
return budgets.Missed == 0 ? 0 : 1;
