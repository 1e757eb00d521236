/*
 * Checks curves, gradients, splines, noise and eases by evaluating them at chosen times and
 * comparing the results with values worked out by hand or with bounds. No engine runs here, so the
 * tests depend on nothing but their arguments.
 */
namespace Engine.Tests;

public class CurveTests
{
    [Theory]
    [InlineData(-5, 10)]
    [InlineData(1.25f, 12.5f)]
    [InlineData(2, 20)]
    [InlineData(3.5f, 5)]
    [InlineData(99, 0)]
    public void A_linear_curve_joins_its_keys_and_is_constant_outside(float time, float value) =>
        Assert.Equal(value, Curve.Linear((1, 10), (2, 20), (4, 0)).Evaluate(time), 1e-4f);

    /// <summary>
    /// The keys rise steeply, then hardly at all, then steeply again, where a careless smooth curve
    /// would overshoot and dip. Sorting the samples changes nothing if none falls.
    /// </summary>
    [Fact]
    public void A_smooth_curve_through_rising_points_never_falls()
    {
        var curve = Curve.Smooth((0, 0), (0.1f, 0.9f), (0.9f, 0.91f), (1, 5));
        var values = Enumerable.Range(0, 101).Select(i => curve.Evaluate(i / 100f)).ToList();
        Assert.Equal(values.Order(), values);
    }

    [Fact]
    public void A_curve_can_be_authored_as_data()
    {
        const string Text = """{ "Keys": [{ "Time": 1, "Value": 10, "OutTangent": 8 }, { "Time": 2, "Value": 20 }] }""";
        // Half way the values alone give 15. The outgoing slope of 8 adds 8 / 8 = 1, and the
        // missing incoming slope counts as 0.
        Assert.Equal(16, ConfigJson.Read<Curve>(Text, "curve.json").Evaluate(1.5f));
    }

    [Fact]
    public void A_gradient_mixes_colour_and_alpha_between_its_stops()
    {
        var gradient = Gradient.Through((0.5f, Colour.White), (1, Colour.Clear));
        Assert.Equal(Colour.White, gradient.Evaluate(0));
        Assert.Equal(new Colour(0.5f, 0.5f, 0.5f, 0.5f), gradient.Evaluate(0.75f));
        Assert.Equal(Colour.Clear, gradient.Evaluate(2));
    }

    [Fact]
    public void A_spline_is_travelled_at_an_even_pace_however_its_points_are_spaced()
    {
        var spline = Spline.Through(new(0, 0, 0), new(0, 0, 2), new(0, 0, 10));
        // Half of the length of 10 lies at 5; going by the number of points would give the middle
        // one, at 2.
        Assert.Equal(5, spline.Position(0.5f).Z, 0.05f);
        Assert.Equal(new(0, 0, 10), spline.Position(1));
        Assert.Equal(Vector3.Forward, spline.Tangent(1));
    }

    [Fact]
    public void Noise_stays_in_its_range_and_makes_no_jumps()
    {
        var values = Enumerable.Range(-1000, 2000).Select(i => Noise.Perlin(i * 0.01f, 0.3f + i * 0.003f)).ToList();
        // The extremes must also spread, or a constant 0.5 would pass. The samples include
        // negative coordinates.
        Assert.InRange(values.Min(), 0, 0.35f);
        Assert.InRange(values.Max(), 0.65f, 1);
        Assert.All(values.Zip(values.Skip(1)), pair => Assert.Equal(pair.First, pair.Second, 0.02f));
    }

    /// <summary>
    /// OutQuad, for example, gives 1 - 0.5² = 0.75 at half time. OutBack and OutElastic pass 1 on
    /// their way, so a share must not be clamped.
    /// </summary>
    [Theory]
    [InlineData(Ease.InSine, 0.5f, 0.29289f)]
    [InlineData(Ease.OutQuad, 0.5f, 0.75f)]
    [InlineData(Ease.InOutCubic, 0.75f, 0.9375f)]
    [InlineData(Ease.InOutQuart, 0.25f, 0.03125f)]
    [InlineData(Ease.OutCirc, 0.5f, 0.86603f)]
    [InlineData(Ease.OutBack, 0.5f, 1.0877f)]
    [InlineData(Ease.OutElastic, 0.15f, 1.35355f)]
    [InlineData(Ease.OutBounce, 0.5f, 0.76563f)]
    [InlineData(Ease.InBounce, 0.1f, 0.01188f)]
    public void An_ease_has_its_usual_shape(Ease ease, float time, float share) => Assert.Equal(share, ease.At(time), 1e-4f);
}
