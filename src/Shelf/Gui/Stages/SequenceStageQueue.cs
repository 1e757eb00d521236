namespace Game;

/// <summary>Lays a presentation out as stages, so that a skip jumps over one of them and loses no call on the way.</summary>
public sealed class SequenceStageQueue
{
    /// <summary>Seconds by which a jump keeps clear of the border between two stages.</summary>
    internal const float Margin = 0.01f;

    internal List<ISequenceStage> Stages { get; } = [];

    public void AddStage(ISequenceStage stage)
    {
        stage.StartTime = Stages is [.., var last] ? last.EndTime : 0;
        Stages.Add(stage);
    }

    public void AddToSequence(Sequence sequence) => Stages.ForEach(stage => stage.AddToSequence(sequence));

    /// <summary>Skips the stage that plays at that time, if there is one.</summary>
    public void Complete(float elapsedTime, Sequence sequence)
    {
        int playing = Stages.FindIndex(stage => stage.StartTime <= elapsedTime && elapsedTime <= stage.EndTime);
        if (playing < 0) return;

        var skipped = Stages[playing];
        foreach (var call in Stages.Skip(playing + 1).TakeWhile(stage => stage is CallbackSequenceStage).ToList()) call.Complete();
        skipped.Complete();
        sequence.JumpTo(skipped.EndTime + Margin);
        sequence.Play();
    }
}
