namespace Game;

/// <summary>Whether none, some or all of the ring's slots are filled.</summary>
public enum MergeState { Empty = 0, Initialized = 1, Filled = 2 }

/// <summary>How far the choice of items for a merge has come.</summary>
public sealed class MergeData
{
    public MergeState State;
}
