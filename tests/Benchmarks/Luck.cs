namespace Benchmarks;

/// <summary>CORVALT_LUCK is added to every seed, to try the balance on battles that it was not tuned on.</summary>
static class Luck
{
    public static readonly int Offset = int.Parse(Environment.GetEnvironmentVariable("CORVALT_LUCK") ?? "0");

    public static Func<EngineOptions, EngineOptions> Of(int seed) => options => options with { Seed = seed + Offset };
}
