namespace Engine;

/// <summary>A number drawn anew each time from between two. Written as <c>3</c> or <c>(2, 4)</c>.</summary>
public record struct Spread(float Min, float Max)
{
    public static implicit operator Spread(float value) => new(value, value);
    public static implicit operator Spread((float Min, float Max) range) => new(range.Min, range.Max);
    public static Spread operator *(Spread spread, float factor) => new(spread.Min * factor, spread.Max * factor);

    internal readonly float Draw(Random chance) => Min + (Max - Min) * chance.NextSingle();
}
