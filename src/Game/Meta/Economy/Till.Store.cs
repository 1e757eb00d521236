namespace Game;

/// <summary>Something that a store would sell for money. Here it is free, so a period bounds it instead of a price.</summary>
/// <param name="Days">Local calendar days from one grant to the next; 0 for an offer whose own feature lets it be taken once.</param>
public readonly record struct StoreOffer(string Id, int Days)
{
    public static StoreOffer Once(string id) => new(id, 0);
    public static StoreOffer Daily(string id) => new(id, 1);
    public static StoreOffer Weekly(string id) => new(id, 7);
}

// The seam where a store would stand.
public static partial class Till
{
    /// <summary>Zero when it can be taken.</summary>
    public static TimeSpan TimeLeft(StoreOffer offer)
    {
        if (offer.Days == 0) return TimeSpan.Zero;
        var left = OpeningOf(offer) - Clock.Local;
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    /// <summary>The local date from which it can be taken.</summary>
    public static DateTime OpeningOf(StoreOffer offer) => CustomPlayerPrefs.GetDateTime(DateKey(offer)).Date.AddDays(offer.Days);

    /// <summary>Whether it was granted: not within its period, nor without a network, of which the player is told.</summary>
    /// <param name="grant">Gives what is offered. The gain and its date are saved together.</param>
    public static Task<bool> Purchase(StoreOffer offer, Action grant)
    {
        if (TimeLeft(offer) > TimeSpan.Zero) return Task.FromResult(false);
        if (!App.NetworkReachable)
        {
            GUIManager.ShowPopupOnce(PopupType.ErrorNetworkPopup);
            return Task.FromResult(false);
        }
        CustomPlayerPrefs.SetDateTime(DateKey(offer), Clock.Local.Date);
        Take(grant);
        return Task.FromResult(true);
    }

    /// <summary>For an offer that needs no network, and whose own feature lets it be taken once.</summary>
    public static void Take(Action grant)
    {
        grant();
        PlayerProfile.SaveSoon();
    }

    static string DateKey(StoreOffer offer) => $"store_last_grant_{offer.Id}";
}
