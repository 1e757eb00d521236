namespace Benchmarks;

/// <summary>Is found and run by <c>./bench name</c>.</summary>
interface IBenchmark
{
    string Name { get; }

    void Run(Budgets budgets);
}
