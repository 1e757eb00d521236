namespace Game;

/// <summary>A building that a level of the base puts up, and its data.</summary>
[Shared]
public sealed class BuildingContainer
{
    [Dormant] public string Name = "";

    /// <summary>The full name of the template's class, for which the data was made.</summary>
    [Dormant] public string BuildingType = "";

    public Template? BuildingTemplate;

    /// <summary>From the base.</summary>
    public Vector3 Offset;

    public BuildingData BuildingData = new();
}
