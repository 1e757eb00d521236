namespace Game;

/// <summary>The packs of gems. Each can be taken once a day, wherever it stands, and the very first time it is doubled.</summary>
public sealed class GemShelf : Script
{
    /// <summary>Where the gain is reported to come from.</summary>
    public string Source = "";

    /// <summary>One of each for every pack, from the smallest up.</summary>
    public List<GemsOfferGUIElement> Offers = [];

    public List<SceneObject> FirstGrantBadges = [];

    /// <summary>How many packs had been taken when they were laid out. One may be taken in a popup that lies over these.</summary>
    int shownAsTaken;

    public static bool HasPackToTake => Packs.Any(pack => Till.TimeLeft(StoreOffer.Daily(pack.Id)) == TimeSpan.Zero);

    static IReadOnlyList<BalanceConfig.GemPack> Packs => ServiceLocator.GetManager<BalanceManager>().Config.GemPacks;
    static OffersResourceData Taken => PlayerProfile.GetModelController<ShopModelController>().GetGemsOfferData();

    /// <param name="onPress">Comes with the identifier of a pack whose button was pressed.</param>
    public void Initialize(Action<string> onPress)
    {
        foreach (var offer in Offers) offer.OnOfferPress += onPress;
    }

    public async Task Take(string id)
    {
        var pack = Packs.First(pack => pack.Id == id);
        await Till.Purchase(StoreOffer.Daily(id), Give);

        void Give()
        {
            int gems = Taken.HasPurchasedOffers(id) ? pack.Gems : 2 * pack.Gems;
            Taken.AddOffer(id);
            PackGrant.Give(RewardType.Gems, gems, Source);
        }
    }

    protected override void OnActivated() => ShowPacks();

    protected override void OnFrame(float dt)
    {
        if (Taken.PurchasedOffers.Count != shownAsTaken) ShowPacks();
    }

    void ShowPacks()
    {
        shownAsTaken = Taken.PurchasedOffers.Count;
        foreach (var (pack, offer, badge) in Packs.Zip(Offers, FirstGrantBadges))
        {
            badge.Active = !Taken.HasPurchasedOffers(pack.Id);
            offer.Initialize(StoreOffer.Daily(pack.Id), pack.Gems, firstGrant: badge.Active);
        }
    }
}
