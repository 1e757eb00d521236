namespace Engine;

/// <summary>Chooses how much of the window's size the 3D picture gets, from what the last frames cost.</summary>
/// <param name="budget">Milliseconds that the picture may take.</param>
/// <param name="fewestPixels">A smaller picture is too blurred to be worth its speed.</param>
public sealed class PictureScale(double budget, float fewestPixels)
{
    /// <summary>It grows only if the larger picture would still take less than this part of the budget.</summary>
    const double Comfortable = 0.9;

    /// <summary>What one step leaves of each side.</summary>
    const float Step = 0.9f;

    /// <summary>Frames that are judged together, by their median, so that a hitch changes nothing.</summary>
    const int Sample = 11;

    /// <summary>Samples in a row that must agree before it shrinks, and before it grows: each change can be seen.</summary>
    const int ToShrink = 2, ToGrow = 6;

    readonly double[] costs = new double[Sample];
    int measured, steps, slowSamples, quickSamples;

    /// <summary>The share of each side that is drawn: 1 at most.</summary>
    public float For(int width, int height) => MathF.Min(1, MathF.Max(MathF.Pow(Step, steps), Least(width, height)));

    public void Record(double milliseconds, int width, int height)
    {
        costs[measured++] = milliseconds;
        if (measured < Sample) return;
        measured = 0;
        Array.Sort(costs);

        double load = costs[Sample / 2] / budget;
        slowSamples = load > 1 ? slowSamples + 1 : 0;
        quickSamples = load / (Step * Step) < Comfortable ? quickSamples + 1 : 0;
        if (slowSamples < ToShrink && quickSamples < ToGrow) return;

        steps += load > 1 ? (int)Math.Ceiling(Math.Log(1 / load, Step * Step)) : -1;
        steps = Math.Clamp(steps, 0, Math.Max(0, Maths.CeilToInt(MathF.Log(Least(width, height), Step))));
        slowSamples = quickSamples = 0;
    }

    float Least(int width, int height) => MathF.Sqrt(fewestPixels / width / height);
}
