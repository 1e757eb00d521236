/*
 * Checks the lobby's progress bar, both full and partly filled. View builds one with all its parts
 * and sets it up at level 4 with a maximum of 10. The full bar is tried in two ways, as animations
 * in a plain sequence and as queued stages that are skipped, and both must arrive at the same
 * texts, scales and colours.
 */
namespace Shelf.Tests;

public class ProgressBarViewTests : GameTest
{
    [Theory, InlineData(false), InlineData(true)]
    public void A_full_bar_drains_and_the_badge_becomes_the_next_level(bool skipped)
    {
        var view = View(value: 10);
        // The badge reaches its colour for a full bar over time, so the check waits for that
        // first.
        Play(0.4f);
        Assert.Equal((true, "10/10", view.FullLevelColor), (view.FullRoot!.Active, view.ProgressText.Text, view.FullCurrentLevelRoot!.Colour));

        var (sequence, queue) = (Tweens.Sequence(), new SequenceStageQueue());
        if (skipped)
        {
            view.AddProgressBarStagesToQueue(queue);
            view.AddLevelsStagesToQueue(queue);
            queue.AddToSequence(sequence);
            Play(0.5f);
            // The skip jumps to the end of the running stage, so the new level and the emptied bar
            // show after 0.5 s instead of 1.35 s.
            queue.Complete(sequence.Elapsed, sequence);
        }
        else
        {
            view.AnimateProgressBar(sequence);
            view.AnimateLevels(sequence);
            Play(1.2f);
            // The number changes between 1.2 and 1.35 s; the check at 1.2 s makes sure that it
            // does not change too early.
            Assert.Equal("4", view.CurrentLevelText.Text);
            Play(0.15f);
        }
        Assert.Equal(("5", "0/10"), (view.CurrentLevelText.Text, view.ProgressText.Text));

        Play(1.1f);
        // At the end the current badge, which now reads 5, is back at full size and the next one
        // is shrunk away, so the pair is ready for another rise.
        Assert.Equal((Vector3.One, Vector3.Zero), (view.CurrentLevelRoot.LocalScale, view.NextLevelRoot.LocalScale));
        Assert.Equal(Colour.White, view.FullCurrentLevelRoot.Colour);
    }

    [Fact]
    public void A_bar_that_is_not_full_keeps_its_value_and_rounds_down()
    {
        var view = View(value: 7);
        // A slider value of 7.9 must read as 7, since rounding up would show progress that is not
        // there yet. Animating a bar that is not full must not drain it either.
        view.ProgressBar.Value = 7.9f;
        view.IncreaseProgressBar();
        view.AnimateProgressBar(Tweens.Sequence());
        Play(0.5f);
        Assert.Equal(("7/10", false), (view.ProgressText.Text, view.FullRoot!.Active));
    }

    static ProgressBarView View(int value)
    {
        var view = Node().Add(new ProgressBarView
        {
            UnlockRoot = Node(),
            FullRoot = Node(),
            ProgressBar = Part<Slider>(),
            Fill = Part<Image>(),
            ProgressText = Part<Label>(),
            CurrentLevelRoot = Node().Transform,
            NextLevelRoot = Node().Transform,
            CurrentLevelText = Part<Label>(),
            NotFullCurrentLevelText = Part<Label>(),
            NextLevelText = Part<Label>(),
            LevelAlpha = Part<Image>(),
            NextLevelAlpha = Part<Image>(),
            FullCurrentLevelRoot = Part<Image>(),
        });
        // The view is shown first, then gets its level, then its bar; each test begins from this
        // state.
        view.OnShowScreen();
        view.SetupLevel(4);
        view.SetupProgressBar(10, value);
        return view;

        static SceneObject Node() => Objects.New<UiRect>("Part");
        static T Part<T>() where T : Component, new() => Node().Add(new T());
    }
}
