using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The calendar: one gift a day, in order. Its last day wins Jackie.</summary>
public sealed class RewardMonthPopup : GUIPopup
{
    const int JackieCardsCount = 10, CoinUnitsADay = 3, LandsADay = 3, Doubled = 2;

    static readonly AdErrand Doubling = new("ShopPopup", "GemsForAds", AdOrder.RewardedFirst) { NeedsOwner = true };

    public SceneObject Days = null!;

    /// <summary>Carries a <see cref="CollectableMonthRewardView"/>.</summary>
    public Template DayTemplate = null!;

    public Countdown Timer = null!;
    public SceneObject GetButton = null!, MultiplierAdsButton = null!, MultiplierButton = null!, GetButtonWithAdsOffer = null!;

    /// <summary>What the last day holds: Jackie, or once she is won a chest.</summary>
    public SceneObject[] JackieGoal = [], ChestGoal = [];

    /// <summary>Stands where the buttons were.</summary>
    public SceneObject TakenNote = null!;

    List<CollectableMonthRewardView> views = [];

    static MonthRewardManager Gifts => GetManager<MonthRewardManager>();
    static MonthRewardsModelController Calendar => GetModelController<MonthRewardsModelController>();
    static DailyBonusModelController Bonus => GetModelController<DailyBonusModelController>();
    static int Today => Calendar.GetData().TotalReceivedRewards;
    static int LastDay => Gifts.MaxDaysCount() - 1;
    static bool CanCollect => Today <= LastDay && Calendar.CanCollectDayReward(Today);
    static bool IsJackieLocked => !GetManager<VehicleManager>().IsRobotUnlocked(RobotNameType.Jackie);

    public void OnBackButtonClicked() => HideWithClick();

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    public void OnGetButtonPressed()
    {
        if (!IsHidden && !AdErrand.IsRunning) GiveRewardWithMultiplier(hasWatched: false);
    }

    public void OnAdsMultiplierButtonPressed()
    {
        if (!IsHidden && CanCollect) Doubling.Run(this, () => GiveRewardWithMultiplier(hasWatched: true));
    }

    public void OnMultiplierButtonPressed() => Navigation.Open(PopupType.DailyBonusForCalendarOfferPopup);

    /// <summary>Takes the gift as well as it can be had without watching anything.</summary>
    public void OnGetWithOfferPressed()
    {
        if (AdErrand.Ads.HasAds()) OnGetButtonPressed();
        else OnAdsMultiplierButtonPressed();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        views = Days.KeepChildren<CollectableMonthRewardView>(Gifts.MaxDaysCount(), DayTemplate);
        foreach (var view in views)
        {
            view.Initialize();
            Listen<Action<CollectableMonthRewardView>>(_ => OnGetWithOfferPressed(),
                h => view.OnCollected += h, h => view.OnCollected -= h);
        }
        var bonus = Bonus;
        Listen<Action>(UpdateButtons, h => bonus.OnDailyBonusStateChanged += h, h => bonus.OnDailyBonusStateChanged -= h);
        Listen(Timer.Ended, OnNewDay);
        Timer.Writer = static left => Texts.Format("NextRewardIn", left.ToHHMMSS());
        Refresh();
    }

    static int GetCoinsAmount(int day) => CoinUnitsADay * GetManager<CoinUnitManager>().GetCoinUnit(LandsADay * day + 1);

    static int AmountOf(int day) => Gifts.GetDayReward(day) is { Type: not TypeReward.Coins } gift ? gift.Amount : GetCoinsAmount(day);

    static bool HoldsJackie(int day) => day == LastDay && Gifts.GetDayReward(day).Type == TypeReward.LegendaryChest && IsJackieLocked;

    void OnNewDay()
    {
        Calendar.UpdateRewardStatus();
        Refresh();
    }

    void Refresh()
    {
        foreach (var (day, view) in views.Index())
        {
            view.SetDay(day);
            GetManager<SpriteManager>().SetRewardSprite($"{Gifts.GetDayReward(day).Type}", AmountOf(day), view.Icon);
            view.SetText(HoldsJackie(day) ? JackieCardsCount : AmountOf(day));
            view.IsIconOverriden(HoldsJackie(day));
            view.SetIsCollected(Calendar.IsDayRewardCollected(day));
            view.UpdateCollectState(Calendar.CanCollectDayReward(day));
        }
        foreach (var part in JackieGoal) part.Active = IsJackieLocked;
        foreach (var part in ChestGoal) part.Active = !IsJackieLocked;
        Timer.Until(UpdateMissionType.Day.GetEndTime());
        Timer.Object.Active = !Calendar.CanCollectDayReward(LastDay);
        UpdateButtons();
    }

    void UpdateButtons()
    {
        bool isDoubled = Bonus.HasDailyBonusCalendar() || !AdErrand.Ads.HasAds();
        GetButtonWithAdsOffer.Active = CanCollect && isDoubled;
        GetButton.Active = MultiplierAdsButton.Active = MultiplierButton.Active = CanCollect && !isDoubled;
        TakenNote.Active = !CanCollect;
        Require<FocusScope>().First = (isDoubled ? GetButtonWithAdsOffer : GetButton).Require<Button>();
    }

    static async Task PresentJackie(int cards)
    {
        await ChestStage.Present(new Prize.Robot(RobotNameType.Jackie, cards));
        GUIManager.ShowPopupOnce(PopupType.RewardMonthPopup);
    }

    void GiveRewardWithMultiplier(bool hasWatched)
    {
        int day = Today;
        if (day > LastDay)
        {
            Log.Error("All rewards already collected");
            return;
        }

        // Asked first, since taking the last day ends the bonus.
        int times = hasWatched || Bonus.HasDailyBonusCalendar() ? Doubled : 1;
        if (!Calendar.TryCollectDayReward(day, Gifts.MaxDaysCount())) return;
        UIEffectManager.PlayClickDefaultButtonEffects();
        Refresh();
        if (HoldsJackie(day))
        {
            Hide();
            PresentJackie(JackieCardsCount * times).Forget();
        }
        else ShownGrant.Give(Gifts.GetDayReward(day).Type, AmountOf(day) * times, nameof(RewardMonthPopup));
    }
}
