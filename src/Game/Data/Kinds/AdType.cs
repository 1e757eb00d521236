namespace Game;

/// <summary>The formats of advertisements.</summary>
public enum AdType
{
    Interstitial = 0, Rewarded = 1,

    // Dormant.
    Banner = 2,
}
