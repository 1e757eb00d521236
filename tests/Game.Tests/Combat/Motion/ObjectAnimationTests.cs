/*
 * Checks that animations run side by side, follow one another, and stop when cancelled. An
 * animation's own Play returns a task and moves nothing by itself; the test's Play and Finish run
 * the clock that drives it.
 */
namespace Game.Tests;

public class ObjectAnimationTests : EngineTest
{
    readonly Transform target = Objects.New("Target").Transform;

    [Fact]
    public void Chunks_run_together_and_the_slowest_ends_the_animation()
    {
        var both = Move(to: 4);
        both.Animations.Add(new DelayAnimationChunk { Duration = 3 });
        var play = both.Play(TestContext.Current.CancellationToken);

        Play(0.5f);
        Assert.Equal(2, target.Position.X, 0.1f);
        Finish(play);
        // The delay of 3 s decides the end, not the group's Duration of 1.
        Assert.Equal(3, Clock.Now, 0.05f);
        both.Reset();
        Assert.Equal(4, target.Position.X);
    }

    [Fact]
    public void A_cancelled_sequence_does_not_start_its_next_animation()
    {
        using var cancellation = new CancellationTokenSource();
        var play = new SequenceAnimation { Animations = [Move(to: 1), Move(to: 10), Move(to: -5)] }.Play(cancellation.Token);
        // The first move ends at 1 s, so the second is about half way to 10 when it is cancelled.
        Play(1.5f);
        cancellation.Cancel();
        Play(3);

        Assert.True(play.IsCanceled);
        // The target stays where the cancellation caught it; the third move would have taken it to
        // -5.
        Assert.Equal(5, target.Position.X, 0.5f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_object_disappears_after_its_animation_unless_that_is_cancelled(bool cancelled)
    {
        using var cancellation = new CancellationTokenSource();
        var shrink = new ScaleAnimation { Target = target, StartScale = 1 };
        var movable = target.Object.Add(new AnimatedMovableObject { DisappearAnimations = new() { Duration = 1, Animations = [shrink] } });
        var leaving = movable.Disappear(cancellation.Token);
        Play(0.5f);
        Assert.Equal(0.5f, target.LocalScale.Y, 0.05f);

        if (cancelled) cancellation.Cancel();
        Play(1);
        // Both values equal the flag: after a cancellation the object stays active and the task is
        // cancelled, otherwise the object is switched off.
        Assert.Equal((cancelled, cancelled), (target.Object.Active, leaving.IsCanceled));
    }

    MultipleAnimations Move(float to) =>
        new() { Duration = 1, Animations = [new MoveAnimation { Target = target, EndPosition = new(to, 0, 0) }] };
}
