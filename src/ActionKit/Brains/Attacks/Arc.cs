namespace ActionKit;

/// <summary>The parabola of a leap or a throw.</summary>
static class Arc
{
    /// <summary>The share of its greatest height that something thrown has at this share of its flight.</summary>
    public static float HeightAt(float share) => 4 * share * (1 - share);
}
