namespace Game;

/// <summary>A chest that stands on the field, in the run save.</summary>
public struct FieldLootSaveData
{
    /// <summary>When the window that brought it began, on the timeline's clock: it says what is inside.</summary>
    public float WindowStart;

    public Vector3 Position;
}
