namespace Screens;

/// <summary>The talent tree and its offers.</summary>
static class TalentPopups
{
    public static PopupList All => new()
    {
        [PopupType.TalentsPopup] = TalentsDialog.Build,
        [PopupType.TalentSupply] = TalentOfferDialogs.Supply,
        [PopupType.TalentCardsOffer] = TalentOfferDialogs.Booster,
    };
}
