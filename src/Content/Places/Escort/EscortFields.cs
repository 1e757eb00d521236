namespace Content;

/// <summary>The fields of the escort missions: each has the look of a land, and a plan made round a road.</summary>
public static class EscortFields
{
    /// <summary>By the id of the location.</summary>
    public static readonly Dictionary<string, Func<LandLook>> Looks = new()
    {
        ["escort-1"] = () => WoodlandRoad.Noon,
        ["escort-2"] = () => CaravanRoad.Noon,
        ["escort-3"] = () => ProcessionRoad.Moonlit,
        ["escort-4"] = () => IceRoad.Snowfall,
        ["escort-5"] = () => OreRun.Embers,
        ["escort-6"] = () => Downtown.Evening,
    };
}
