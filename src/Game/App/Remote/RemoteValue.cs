namespace Game;

/// <summary>A remote value: text, which its reader takes as the type that it expects.</summary>
public readonly record struct RemoteValue(string StringValue)
{
    /// <exception cref="FormatException">It is neither true nor false.</exception>
    public bool BooleanValue => bool.Parse(StringValue);

    /// <exception cref="FormatException">It is no number.</exception>
    public double DoubleValue => double.Parse(StringValue);
}
