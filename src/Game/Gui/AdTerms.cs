namespace Game;

/// <summary>What the player is told when an advertisement cannot be shown, wherever it was asked for.</summary>
public static class AdTerms
{
    public const string NoNetwork = "ads.noNetwork", NoAd = "ads.noAd";
}
