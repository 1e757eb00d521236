using Newtonsoft.Json;

namespace Game;

/// <summary>The lands that are open, in the order of the map. The first is open from the start.</summary>
public sealed class LandsSaveData
{
    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public List<Land> Lands = [new()];
}

/// <summary>Which battles of an open land were won.</summary>
public sealed class Land
{
    public bool Completed;
    public bool MadnessCompleted;
}
