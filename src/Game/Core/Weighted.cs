namespace Game;

/// <summary>Draws in proportion to weights.</summary>
public static class Weighted
{
    /// <summary>The index of the weight on whose share the roll falls; the number of weights when it falls beyond them all.</summary>
    /// <param name="roll">From 0 to below the sum of the weights.</param>
    public static int IndexAt<T>(IReadOnlyList<T> weights, T roll) where T : INumber<T>
    {
        int index = 0;
        while (index < weights.Count && (roll -= weights[index]) >= T.Zero) index++;
        return index;
    }
}
