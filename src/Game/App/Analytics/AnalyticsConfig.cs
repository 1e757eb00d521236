namespace Game;

/// <summary>How the game names itself to the analytics services.</summary>
[Shared]
public sealed class AnalyticsConfig
{
    public string ProductAnalyticsId = "";
}
