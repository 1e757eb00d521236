namespace Game;

/// <summary>The bonus that adds to each day of the calendar.</summary>
public sealed class DailyBonusModel : Model
{
    public DailyBonusData Data = new();
}

/// <summary>Whether the player owns the bonus, and since when.</summary>
public sealed class DailyBonusData
{
    public bool HasDailyBonusCalendar;
    [Dormant] public DateTime PurchaseDate;
    public bool IsActive;
}

/// <summary>Keeps the bonus until the last day of the calendar is collected.</summary>
public sealed class DailyBonusModelController : ModelController<DailyBonusModel>, IPostInitializable
{
    public Signal OnDailyBonusStateChanged { get; } = new();

    static MonthRewardsModelController Calendar => PlayerProfile.GetModelController<MonthRewardsModelController>();

    public bool HasDailyBonusCalendar() => Model.Data is { HasDailyBonusCalendar: true, IsActive: true };

    /// <summary>Without an event.</summary>
    public void ActivateDailyBonus()
    {
        Model.Data.HasDailyBonusCalendar = Model.Data.IsActive = true;
        Model.Data.PurchaseDate = Clock.Utc;
        MarkAsDirty();
    }

    public void SetActive(bool active)
    {
        Model.Data.IsActive = active;
        MarkAsDirty();
        OnDailyBonusStateChanged.Raise();
    }

    public Task PostInitializeAsync()
    {
        Calendar.OnAllRewardsCollected.Add(End);
        return Task.CompletedTask;
    }

    public override void Deinitialize() => Calendar.OnAllRewardsCollected.Remove(End);

    void End()
    {
        Model.Data.HasDailyBonusCalendar = false;
        SetActive(false);
    }
}
