/*
 * Lists samples of offers for robots and their cards, after those that ChainSamples provides.
 * Entries about taken offers first give the robots, then record purchases directly in the model or
 * the preferences, so no payment takes place. The two RobotsPopup entries contrast a robot that
 * lacks cards with one for which zero are missing.
 */
using Game;

namespace Harness;

public sealed class OfferSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        .. ChainSamples.All,
        Sample.Popup<FullscreenSpecialOfferPopup>("bundle-beginner", PopupType.FullscreenSpecialOfferPopup,
            popup => popup.Initialize(ServiceLocator.GetManager<OffersManager>().GetShopOffers()[0])),
        Sample.Popup("bundle-shelf-taken", PopupType.ShopPopup).Given(stage =>
        {
            Prizes.Give([new Prize.Robot(RobotNameType.Dred, 1), new Prize.Robot(RobotNameType.Spider, 1)]);
            // Marks the offers that the shop lists at this moment as purchased, after the robots
            // have been given; the tab is then pressed to show them.
            foreach (var offer in ServiceLocator.GetManager<OffersManager>().GetShopOffers())
                PlayerProfile.GetModelController<ShopModelController>().PurchaseOffer(offer.Id);
        }).Then(stage => stage.Press("shop.tab.offers")),
        Sample.Popup("cards-packs", PopupType.FragmentsOfHeroesOfferPopup).Given(stage =>
        {
            Prizes.Give([new Prize.Robot(RobotNameType.Dred, 1), new Prize.Robot(RobotNameType.Spider, 1)]);
            // Only the first pack of the first renewed offer is marked as bought, so the other
            // packs remain as a contrast. Both lists must hold at least one entry.
            var first = RobotPackOffer.Renew()[0];
            CustomPlayerPrefs.SetBool(RobotPackOffer.MarkOf(first, RobotPackOffer.PacksOf(first)[0].PurchaseKey), true);
        }),
        Sample.Popup<RobotsPopup>("cards-for-gems", PopupType.RobotsPopup,
                popup => popup.InitializeScreen(RobotNameType.Dred, new RobotStanding(RobotNameType.Dred).MissingCards))
            .Given(stage =>
            {
                stage.Give(gems: 120);
                Prizes.Give([new Prize.Robot(RobotNameType.Dred, 1)]);
                // Dred must be owned before his stars are raised. The popup's lambda reads
                // MissingCards only when it is initialized, so the amount comes from the state
                // made here.
                VehicleManager.Robots.IncreaseAbilityStars(RobotNameType.Dred, 1);
            }),
        Sample.Popup<RobotsPopup>("cards-enough", PopupType.RobotsPopup, popup => popup.InitializeScreen(RobotNameType.Rocky, 0)),
    ];
}
