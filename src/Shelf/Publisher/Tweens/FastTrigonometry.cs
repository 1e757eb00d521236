namespace OrvennaGames.PlexaCore;

/// <summary>A sine made of parabolas: a few multiplications, and never off by more than 0.0011.</summary>
public static class FastTrigonometry
{
    public const float Pi = 3.1415927f, PIHalf = 1.5707964f, PITwice = 6.2831855f;

    const float FourByPi = 1.2732395f, FourByPiSquared = 0.40528473f, Refinement = 0.225f;

    public static float Sin(float x)
    {
        x = MathF.IEEERemainder(x, PITwice);
        float y = FourByPi * x - FourByPiSquared * x * MathF.Abs(x);
        return y + Refinement * (y * MathF.Abs(y) - y);
    }

    public static float Cos(float x) => Sin(x + PIHalf);
}
