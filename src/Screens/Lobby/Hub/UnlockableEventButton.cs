/*
 * Swaps the button's picture between its locked and unlocked states, and answers a press with the
 * events popup or with a refusal that names the land still to be completed. Picture and press both
 * go by IsUnlocked, and the picture is set on activation and again whenever a land opens, until
 * deactivation.
 */
namespace Screens;

/// <summary>The button of the events. Until enough lands are open it looks locked, and says which land opens it.</summary>
public class UnlockableEventButton : Script
{
    /// <summary>Completing this land, counted from 0, unlocks it.</summary>
    const int RequiredCompletedLandIndex = 6;

    public Button EventButton = null!;
    public TwoStateImage? TwoStateColorEventButtonImage;

    LandsModelController lands = null!;

    /// <summary>
    /// The index counts from 0, and one land beyond the required one must be counted too: 7 lands
    /// still leave it locked, 8 unlock it.
    /// </summary>
    public static bool IsUnlocked(int landsCount) => landsCount > RequiredCompletedLandIndex + 1;

    public void CheckCompletedLands() => TwoStateColorEventButtonImage?.SetState(IsUnlocked(lands.LandsCount));

    public virtual void OnEventButtonClicked()
    {
        if (IsUnlocked(lands.LandsCount)) Navigation.Open(PopupType.EventPopup);
        else if (ServiceLocator.GetManager<LandsManager>().GetLandsData().ElementAtOrDefault(RequiredCompletedLandIndex) is { } land)
            GUIManager.ShowRefusal(Texts.Format("ui.infoMessage.landComplete", Texts.Translate(land.LandVisual.NameOfLandText)));
    }

    protected override void OnActivated()
    {
        // Set first, as the check below reads it.
        lands = PlayerProfile.GetModelController<LandsModelController>();
        lands.OnNewLandOpened += CheckCompletedLands;
        EventButton.Clicked.Add(OnEventButtonClicked);
        CheckCompletedLands();
    }

    protected override void OnDeactivated()
    {
        lands.OnNewLandOpened -= CheckCompletedLands;
        EventButton.Clicked.Remove(OnEventButtonClicked);
    }
}
