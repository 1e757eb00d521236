namespace Game;

/// <summary>The robots' special offers, which turn at local midnight. Unlike the rest of the profile, its times are local.</summary>
public sealed class RobotOffersModel : Model
{
    public List<RobotOfferData> OffersData = [];
    [EndsWait(hours: 24)] public DateTime GlobalTimerEndTime;

    /// <summary>The latest time that the offers believed.</summary>
    public DateTime LastKnownTime;
}

/// <summary>How far the player has come along the chain of one robot's offer.</summary>
public sealed class RobotOfferData
{
    public RobotNameType RobotType;
    public int ReceivedRewardsCount;

    /// <summary>All offers end together.</summary>
    [EndsWait(hours: 24 * 30), Dormant] public DateTime EndTime;

    public bool IsRewardCollected(int rewardIndex) => rewardIndex < ReceivedRewardsCount;
}

/// <summary>Keeps the robots' offers and their daily timer, which gains nothing from a journey to a zone with an earlier day.</summary>
public sealed class RobotOffersModelController : ModelController<RobotOffersModel>
{
    /// <summary>How far the local time may go back and still be believed.</summary>
    static readonly TimeSpan Tolerance = TimeSpan.FromMinutes(1);

    /// <summary>How far the offers' time moves on with each question while the local time is not believed.</summary>
    static readonly TimeSpan Creep = TimeSpan.FromSeconds(1);

    readonly Dictionary<RobotNameType, RobotOfferData> known = [];

    public List<RobotOfferData> GetRobotOffers() => Model.OffersData;

    public RobotOfferData GetRobotOffer(RobotNameType robotType) => GetOrAdd(robotType, known, Model.OffersData,
        static (key, offer) => offer.RobotType == key, static key => new() { RobotType = key });

    /// <summary>Takes the next step of the robot's chain. The caller grants it.</summary>
    public void CollectReward(RobotNameType robotType)
    {
        GetRobotOffer(robotType).ReceivedRewardsCount++;
        MarkAsDirty();
    }

    public void ResetAllRobotsRewards()
    {
        foreach (var offer in Model.OffersData) offer.ReceivedRewardsCount = 0;
        MarkAsDirty();
    }

    /// <summary>The day of the offers, which another zone does not repeat.</summary>
    public DateOnly Today => DateOnly.FromDateTime(ValidatedTime());

    public bool IsGlobalTimerInitialized() => Model.GlobalTimerEndTime != DateTime.MinValue;

    /// <summary>Also true for one that was never started.</summary>
    public bool IsGlobalTimerExpired() => GetGlobalRemainingTime() <= TimeSpan.Zero;

    /// <summary>Negative once it has expired.</summary>
    public TimeSpan GetGlobalRemainingTime() => IsGlobalTimerInitialized() ? Model.GlobalTimerEndTime - ValidatedTime() : TimeSpan.Zero;

    /// <summary>It runs until the next midnight.</summary>
    public void StartGlobalTimer() => Set(ref Model.GlobalTimerEndTime, ValidatedTime().Date.AddDays(1));

    DateTime ValidatedTime()
    {
        DateTime now = Clock.Local, last = Model.LastKnownTime;
        Set(ref Model.LastKnownTime, last - now > Tolerance ? last + Creep : now);
        return Model.LastKnownTime;
    }
}
