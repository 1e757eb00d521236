namespace Screens;

/// <summary>The player puts on a first item.</summary>
public sealed class EquipmentFeatureController(SingleSpotTouchBlocker touchBlocker, EquipmentScreen screen)
    : FeatureTutorialController(touchBlocker)
{
    bool isActive;

    protected override void OnCreated()
    {
        isActive = FeatureTutorialExtensions.ShouldGuideEquipment(Data, FeatureTutorialExtensions.ProfileLevel);

        // Whoever wears something needs no guide, also after taking it off.
        if (ServiceLocator.GetManager<EquipmentManager>().GetEquipment().EquipedItems.Count > 0) Finish();
    }

    protected override void OnActivated()
    {
        if (!isActive) return;
        Listen(screen.OnInventoryInitialized, PointAtFirstItem);
        Listen(screen.ProvideEquipButton, PointAtOperation);
    }

    protected override void Finish()
    {
        isActive = false;
        FeatureTutorialType.Equipment.EndGuideWithGift();
    }

    void PointAtFirstItem(EquipmentGridFillableGroup inventory)
    {
        if (inventory.Elements is [{ BackgroundButton: { } item }, ..]) PointSoon(item, reason: "guide.firstItem");
    }

    void PointAtOperation(EquipmentOperationButton operation)
    {
        if (!isActive) return;

        // The item's popup lies over this screen, and takes the guide along when it leaves.
        if (operation.InParents<GUIPopup>() is { } popup) TouchBlocker.Object.SetParent(popup.Object, keepWorld: false);
        PointSoon(operation.Require<Button>(), Finish);
    }
}
