namespace Game;

// The chest beside a land gives one key every few hours.
public sealed partial class LandsManager
{
    /// <summary>Hours until a chest is full again; longer for a player who never has to watch an advertisement for it.</summary>
    public const int ChestCooldownHours = 4, NoAdsChestCooldownHours = 6;

    static readonly AdErrand ChestAd = new("Land Selection", "Collect Chest") { NeedsNetwork = false };

    public static LandChestsModelController Chests => PlayerProfile.GetModelController<LandChestsModelController>();
    static AdModelController Ads => AdErrand.Ads;

    /// <inheritdoc cref="HasGift"/>
    public bool HasGifts => All.Exists(HasGift);

    public TimeSpan ChestCooldown => TimeSpan.FromHours(Ads.GetAdData().HasUnlimitedNoAds ? NoAdsChestCooldownHours : ChestCooldownHours);

    /// <summary>A chest that has no record yet gets one, and is ready.</summary>
    public LandChestSaveData GetLandChestData(string locationId)
    {
        if (Chests.GetLandChests().Find(chest => chest.LocationId == locationId) is { } known) return known;
        var record = new LandChestSaveData { LocationId = locationId };
        Chests.GetLandChests().Add(record);
        Chests.MarkAsDirty();
        return record;
    }

    /// <summary>Zero once it is ready.</summary>
    public TimeSpan GetChestTimeLeft(string locationId)
    {
        var passed = Clock.Utc - GetLandChestData(locationId).LastOpenTime;
        return passed < ChestCooldown ? ChestCooldown - passed : TimeSpan.Zero;
    }

    public bool IsChestReady(string locationId) => GetChestTimeLeft(locationId) == TimeSpan.Zero;

    /// <summary>The first land shows none, and any other only when its robot is won.</summary>
    public bool HasChestOnMap(Land land) => land.LandChest is not null && land != All[0] && IsLandOpen(land)
        && VehicleManager.NewRobotOf(land) == RobotNameType.None;

    /// <summary>Its chest on the map gives a key now, and asks for no gems.</summary>
    public bool HasGift(Land land) =>
        HasChestOnMap(land) && land.LandChest?.CostType != ChestCostType.Gems && IsChestReady(land.LocationId);

    /// <summary>Which of the five chests' pictures it has.</summary>
    public int GetChestIndex(ChestType chestType) => (int)(chestType is >= 0 and < ChestType.None ? chestType : ChestType.Wood);

    /// <summary>Does nothing while the chest is not ready.</summary>
    public void CollectLandChest(string locationId)
    {
        if (Find(locationId) is not { LandChest: { } chest } land || !IsChestReady(locationId)) return;
        var record = GetLandChestData(locationId);
        switch (chest.CostType)
        {
            case ChestCostType.Free:
                OpenChest(record, land);
                break;
            case ChestCostType.Ad:
                CollectForAd(record, land);
                break;
            case ChestCostType.Gems:
                ShowChestDescriptionPopup(land, record).Forget();
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(locationId), chest.CostType, $"Unknown cost of the chest of {locationId}.");
        }
    }

    /// <summary>Gives the key and starts the cooldown. Whatever it costs is paid already.</summary>
    public void OpenChest(LandChestSaveData record, Land land)
    {
        if (land.LandChest is not { } chest) return;
        StartCooldown(record);
        Prizes.Give(new Prize.Keys(chest.ChestType));
        Chests.TriggerLandChestOpened(record.LocationId);
    }

    /// <summary>The popup takes the gems, and only then is the chest opened.</summary>
    public async Task ShowChestDescriptionPopup(Land land, LandChestSaveData record)
    {
        if (land.LandChest is not { } chest) return;
        if ((await GUIManager.ShowPopup(PopupType.ChestDescriptionPopup))?.ToFill<IChestOffer>() is not { } popup) return;
        popup.InitializeRoots(
            chest.Cost, GetChestIndex(chest.ChestType), canBuy: true, () => OpenChest(record, land), isFromLands: true, freeOpen: false);
    }

    static void StartCooldown(LandChestSaveData record)
    {
        record.LastOpenTime = Clock.Utc;
        Chests.MarkAsDirty();
    }

    void CollectForAd(LandChestSaveData record, Land land)
    {
        if (AdErrand.IsRunning) return;

        // Started now, so that the map shows the chest as empty while the advertisement comes up.
        StartCooldown(record);
        ChestAd.Run(this, () => OpenChest(record, land));
    }
}
