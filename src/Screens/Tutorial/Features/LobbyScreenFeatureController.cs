using static Screens.FeatureTutorialExtensions;

namespace Screens;

/// <summary>Shows the way from the lobby to a feature that is still to be guided.</summary>
public sealed class LobbyScreenFeatureController : FeatureTutorialController
{
    /// <summary>Real seconds after which a new level has been announced, and lies over the lobby.</summary>
    const float GreetingDelay = 0.7f;

    public Button TalentsButton = null!, EquipmentButton = null!;

    FeatureTutorialType feature;

    protected override void OnActivated()
    {
        if (!Data.Passed) return;
        int level = ProfileLevel;
        if (ShouldGuideTalents(Data, level)) Lead(FeatureTutorialType.Talents, TalentsButton);
        else if (ShouldGuideEquipment(Data, level)) Lead(FeatureTutorialType.Equipment, EquipmentButton);
        else if (ShouldGuideMerge(Data, level)) Lead(FeatureTutorialType.Merge, EquipmentButton);
    }

    protected override void Finish() => feature.EndGuideWithGift();

    void Lead(FeatureTutorialType type, Button tab)
    {
        feature = type;
        PointSoon(tab, delay: GreetingDelay);
    }
}
