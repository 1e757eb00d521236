namespace Screens;

/// <summary>The player makes one item out of three.</summary>
/// <param name="panel">Opens the panel in which the other button merges.</param>
public sealed class MergeFeatureController(SingleSpotTouchBlocker touchBlocker, EquipmentScreen screen, Button panel, Button merge)
    : FeatureTutorialController(touchBlocker)
{
    EquipmentGridFillableGroup? inventory;
    int currentItem;
    bool isActive;

    // One guide at a time: that of the equipment comes first.
    protected override void OnCreated()
    {
        int level = FeatureTutorialExtensions.ProfileLevel;
        isActive = FeatureTutorialExtensions.ShouldGuideMerge(Data, level) && !FeatureTutorialExtensions.ShouldGuideEquipment(Data, level);
    }

    protected override void OnActivated()
    {
        if (!isActive) return;
        Listen(screen.OnInventoryInitialized, Remember);
        PointSoon(panel, TargetNextItem, reason: "guide.feature.Merge");
    }

    protected override void Finish()
    {
        isActive = false;
        FeatureTutorialType.Merge.EndGuideWithGift();
    }

    void Remember(EquipmentGridFillableGroup grid) => inventory = grid;

    /// <summary>The open panel lists first what can be merged.</summary>
    void TargetNextItem()
    {
        if (currentItem >= MergeView.RequiredAmount) UpdateTargetButton(merge, Finish);
        else if (inventory?.Elements.ElementAtOrDefault(currentItem++)?.BackgroundButton is { } item)
            UpdateTargetButton(item, TargetNextItem);
    }
}
