/*
 * Judges measured figures against limits, prints a line for each and counts those held and missed.
 * The three public checks differ only in their comparison and wording; Judge does the rest.
 * Summary is filled by the benchmarks themselves.
 */
namespace Benchmarks;

/// <summary>Prints each figure beside what it must hold.</summary>
sealed class Budgets
{
    public int Held { get; private set; }
    public int Missed { get; private set; }

    /// <summary>The few figures with which a run closes, in plain words.</summary>
    public List<(string Topic, string Finding)> Summary { get; } = [];

    /// <summary>
    /// The limit itself still holds, while NaN fails the comparison and counts as missed.
    /// </summary>
    public void AtMost(string what, double value, double limit, string unit) => Judge(what, value, unit, $"at most {limit}", value <= limit);

    public void AtLeast(string what, double value, double limit, string unit) => Judge(what, value, unit, $"at least {limit}", value >= limit);

    public void Between(string what, double value, double least, double most, string unit) =>
        Judge(what, value, unit, $"{least} to {most}", value >= least && value <= most);

    void Judge(string what, double value, string unit, string budget, bool holds)
    {
        if (holds) Held++;
        else Missed++;
        // The verdict uses the unrounded value: 1.001 against 1 prints as 1 and is still missed.
        Console.WriteLine($"{what}: {value:0.##} {unit} ({budget}){(holds ? "" : " MISSED")}");
    }
}
