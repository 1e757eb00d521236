using Newtonsoft.Json;

namespace Game;

/// <summary>The attempts left and the missions that are open.</summary>
public sealed class EscortModeProgressionData
{
    public int RemainingAttempts;

    /// <summary>From when the next refill is counted. A new player's lies so far back that the first look fills all attempts.</summary>
    public DateTime LastAttemptUpdateTime;

    /// <summary>One for each open mission. The first is open from the start.</summary>
    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public List<EscortGoalSaveData> EscortGoalData = [new()];
}
