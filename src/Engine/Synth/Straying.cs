namespace Engine;

static class Straying
{
    /// <summary>A factor that differs from 1 by at most that share.</summary>
    public static float Stray(this Random random, float share) => 1 + share * (2 * random.NextSingle() - 1);
}
