namespace Game;

/// <summary>A call, made once whether it is reached or skipped.</summary>
public sealed class CallbackSequenceStage(Action? callback) : ISequenceStage
{
    bool called;

    public float StartTime { get; set; }
    public float EndTime => StartTime;

    public void AddToSequence(Sequence sequence)
    {
        called = false;
        sequence.Call(Complete);
    }

    public void Complete()
    {
        if (called) return;
        called = true;
        callback?.Invoke();
    }
}
