/*
 * Drives PictureScale with made-up frame costs and watches the size it chooses. Run closes the
 * loop: the size it is given determines the cost it reports, so the scale reacts to its own
 * decisions. State carries over from one Run to the next within a test.
 */
namespace Engine.Tests;

public class PictureScaleTests
{
    readonly PictureScale scale = new(budget: 25, fewestPixels: 320_000);

    [Fact]
    public void It_shrinks_until_the_picture_is_fast_enough_rests_there_and_grows_back()
    {
        Run(frames: 60, fullCost: 60);
        var resting = Run(frames: 200, fullCost: 60).Distinct();
        // The cost at rest must be within the budget of 25 but not needlessly far below it, and
        // the size may not waver.
        Assert.InRange(60 * MathF.Pow(Assert.Single(resting), 2), 18, 25);

        Assert.Equal(1, Run(frames: 600, fullCost: 10)[^1]);
    }

    [Fact]
    public void A_hitch_changes_nothing_and_a_hopeless_machine_still_gets_a_readable_picture()
    {
        Run(frames: 2, fullCost: 900);
        Assert.All(Run(frames: 50, fullCost: 10), size => Assert.Equal(1, size));

        // 320,000 of 1600 * 900 pixels is a share of 0.222, and its root is a size of 0.47.
        Assert.InRange(Run(frames: 100, fullCost: 900)[^1], 0.45f, 0.5f);
    }

    [Fact]
    public void A_load_that_comes_and_goes_does_not_make_the_picture_pump()
    {
        // At a size that fits 60 into the budget, 30 leaves ample room to grow. Growing there
        // would mean shrinking again one turn later.
        float[] sizes = [.. Enumerable.Range(0, 60).SelectMany(second => Run(frames: 33, fullCost: second % 2 == 0 ? 60 : 30))];

        Assert.Single(sizes[100..].Distinct());
    }

    float[] Run(int frames, float fullCost) =>
    [
        .. Enumerable.Range(0, frames).Select(_ =>
        {
            float size = scale.For(1600, 900);
            // Cost goes with the number of pixels, thus with the square of the size.
            scale.Record(fullCost * size * size, 1600, 900);
            return size;
        }),
    ];
}
