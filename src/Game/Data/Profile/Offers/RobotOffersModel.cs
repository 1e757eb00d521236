namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The robots' special offers, which turn at local midnight. Unlike the rest of the profile, its times are local.</summary>
public sealed class RobotOffersModel : Model
{
    public List<RobotOfferData> OffersData = [];
    [EndsWait(hours: 24)] public DateTime GlobalTimerEndTime;

    /// <summary>The latest time that the offers believed.</summary>
    public DateTime LastKnownTime;
}
