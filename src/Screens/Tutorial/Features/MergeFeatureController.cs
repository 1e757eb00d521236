namespace Screens;

/// <summary>The player makes one item out of three.</summary>
public sealed class MergeFeatureController : FeatureTutorialController
{
    public Button MergeViewButton = null!, MergeButton = null!;
    public EquipmentScreen EquipmentScreen = null!;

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
        Listen<Action<EquipmentGridFillableGroup>>(grid => inventory = grid,
            it => EquipmentScreen.OnInventoryInitialized += it, it => EquipmentScreen.OnInventoryInitialized -= it);
        PointSoon(MergeViewButton, TargetNextItem);
    }

    protected override void Finish()
    {
        isActive = false;
        FeatureTutorialType.Merge.EndGuideWithGift();
    }

    /// <summary>The open panel lists first what can be merged.</summary>
    void TargetNextItem()
    {
        if (currentItem >= MergeView.RequiredAmount) UpdateTargetButton(MergeButton, Finish);
        else if (inventory?.Elements.ElementAtOrDefault(currentItem++)?.BackgroundButton is { } item) UpdateTargetButton(item, TargetNextItem);
    }
}
