namespace Game;

// The first reroll of a choice costs an advertisement, the later ones gems; in the tutorial all are free.
public sealed partial class CardsChoiceController
{
    public const string NoGemsTerm = "cards.reroll.noGems";

    /// <summary>Real seconds: in which a second press is ignored, before the advertisement, and from its end to the reroll.</summary>
    const float RerollGuard = 1, AdDelay = 0.1f, RewardDelay = 0.3f;

    float nextRerollAt;

    void OnReRollButtonPressed()
    {
        if (choice is not { } current || Clock.RealNow < nextRerollAt) return;
        if (CurrentRun.IsTutorial)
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
        var ads = ServiceLocator.GetManager<AdsManager>();
        if (!PlayerProfile.GetModelController<AdModelController>().HasAds())
        {
            RerollCards(current);
            ads.TriggerAdViewed(AdType.Rewarded);
        }
        else if (!App.NetworkReachable) Forfeit(current, PopupType.NoNetwork, AdTerms.NoNetwork);
        else After(AdDelay, ShowAd);

        void ShowAd()
        {
            if (!IsOpen(current)) return;
            var reward = new AdsManager.RewardInfo("RerollCards", 1);
            var analytics = ServiceLocator.GetManager<AnalyticsManager>();
            if (analytics.GetRemoteConfig(AnalyticsManager.USE_REWARDED_ON_ABILITY_SELECT).BooleanValue)
                ads.ShowAdWithFallback("AbilitySelect", reward,
                    onReward: Watched, onRewardFailed: Failed, onInterHidden: Watched, onInterFailed: Failed, ignoreInterCooldown: true);
            else
                ads.ShowInterstitialWithFallback("AbilitySelect_RerollCards", reward,
                    onReward: Watched, onRewardFailed: Failed, onInterHidden: Watched, onInterFailed: Failed, ignoreInterCooldown: true);
        }

        void Watched()
        {
            // The guard of the press has run out during the advertisement, and the button still offers one.
            nextRerollAt = MathF.Max(nextRerollAt, Clock.RealNow + 2 * RewardDelay);
            After(RewardDelay, () => RerollCards(current));
        }

        void Failed() => Forfeit(current, PopupType.NoAdvertisingPopup, AdTerms.NoAd);
    }

    void RerollWithGems(Choice current)
    {
        var wallet = PlayerProfile.GetModelController<CurrenciesModelController>();
        int price = RerollCost.PriceAfter(current.RerollsUsed);
        if (wallet.GemsAmount < price)
        {
            BattleNotices.Open(View, PopupType.GemsPopup, NoGemsTerm, onClosed: () => RefreshRerollButton(current));
            return;
        }
        wallet.SpendGems(price);
        RerollCards(current);
    }

    void RerollCards(Choice current)
    {
        if (!IsOpen(current)) return;
        current.RerollsUsed++;
        current.Offer = Draw(current.Level, [.. current.Offer.CardsToSelect.Select(card => card.Id)]);
        View.RollCards(current.Offer);
        RefreshRerollButton(current);
    }

    /// <summary>An advertisement that cannot be shown uses up its reroll.</summary>
    void Forfeit(Choice current, PopupType popup, string term)
    {
        if (!IsOpen(current)) return;
        current.RerollsUsed++;
        RefreshRerollButton(current);
        BattleNotices.Open(View, popup, term);
    }

    void RefreshRerollButton(Choice current)
    {
        if (!IsOpen(current)) return;
        bool isAd = current.RerollsUsed <= 0 || CurrentRun.IsTutorial;
        View.SetRerollButton(current.Offer.RerollPossible, isAd, isAd ? 0 : RerollCost.PriceAfter(current.RerollsUsed));
    }

    /// <summary>The player may take a card while an advertisement is on its way; its reroll must then not land on another choice.</summary>
    bool IsOpen(Choice asked) => asked == choice && !View.HasChosen;

    void After(float realSeconds, Action action) => Tweens.After(realSeconds, action).Unscaled().BindTo(this);
}
