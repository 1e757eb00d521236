/*
 * Checks a queue of stages that is written into one tween sequence and can be skipped stage by
 * stage, with each callback on the way made once.
 */
namespace Shelf.Tests;

public class SequenceStageTests : EngineTest
{
    [Fact]
    public void A_skip_passes_one_stage_and_makes_each_call_on_the_way_once()
    {
        List<string> calls = [];
        var (first, second, aside) = (Objects.New("First").Transform, Objects.New("Second").Transform, Objects.New("Aside").Transform);
        var queue = new SequenceStageQueue();
        queue.AddStage(new IntervalSequenceStage(5));
        queue.AddStage(new CallbackSequenceStage(() => calls.Add("a")));
        queue.AddStage(new CallbackSequenceStage(() => calls.Add("b")));
        queue.AddStage(new SequenceChunkStage(
            new MultiSequenceStage(first.TweenX(1, 2), second.TweenX(2, 2)),
            new CallbackSequenceStage(() => calls.Add("c")),
            new IntervalSequenceStage(1)));
        queue.AddStage(new IntervalSequenceStage(1));
        queue.AddStage(new MultiSubSequenceStage(Tweens.Sequence().Append(aside.TweenX(3, 0.1f))));
        var sequence = Tweens.Sequence();
        queue.AddToSequence(sequence);

        Play(1);
        // The first interval ends at 5, and the skip lands just behind it at 5.01, so the
        // callbacks waiting at 5 are passed as well.
        queue.Complete(sequence.Elapsed, sequence);
        Assert.Equal(5.01f, sequence.Elapsed, 3);
        Play(0.5f);
        Assert.Equal(["a", "b"], calls);

        queue.Complete(sequence.Elapsed, sequence);
        // The skip before this one took the whole chunk as one stage: 5 + 2 + 1 = 8, so 8.01. A
        // time of 100 lies behind the last stage, so this call moves nothing.
        queue.Complete(100, sequence);
        Assert.Equal(8.01f, sequence.Elapsed, 3);
        Assert.Equal((1, 2, 0), (first.Position.X, second.Position.X, aside.Position.X));
        Play(1.5f);
        Assert.Equal(["a", "b", "c"], calls);
        Assert.Equal(3, aside.Position.X);
    }
}
