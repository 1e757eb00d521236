namespace Harness;

/// <summary>
/// CORVALT_LUCK is added to every seed: no test may depend on its random numbers, and the balance must hold in battles that it was not
/// tuned on.
/// </summary>
public static class Luck
{
    public static readonly int Offset = Tool.Numbers("CORVALT_LUCK", 0)[0];

    public static Func<EngineOptions, EngineOptions> Of(int seed) => options => options with { Seed = seed + Offset };
}
