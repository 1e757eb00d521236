namespace Screens;

// The first reroll of a choice costs an advertisement, the later ones gems; in the tutorial all are free.
public sealed partial class CardsChoiceController
{
    /// <summary>Real seconds in which a second press is ignored.</summary>
    const float RerollGuard = 1;

    CardsRerollCost rerollCost = null!;
    float nextRerollAt;

    static bool PrefersRewarded =>
        ServiceLocator.GetManager<AnalyticsManager>().GetRemoteConfig(AnalyticsManager.USE_REWARDED_ON_ABILITY_SELECT).BooleanValue;

    void OnReRollButtonPressed()
    {
        if (choice is not { } current || !IsOpen(current) || Clock.RealNow < nextRerollAt || AdErrand.IsRunning) return;
        if (PlayerProgress.IsTutorial)
        {
            RerollCards(current);
            return;
        }
        nextRerollAt = Clock.RealNow + RerollGuard;
        if (current.RerollsUsed <= 0) RerollWithAd(current);
        else RerollWithGems(current);
    }

    void RerollWithAd(Choice current)
    {
        var errand = PrefersRewarded
            ? new AdErrand("AbilitySelect", "RerollCards", AdOrder.RewardedFirst) { NeedsOwner = true }
            : new AdErrand("AbilitySelect_RerollCards", "RerollCards", AdOrder.InterstitialFirst) { NeedsOwner = true };
        errand.Run(View, () => RerollCards(current), why => Forfeit(current, why));
    }

    void RerollWithGems(Choice current)
    {
        if (Till.TryPay(Price.Gems(rerollCost.PriceAfter(current.RerollsUsed)), ifShort: OfferGems)) RerollCards(current);

        void OfferGems() => BattleNotices.Open(View, PopupType.GemsPopup, onClosed: () => RefreshRerollButton(current));
    }

    void RerollCards(Choice current)
    {
        if (!IsOpen(current)) return;
        current.RerollsUsed++;
        // With one card less, the offer before this one cannot come back.
        current.Replaced = [.. current.OfferedIds, .. current.Replaced.Take(1)];
        current.Offer = Draw(current.Level, current.Replaced);
        View.RollCards(current.Offer);
        RefreshRerollButton(current);

        // The price and the battle that has these cards reach the disk together.
        Objects.First<LevelSaver>()?.SaveSoon();
    }

    /// <summary>An advertisement that cannot be shown uses up its reroll.</summary>
    void Forfeit(Choice current, AdOutcome why)
    {
        if (!IsOpen(current) || why is AdOutcome.Busy or AdOutcome.Skipped) return;
        current.RerollsUsed++;
        RefreshRerollButton(current);
    }

    void RefreshRerollButton(Choice current)
    {
        if (!IsOpen(current)) return;
        bool isAd = current.RerollsUsed <= 0 || PlayerProgress.IsTutorial;
        // An interstitial shows nothing, so the button must promise no video then.
        View.RerollButton.VideoMark.Active = PrefersRewarded && AdErrand.Ads.HasAds() && !PlayerProgress.IsTutorial;
        View.SetRerollButton(current.Offer.RerollPossible, isAd, isAd ? 0 : rerollCost.PriceAfter(current.RerollsUsed));
    }

    /// <summary>The player may take a card while an advertisement is on its way; its reroll must then not land on another choice.</summary>
    bool IsOpen(Choice asked) => asked == choice && !View.HasChosen;
}
