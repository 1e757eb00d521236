using Newtonsoft.Json;

namespace Game;

// What went wrong with loading, until the player has read of it. The preferences keep it, since the save that replaces a lost file
// also hides the loss from the next start.
public sealed partial class PlayerProfile
{
    const string UntoldKey = "UntoldIncidents";

    /// <summary>Also those of a start that was closed too soon.</summary>
    public static List<LoadIncident> LoadIncidents
    {
        get
        {
            try
            {
                return ProfileJson.Read<List<LoadIncident>>(CustomPlayerPrefs.GetString(UntoldKey)) ?? [];
            }
            catch (JsonException)
            {
                return [];
            }
        }
    }

    internal static void AddIncidents(params List<LoadIncident> incidents)
    {
        if (incidents.Count > 0) CustomPlayerPrefs.SetString(UntoldKey, ProfileJson.Write(LoadIncidents.Concat(incidents)));
    }

    internal static void ForgetIncidents() => CustomPlayerPrefs.DeleteKey(UntoldKey);
}
