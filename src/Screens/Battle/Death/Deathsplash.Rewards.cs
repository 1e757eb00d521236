namespace Screens;

// What follows the countdown: the run is paid at once, and a second time for an advertisement.
public sealed partial class Deathsplash
{
    const string Source = "Deathsplash", DoublingSource = "DeathsplashMultiplication";

    public LootContainerView LootContainerView = null!;
    /// <summary>The ways out after a doubling and with nothing won, and the offer to remove advertisements.</summary>
    public SceneObject ClaimButton = null!, ContinueButton = null!, SpecialOfferButton = null!;
    public RollingNumber? CoinCounter;
    public UiParticles? CoinFlight;
    /// <summary>Real seconds in which the amounts swell, and again in which they settle.</summary>
    public float ScaleDuration = 0.3f;
    public AssetRef<AudioClip> RewardSound, DefeatSound;

    IGameModeRewards? modeRewards;
    List<Loot> rewardedLoot = [];
    Sequence? doubling;

    public void Initialize(IGameModeRewards rewards) => modeRewards = rewards;

    public void OnSpecialOfferPressed() => BattleNotices.Open(this, PopupType.NoAdsOfferPopup, onClosed: Resume);

    void ShowResultState()
    {
        isCounting = false;
        ReviveGemsButton.Object.Active = false;

        // A battle that has ended otherwise is paid by its stored result; one that is paid here must never be resumed.
        rewardedLoot = Context.Outcome is null ? modeRewards?.GetLoseRewards() ?? [] : [];
        rewardedLoot.Merge();
        CurrentRun.Controller.ClearLevelData();
        ApplyRewards(Source);
        BattleLoot.Report(rewardedLoot, CurrentRun.Record.LocationId, isWon: false, Context.SpentTime);

        bool hasLoot = rewardedLoot.Count > 0;
        LootContainerView.Object.Active = ExitButton.Object.Active = hasLoot;
        ContinueButton.Active = !hasLoot;
        ShowOnly(hasLoot ? PaidObjects : UnpaidObjects);
        LootContainerView.SetTitle(Texts.Translate("Reward"));
        LootContainerView.SetLootList([.. rewardedLoot]);
        AdButton.UpdateAdButton(hasLoot, Texts.Translate(RewardKey), isFree: !AdErrand.Ads.HasAds(), OnDoubleRewardsClicked);
        RefreshSpecialOffer();
        Announce(DefeatSound);
    }

    void RefreshSpecialOffer() =>
        SpecialOfferButton.Active = rewardedLoot.Count > 0 && AdErrand.Ads.HasAds();

    void OnDoubleRewardsClicked()
    {
        Hold();
        new AdErrand(Placement, "DoubleReward", AdOrder.RewardedFirst).Run(this, ReceiveReward, _ => Resume());
    }

    void ReceiveReward()
    {
        Log.Info("RewardDoubled");
        ApplyRewards(DoublingSource);
        if (!IsRunning) return;

        AdButton.Object.Active = ExitButton.Object.Active = false;
        ClaimButton.Active = Controls.Interactable = true;

        doubling = Tweens.Sequence().Unscaled().BindTo(this).Insert(ScaleDuration, () =>
        {
            LootContainerView.SetLootList(rewardedLoot.ConvertAll(loot => new Loot(loot.LootType, 2 * loot.Count)));
            Announce(RewardSound);
        });
        foreach (var reward in LootContainerView.Rewards)
            doubling.Insert(0, reward.TextTransform.TweenScale(2, ScaleDuration).Eased(Ease.OutQuad))
                .Insert(ScaleDuration, reward.TextTransform.TweenScale(1, ScaleDuration).Eased(Ease.OutBounce));
    }

    void Announce(AssetRef<AudioClip> sound)
    {
        Audio.Play(sound, new VoiceOptions { Bus = AudioBus.Interface });
        GemCounter?.Value = Wallet.GemsAmount;
        if (CoinFlight is null || !rewardedLoot.Exists(loot => loot.LootType == TypeReward.Coins)) return;
        CoinFlight.Play();
        this.CallAfter(CoinFlight.Seconds, unscaled: true, () => CoinCounter?.Value = Wallet.CoinsAmount);
    }

    void ApplyRewards(string source)
    {
        foreach (var loot in rewardedLoot) BattleLoot.Grant(loot, source);
    }
}
