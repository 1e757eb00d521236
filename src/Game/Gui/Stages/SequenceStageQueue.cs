namespace Game;

/// <summary>Lays a presentation out as stages, so that a skip jumps over one of them and loses no call on the way.</summary>
public sealed class SequenceStageQueue
{
    /// <summary>Seconds by which a jump keeps clear of the border between two stages.</summary>
    internal const float Margin = 0.01f;

    readonly List<ISequenceStage> stages = [];

    public void AddStage(ISequenceStage stage)
    {
        stage.StartTime = stages is [.., var last] ? last.EndTime : 0;
        stages.Add(stage);
    }

    public void AddToSequence(Sequence sequence) => stages.ForEach(stage => stage.AddToSequence(sequence));

    /// <summary>Skips the stage that plays at that time, if there is one.</summary>
    public void Complete(float elapsedTime, Sequence sequence)
    {
        int playing = stages.FindIndex(stage => stage.StartTime <= elapsedTime && elapsedTime <= stage.EndTime);
        if (playing < 0) return;

        var skipped = stages[playing];
        foreach (var call in stages.Skip(playing + 1).TakeWhile(stage => stage is CallbackSequenceStage).ToList()) call.Complete();
        skipped.Complete();
        sequence.JumpTo(skipped.EndTime + Margin);
        sequence.Play();
    }

    public void Clear() => stages.Clear();
}
