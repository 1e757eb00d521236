namespace Game;

/// <summary>The periods after which missions are renewed. Files store the numbers.</summary>
public enum UpdateMissionType
{
    Day = 0, Week = 1,

    // Dormant.
    Month = 2,
}
