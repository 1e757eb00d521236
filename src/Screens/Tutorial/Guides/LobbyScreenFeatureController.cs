using static Screens.FeatureTutorialExtensions;

namespace Screens;

/// <summary>Shows the way from the lobby to a feature that is still to be guided.</summary>
public sealed class LobbyScreenFeatureController(SingleSpotTouchBlocker touchBlocker, Button talents, Button equipment)
    : FeatureTutorialController(touchBlocker)
{
    /// <summary>Real seconds to read a battle's pay, and for a new level to be announced, which then lies over the lobby.</summary>
    const float GreetingDelay = 1.7f;

    FeatureTutorialType feature;

    protected override void OnActivated()
    {
        if (!Data.Passed) return;
        int level = ProfileLevel;
        if (ShouldGuideTalents(Data, level)) Lead(FeatureTutorialType.Talents, talents);
        else if (ShouldGuideEquipment(Data, level)) Lead(FeatureTutorialType.Equipment, equipment);
        else if (ShouldGuideMerge(Data, level)) Lead(FeatureTutorialType.Merge, equipment);
    }

    protected override void Finish() => feature.EndGuideWithGift();

    void Lead(FeatureTutorialType type, Button tab)
    {
        feature = type;
        PointSoon(tab, delay: GreetingDelay, reason: $"guide.feature.{type}");
    }
}
