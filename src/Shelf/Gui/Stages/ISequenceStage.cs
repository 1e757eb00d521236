namespace Game;

/// <summary>A stretch of a long presentation, which a skip can bring to its end. Times are seconds of the main sequence.</summary>
public interface ISequenceStage
{
    float StartTime { get; set; }
    float EndTime { get; }

    void AddToSequence(Sequence sequence);
    void Complete();
}
