/*
 * Sets when the no-ads period ends, together with the flag that tells an endless one from a timed
 * one.
 */
namespace Game;

/// <summary>Switches advertisements off, for good or for a while.</summary>
public static class AdExtensions
{
    public static void SetNoAds(this AdModelController ads)
    {
        ads.GetAdData().HasUnlimitedNoAds = true;
        ads.SetExpiredTime(DateTime.MaxValue);
    }

    public static void SetNoAds3H(this AdModelController ads) => SetNoAdsFor(ads, hours: 3);

    public static bool HasInterAds(this AdModelController ads) => !AdModelController.IntersDisabled && ads.HasAds();

    internal static void SetNoAdsFor(AdModelController ads, int hours)
    {
        ads.GetAdData().HasUnlimitedNoAds = false;
        // Counts from now, not from an earlier end: 3 hours set at 10:00 end at 13:00.
        ads.SetExpiredTime(Clock.Utc.AddHours(hours));
    }
}
