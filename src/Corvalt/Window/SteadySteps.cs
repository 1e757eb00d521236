namespace Corvalt;

/// <summary>
/// A monitor shows pictures at an even beat, while the times at which they are begun scatter around it, and motion would judder by
/// that scatter. This evens it out; what a step leaves out is paid back by the next ones, so that no time is lost.
/// </summary>
sealed class SteadySteps
{
    /// <summary>A frame that differs from the usual ones by more than this part of them is no scatter: it is taken as it is.</summary>
    const double Scatter = 0.4;

    /// <summary>The part of the time owed that one step pays back.</summary>
    const double Repayment = 0.1;

    readonly double[] recent = new double[15];
    int count;
    double owed;

    public double Next(double measured)
    {
        recent[count++ % recent.Length] = measured;
        Span<double> sorted = stackalloc double[recent.Length];
        recent.CopyTo(sorted);
        sorted.Sort();
        double usual = sorted[sorted.Length / 2];
        if (Math.Abs(measured - usual) >= usual * Scatter) return measured;

        double step = usual + owed * Repayment;
        owed += measured - step;
        return step;
    }
}
