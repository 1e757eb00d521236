namespace Game;

/// <summary>A pickup on the ground in the run save.</summary>
public struct PickableSaveData : ISavedState
{
    public PickableItemType Type;

    /// <summary>From its <see cref="IStateRestorer"/>.</summary>
    public string Data;

    public readonly string? FindFault() => ISavedState.FaultIn<PickableStateRestorer.SaveData>(Data);
}
