/*
 * Kinds of stage for a SequenceStageQueue. The queue sets StartTime when a stage is added, and
 * EndTime follows from it, which places the next stage. AddToSequence then puts the content on the
 * main sequence, and Complete brings it to its end on a skip.
 */
namespace Game;

/// <summary>A pause.</summary>
public sealed class IntervalSequenceStage(float duration) : ISequenceStage
{
    Sequence? owner;

    public float StartTime { get; set; }
    public float EndTime => StartTime + duration;

    public void AddToSequence(Sequence sequence) => owner = sequence.Wait(duration);

    public void Complete()
    {
        // Does nothing before the pause is on a sequence, or while the sequence is outside it, so
        // that completing a whole chunk cannot pull time back to a pause already over.
        if (owner is null || owner.Elapsed < StartTime || owner.Elapsed > EndTime) return;
        owner.JumpTo(EndTime - SequenceStageQueue.Margin);
        owner.Play();
    }
}

/// <summary>Tweens that start together. The stage is as long as the first.</summary>
public sealed class MultiSequenceStage(params IReadOnlyList<Tween> tweens) : ISequenceStage
{
    public float StartTime { get; set; }
    public float EndTime => StartTime + (tweens is [var first, ..] ? first.Duration : 0);

    public void AddToSequence(Sequence sequence)
    {
        if (tweens is [var first, ..]) sequence.Append(first);
        foreach (var tween in tweens.Skip(1)) sequence.Join(tween);
    }

    public void Complete()
    {
        foreach (var tween in tweens) tween.Complete();
    }
}

/// <summary>Stages that follow each other and are skipped as one.</summary>
public sealed class SequenceChunkStage(params IReadOnlyList<ISequenceStage> stages) : ISequenceStage
{
    public float StartTime
    {
        get;
        set
        {
            field = value;
            // Each start needs the end of the stage before, hence the order: from 2, pauses of 1.5
            // and 0.5 start at 2 and 3.5, and the chunk ends at 4.
            for (int i = 0; i < stages.Count; i++) stages[i].StartTime = i == 0 ? value : stages[i - 1].EndTime;
        }
    }

    public float EndTime => stages is [.., var last] ? last.EndTime : StartTime;

    public void AddToSequence(Sequence sequence)
    {
        foreach (var stage in stages) stage.AddToSequence(sequence);
    }

    public void Complete()
    {
        foreach (var stage in stages) stage.Complete();
    }
}

/// <summary>Sets off sequences that run on beside the main one.</summary>
public sealed class MultiSubSequenceStage(params IReadOnlyList<Sequence> sequences) : ISequenceStage
{
    public float StartTime { get; set; }
    public float EndTime => StartTime;

    public void AddToSequence(Sequence sequence)
    {
        foreach (var other in sequences)
        {
            // Held until the main sequence reaches the call below, which starts it without making
            // the main one wait.
            other.Pause();
            sequence.Call(other.Play);
        }
    }

    public void Complete()
    {
        foreach (var other in sequences) other.Complete();
    }
}
