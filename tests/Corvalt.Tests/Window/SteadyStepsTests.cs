/*
 * Feeds SteadySteps uneven frame times and checks that it smooths them, passes a long hitch
 * through and keeps the total time.
 */
namespace Corvalt.Tests;

public class SteadyStepsTests
{
    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void Scatter_around_the_monitors_beat_is_evened_out_and_a_hitch_is_taken_whole_without_losing_time(int rate)
    {
        const int Frames = 600, Hitch = 300, Settled = 30;
        var (chance, beat, steady) = (new Random(1), 1.0 / rate, new SteadySteps());
        // Frames begin up to a fifth of a beat late. After frame 300 five beats are added, so that
        // step lasts about six, or 0.1 seconds at 60 Hz.
        double[] begun = [.. Enumerable.Range(0, Frames).Select(i => beat * (i + (i > Hitch ? 5 : 0) + chance.NextDouble() * 0.2))];
        double[] measured = [.. begun.Skip(1).Zip(begun, (later, earlier) => later - earlier)];

        double[] steps = [.. measured.Select(steady.Next)];

        Assert.Equal(measured[Hitch], steps[Hitch]);
        Assert.Equal(measured.Sum(), steps.Sum(), tolerance: beat);
        Assert.True(Judder(steps) < Judder(measured) / 2.5, $"{Judder(steps)} against {Judder(measured)}");

        double Judder(double[] all) => all[Settled..Hitch].Average(step => Math.Abs(step - beat));
    }
}
