namespace Engine;

/// <summary>Chooses how much of the window's size the 3D picture gets, from what the last frames cost.</summary>
public sealed class PictureScale
{
    /// <summary>Milliseconds of a thirtieth of a second that the picture may take; the game and the UI need the rest.</summary>
    const double Budget = 25;
    /// <summary>It grows only if the larger picture would still take less than this part of the budget.</summary>
    const double Comfortable = 0.9;
    /// <summary>Of each side, for one step.</summary>
    const float Step = 0.9f;
    /// <summary>A picture of fewer pixels is too blurred to be worth its speed.</summary>
    const float FewestPixels = 320_000;
    /// <summary>Frames that are judged together, by their median, so that a hitch changes nothing.</summary>
    const int Sample = 11;

    readonly double[] costs = new double[Sample];
    int measured, steps;

    /// <summary>Of each side: 1 at most.</summary>
    public float For(int width, int height) => MathF.Min(1, MathF.Max(MathF.Pow(Step, steps), Least(width, height)));

    public void Record(double milliseconds, int width, int height)
    {
        costs[measured++] = milliseconds;
        if (measured < Sample) return;
        measured = 0;
        Array.Sort(costs);

        double load = costs[Sample / 2] / Budget;
        if (load > 1) steps += (int)Math.Ceiling(Math.Log(1 / load, Step * Step));
        else if (load / (Step * Step) < Comfortable) steps--;
        steps = Math.Clamp(steps, 0, Math.Max(0, Maths.CeilToInt(MathF.Log(Least(width, height), Step))));
    }

    static float Least(int width, int height) => MathF.Sqrt(FewestPixels / width / height);
}
