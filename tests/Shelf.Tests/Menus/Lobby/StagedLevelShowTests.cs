/*
 * Checks that a staged show can be skipped in steps, and that starting another show first brings
 * the running one to its end.
 */
namespace Shelf.Tests;

public class StagedLevelShowTests : GameTest
{
    [Fact]
    public void A_press_skips_one_stage_and_the_next_show_ends_one_that_still_runs()
    {
        List<string> seen = [];
        var show = StagedLevelShow.Build().Require<StagedLevelShow>();
        show.Play(() => seen.Add("first"), new IntervalSequenceStage(5), Call("glow"), new IntervalSequenceStage(5));
        Play(1);
        Assert.True(show.SkipButton.Active);

        // The skip ends the first interval, so "glow" is called, but the second interval still
        // runs and "first" has to wait.
        show.OnSkipButtonClicked();
        Play(1);
        Assert.Equal(["glow"], seen);

        show.Play(() => seen.Add("second"), Call("more"));
        Play(0.1f);
        // The new Play finishes the old show, so "first" comes before anything of the new one.
        Assert.Equal(["glow", "first", "more", "second"], seen);
        Assert.False(show.SkipButton.Active);

        CallbackSequenceStage Call(string what) => new(() => seen.Add(what));
    }
}
