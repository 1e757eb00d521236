namespace Screens;

// What follows the countdown: the run is paid at once, and a second time for an advertisement.
public sealed partial class Deathsplash
{
    /// <summary>Real seconds in which the amounts swell, and again in which they settle.</summary>
    const float ScaleDuration = 0.3f;

    LootContainerView rewards = null!;

    /// <summary>The ways out after a doubling and with nothing won, and the offer to remove advertisements.</summary>
    SceneObject claimButton = null!, continueButton = null!, specialOfferButton = null!;

    /// <summary>For a run that won nothing; and what to do next, with rewards and with none.</summary>
    SceneObject skull = null!, spend = null!, survive = null!;

    UiParticles coinFlight = null!;
    Sequence? doubling;

    /// <summary>None until the countdown is over.</summary>
    BattlePayout? payout;

    List<Loot> Earned => payout?.Loot ?? [];

    /// <param name="coins">The counter that the coins fly to.</param>
    SceneObject[] Results(SceneObject coins)
    {
        var flight = Ui.Flight("icons/coin", coins.Find("Icon")).As(out coinFlight);
        coinFlight.OneArrived.AddFixed(() => Audio.Play("sounds/coin"));
        return [skull = Ui.Icon("icons/skull", 300), Ui.Rewards(size: 200).Pinned(Alignment.Centre).As(out rewards), flight];
    }

    /// <summary>Each stands in the slot that a button has left: the revive for gems, or before it that for an advertisement.</summary>
    SceneObject[] Advice()
    {
        return [spend = Line(1, "hud.advice.spend"), survive = Line(1, "hud.advice.survive"), dearer = Line(0, "hud.revive.terms.gems")];

        static SceneObject Line(int slot, string term) => InSlot(slot, Ui.Text(term, Theme.BodyText + 4).Tinted(Theme.Sky));
    }

    /// <summary>Under the panel and in the middle, although in a wide window the choices stand to one side.</summary>
    SceneObject NoAdsOffer() => Ui.Button("hud.noAds", Theme.Slate, Ui.Icon("icons/no-ads", 72), Theme.BodyText).Sized(460, 96)
        .ByShape((it, wide) => it.Anchored(Alignment.Top, wide ? -372 : 0, -Half.Y - 96))
        .As(out specialOfferButton).Calls<Deathsplash>(death => death.OnSpecialOfferPressed());

    static SceneObject WayOut(string term, Swatch swatch) => InSlot(2, Ui.Button(term, swatch)).OnSpace(Key.Escape, Key.PadEast)
        .Calls<Deathsplash>(death => death.GiveUp());

    void ShowResultState()
    {
        isCounting = false;
        Require<FocusScope>().Interrupt();
        ReviveGemsButton.Object.Active = false;
        payout = outcome.PayDefeat();

        bool hasLoot = Earned.Count > 0;
        rewards.Object.Active = exitButton.Object.Active = hasLoot;
        continueButton.Active = !hasLoot;
        ShowOnly(hasLoot ? paidObjects : unpaidObjects);
        rewards.SetTitle(Texts.Translate("Reward"));
        rewards.SetLootList([.. Earned]);
        adButton.UpdateAdButton(hasLoot, Texts.Translate("ui.result.double"), isFree: !AdErrand.Ads.HasAds(), OnDoubleRewardsClicked);
        UpdateNoAdsUI();
        // The button that had the ring may have gone, and an offer is no heir to it.
        if (hasLoot && Focus.Current is null) Focus.PassTo(exitButton);
        Announce("sounds/defeat");
    }

    void OnSpecialOfferPressed() => BattleNotices.Open(this, PopupType.NoAdsOfferPopup, onClosed: Resume);

    void OnDoubleRewardsClicked()
    {
        Hold();
        new AdErrand(Placement, "DoubleReward", AdOrder.RewardedFirst).Run(this, ReceiveReward, _ => Resume());
    }

    void ReceiveReward()
    {
        payout?.Double();
        if (!IsRunning) return;

        adButton.Object.Active = exitButton.Object.Active = false;
        claimButton.Active = controls.Interactable = true;
        GiveKeys();

        doubling = Tweens.Sequence().Unscaled().BindTo(this).Insert(ScaleDuration, () =>
        {
            rewards.SetLootList([.. Earned]);
            Announce("sounds/reward");
        });
        foreach (var reward in rewards.Rewards)
            doubling.Insert(0, reward.TextTransform.TweenScale(2, ScaleDuration).Eased(Ease.OutQuad))
                .Insert(ScaleDuration, reward.TextTransform.TweenScale(1, ScaleDuration).Eased(Ease.OutBounce));
    }

    void Announce(AssetRef<AudioClip> sound)
    {
        Audio.Play(sound, new VoiceOptions { Bus = AudioBus.Interface });
        gemCounter.Value = Wallet.GemsAmount;
        if (!Earned.Exists(loot => loot.LootType == EarnedReward.Coins)) return;
        coinFlight.Play();
        this.CallAfter(coinFlight.Seconds, unscaled: true, () => coinCounter.Value = Wallet.CoinsAmount);
    }
}
