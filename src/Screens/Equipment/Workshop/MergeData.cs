namespace Screens;

/// <summary>Whether none, some or all of the ring's slots are filled.</summary>
public enum MergeState { Empty = 0, Initialized = 1, Filled = 2 }

/// <summary>How far the choice of items has come, and what the item in the first slot asks of the others.</summary>
public sealed class MergeData
{
    public MergeState State;
    public RarityType RarityType;
    public EquipmentType EquipmentType;

    /// <summary>Empty in the forge, which takes different items.</summary>
    public string EquipmentId = "";
}
