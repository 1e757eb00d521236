namespace Game;

/// <summary>Shows banners. The game has no unit for any.</summary>
public interface IBannerMediation
{
    void ShowBanner(string unit);
    void HideBanner(string unit);
}

/// <summary>Remembers the banner that was asked for, which has no picture.</summary>
public sealed class PlaceholderBanners : Script, IBannerMediation
{
    public string? ShownBanner { get; private set; }

    public void ShowBanner(string unit) => ShownBanner = unit;

    public void HideBanner(string unit)
    {
        if (ShownBanner == unit) ShownBanner = null;
    }
}

/// <summary>The manager's calls for banners; their mediation stands beside it.</summary>
public static class Banners
{
    const string BannerUnit = "";

    extension(AdsManager ads)
    {
        public void ShowBannerAd() => ads.Require<IBannerMediation>().ShowBanner(BannerUnit);
        public void HideBannerAd() => ads.Require<IBannerMediation>().HideBanner(BannerUnit);
    }
}
