namespace Game;

/// <summary>The boundary before a wave.</summary>
public sealed class WaveData : IHasWaveType
{
    /// <summary>When the wave before it ends.</summary>
    public double EndTime;

    public WaveType WaveType;

    /// <summary>No result is shown before this wave.</summary>
    public bool NeedSkip;

    public WaveType Type => WaveType;
}

public enum WaveType { Default = 0, Boss = 1 }

public interface IHasWaveType
{
    WaveType Type { get; }
}
