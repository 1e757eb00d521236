/*
 * Runs the calendar: shows every day's gift, lets the player take today's plain or doubled, and
 * hands it over. Build lays out the page, OnActivated fills the grid and subscribes, and Refresh
 * redraws everything from the managers whenever the bonus, the advertisements or the day change.
 * Each way of taking a gift ends in GiveRewardWithMultiplier, which alone marks a day as
 * collected. The popup keeps no progress of its own, so a change of state needs a Refresh to be
 * seen.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The calendar: one gift a day, in order. Its last day wins Jackie.</summary>
public sealed class RewardMonthPopup : GUIPopup
{
    const int JackieCardsCount = 10, CoinUnitsADay = 3, LandsADay = 3, Doubled = 2;
    /// <summary>
    /// The take button gets what the watch button and the gap leave of the line, so the row is
    /// exactly LineWidth wide.
    /// </summary>
    const float WatchWidth = 204, TakeWidth = PosterPage.LineWidth - Theme.Gap / 2 - WatchWidth;
    const float ButtonHeight = 124, BonusHeight = 140, PlainHeight = 108;

    internal const string Jackie = "robots/jackie";

    static readonly Swatch Meadow = new(0x4CC060, 0x1C6A5C);
    static readonly AdErrand Doubling = new("ShopPopup", "GemsForAds", AdOrder.RewardedFirst) { NeedsOwner = true };

    SceneObject days = null!;
    Countdown timer = null!;
    SceneObject takeButton = null!, watchButton = null!, bonusButton = null!, takeDoubleButton = null!;

    PriceButton bonusOffer = null!;

    /// <summary>Today's gift on the buttons that take it, or they would seem to take what the last day holds.</summary>
    Image gift = null!, doubledGift = null!;

    /// <summary>"Claim" and what it brings, with a plus, or the picture beside it would look like a price.</summary>
    Label takeText = null!, takeDoubleText = null!;

    /// <summary>What the last day holds: Jackie, or once she is won a chest.</summary>
    SceneObject[] jackieGoal = [], chestGoal = [];

    /// <summary>That today's gift is taken, in place of the buttons; and that each gift is doubled.</summary>
    SceneObject takenNote = null!, doubledNote = null!;

    List<CalendarDay> views = [];

    /// <summary>It opened by itself, and goes by itself when the gift is taken.</summary>
    internal bool IsGreeting { get; set; }

    static MonthRewardManager Gifts => GetManager<MonthRewardManager>();
    static MonthRewardsModelController Calendar => MonthRewardManager.Calendar;
    static DailyBonusModelController Bonus => MonthRewardManager.Bonus;
    /// <summary>
    /// The count of gifts received is also the zero-based index of the next one: after 3 gifts
    /// Today is 3, the leaf numbered 4.
    /// </summary>
    static int Today => Calendar.GetData().TotalReceivedRewards;
    static int LastDay => Gifts.MaxDaysCount() - 1;
    /// <summary>
    /// After the last gift Today is one past LastDay, and the first test keeps the controller from
    /// being asked about a day that does not exist.
    /// </summary>
    static bool CanCollect => Today <= LastDay && Calendar.CanCollectDayReward(Today);
    static bool IsJackieLocked => !GetManager<VehicleManager>().IsRobotUnlocked(RobotNameType.Jackie);

    /// <summary>The days show doubled amounts, and a note that all gifts are doubled would seem to double them again.</summary>
    static bool ShowsDoubled => Bonus.HasDailyBonusCalendar() || AdErrand.Ads.GetAdData().HasUnlimitedNoAds;

    public static SceneObject Build()
    {
        var popup = new RewardMonthPopup();
        // Element 0 goes into the art and element 1 into the lines; Refresh shows or hides both
        // together.
        popup.jackieGoal = [PosterPage.Emblem(Jackie), PosterPage.Sentence("calendar.jackie", 64)];
        popup.chestGoal = [PosterPage.Emblem("keys/legendary").Inactive(), PosterPage.Sentence("calendar.chest", 64).Inactive()];
        var lines = Ui.Column(gap: Theme.Gap / 2,
            popup.jackieGoal[1],
            popup.chestGoal[1],
            Ui.PriceButton(PosterPage.LineWidth, BonusHeight).Named("calendar.bonus").As(out popup.bonusButton).As(out popup.bonusOffer)
                .Calls<RewardMonthPopup>(it => it.OnMultiplierButtonPressed()),
            Ui.Row(gap: Theme.Gap / 2,
                TakeButton(Theme.Slate, TakeWidth, it => it.OnGetButtonPressed(), out popup.takeText, out popup.gift)
                    .Named(PriceButton.TakeTerm).As(out popup.takeButton),
                Ui.Button("calendar.double", Theme.Blue, Ui.Icon("icons/video")).Sized(WatchWidth, PlainHeight)
                    .Calls<RewardMonthPopup>(it => it.OnAdsMultiplierButtonPressed()).As(out popup.watchButton)),
            PosterPage.Sentence("calendar.bonus", 64).Tinted(Theme.Gold).Inactive().As(out popup.doubledNote),
            TakeButton(Theme.Green, PosterPage.LineWidth, it => it.OnGetWithOfferPressed(), out popup.takeDoubleText, out popup.doubledGift)
                .Named("TakeDouble").High(ButtonHeight).Inactive().As(out popup.takeDoubleButton),
            PosterPage.Sentence("calendar.taken").Tinted(Theme.Gold).Inactive().As(out popup.takenNote),
            TimeToNext().As(out popup.timer));

        // It gives up the doubling that stands beside it.
        popup.takeButton.Require<Button>().IsOnlyByChoice = true;
        var days = Ui.Grid(7, default, Theme.Gap / 2).Named("Days").Aligned(Alignment.Centre).With(new StaggeredEntry()).As(out popup.days)
            .Placed(new(default, new(136, 258), Columns: 7), new(default, new(228, 292), Columns: 7));
        var art = Ui.Box().Holding(popup.jackieGoal[0], popup.chestGoal[0]);
        var content = PosterPage.Build(Meadow, art, lines, Ui.Box().Holding(days));
        return Ui.Page(PopupType.RewardMonthPopup, "calendar.title", content, popup, Theme.Green).Toned(Meadow);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        // One leaf for each day, in order, so that an index into views is the index of the day.
        views = days.KeepChildren<CalendarDay>(Gifts.MaxDaysCount(), new(CalendarDay.Build));
        foreach (var view in views)
        {
            // Must come before Refresh, which may turn the number white: Initialize remembers its
            // usual colour.
            view.Initialize();
            // The pressed leaf is ignored, since only a day that can be collected has its button
            // on, and the gift given is always that of Today.
            Listen(view.OnCollected, (CollectableMonthRewardView _) => OnTodayPressed());
        }
        var bonus = Bonus;
        Listen(bonus.OnDailyBonusStateChanged, Refresh);
        Listen(AdErrand.Ads.OnNoAdsStateChanged, Refresh);
        // Refresh sets the timer anew, so a calendar left open over the change of day moves on to
        // the next gift.
        Listen(timer.Ended, Refresh);
        timer.Writer = static left => Texts.Format("NextRewardIn", left.ToHHMMSS());
        Refresh();
    }

    internal void OnGetButtonPressed()
    {
        // Without the second check the gift could be taken plain while the advertisement that
        // should double it is still running.
        if (!IsHidden && !AdErrand.IsRunning) GiveRewardWithMultiplier(hasWatched: false);
    }

    void Refresh()
    {
        // The leaves show doubled amounts only if the doubling lasts; some hours without
        // advertisements leave them as they are.
        int usual = ShowsDoubled ? Doubled : 1;
        foreach (var (day, view) in views.Index())
        {
            view.SetDay(day);
            var prize = PrizeOf(day, usual);
            if (prize is not null) PrizeTile.ShowPicture(prize, view.Icon);
            view.SetText(prize?.Amount ?? 0, CountConverter.XPrefix);
            // Comes after SetText because it writes over the count: Jackie's leaf bears her name,
            // not the number of her cards.
            if (prize is Prize.Robot robot) view.Text.Text = RobotChains.NameOf(robot.Name);
            view.IsIconOverridden(prize is Prize.Robot);
            view.SetIsCollected(Calendar.IsDayRewardCollected(day));

            // Nobody knows any more whether it was doubled.
            view.Text.Object.Active = !Calendar.IsDayRewardCollected(day);
            view.UpdateCollectState(Calendar.CanCollectDayReward(day));
        }
        // Past the last day there is no gift to show, and the buttons keep their old content,
        // hidden by UpdateButtons.
        if (Today <= LastDay && PrizeOf(Today) is { } today)
        {
            // Both buttons start from the undoubled amount: a gift of 50 reads +50 on the plain
            // one and +100 on the other. A robot gets no number.
            foreach (var (text, picture, times) in new[] { (takeText, gift, 1), (takeDoubleText, doubledGift, Doubled) })
            {
                PrizeTile.ShowPicture(today, picture, LifeToken);
                text.Text = Texts.Translate(PriceButton.TakeTerm);
                if (today is not Prize.Robot) text.Text += $" +{CountConverter.ToText(times * today.Amount)}";
            }
        }
        foreach (var part in jackieGoal) part.Active = IsJackieLocked;
        foreach (var part in chestGoal) part.Active = !IsJackieLocked;
        timer.Until(UpdateMissionType.Day.GetEndTime());
        // While the last day's gift is ready the timer is hidden, as no other gift follows it.
        timer.Object.Active = !Calendar.CanCollectDayReward(LastDay);
        UpdateButtons();
    }

    void UpdateButtons()
    {
        // Wider than ShowsDoubled: any time without advertisements counts, even a limited one,
        // since the gift can then be doubled without watching.
        bool isDoubled = Bonus.HasDailyBonusCalendar() || !AdErrand.Ads.HasAds();

        // Some hours without advertisements may be over before the next gift.
        var nextGift = CanCollect ? Clock.Utc : UpdateMissionType.Day.GetEndTime();
        // The note appears only if the leaves don't show the doubling already and no
        // advertisements are expected at the next gift, which is now if one is ready and otherwise
        // at the end of the day.
        doubledNote.Active = !ShowsDoubled && !AdErrand.Ads.HasAdsSince(nextGift);
        // With a gift ready, either this button shows or the three below it do, never both;
        // OnTodayPressed relies on that. With none ready all four are hidden and the note takes
        // their place.
        takeDoubleButton.Active = CanCollect && isDoubled;
        takeButton.Active = watchButton.Active = bonusButton.Active = CanCollect && !isDoubled;
        takenNote.Active = !CanCollect;
        bonusOffer.ShowGift(Texts.Translate("calendar.bonus"));
        // The focus starts on a button that leads to a doubled gift, not on the one that gives the
        // doubling up.
        Require<FocusScope>().First = (isDoubled ? takeDoubleButton : bonusButton).Require<Button>();
    }

    void OnAdsMultiplierButtonPressed()
    {
        if (!IsHidden && CanCollect) Doubling.Run(this, () => GiveRewardWithMultiplier(hasWatched: true));
    }

    void OnMultiplierButtonPressed() => GUIManager.ShowPopupOnce(PopupType.DailyBonusForCalendarOfferPopup);

    /// <summary>It never throws away a doubling that stands beside it.</summary>
    void OnTodayPressed()
    {
        // If neither button shows there is nothing to take, and the press does nothing.
        if (takeDoubleButton.Active) OnGetWithOfferPressed();
        else if (bonusButton.Active) OnMultiplierButtonPressed();
    }

    /// <summary>Takes the gift as well as it can be had without watching anything.</summary>
    void OnGetWithOfferPressed()
    {
        // With advertisements about, this button shows only thanks to the bonus, and the plain way
        // doubles by itself. Without them the errand has to run, as the plain way would give the
        // gift once.
        if (AdErrand.Ads.HasAds()) OnGetButtonPressed();
        else OnAdsMultiplierButtonPressed();
    }

    void GiveRewardWithMultiplier(bool hasWatched)
    {
        // Read once and kept, because collecting raises the count and Today would then mean the
        // next day.
        int day = Today;
        if (day > LastDay)
        {
            Log.Error("All rewards already collected");
            return;
        }

        // Asked first, since taking the last day ends the bonus.
        int times = hasWatched || Bonus.HasDailyBonusCalendar() ? Doubled : 1;
        // Nothing is given unless the day could be marked as collected, so a second call for the
        // same gift ends here.
        if (!Calendar.TryCollectDayReward(day, Gifts.MaxDaysCount())) return;
        Refresh();
        var prize = PrizeOf(day, times);
        if (prize is Prize.Robot jackie)
        {
            // The calendar makes way for the presentation of Jackie, which opens it again at its
            // end. The task is not awaited.
            Hide();
            PresentJackie(jackie).Forget();
        }
        else
        {
            GiftPopup.Give(prize, views[day], nameof(RewardMonthPopup));
            if (IsGreeting) this.LeaveAfterTaking();
        }
    }

    static async Task PresentJackie(Prize.Robot jackie)
    {
        await ChestStage.Present(jackie);
        GUIManager.ShowPopupOnce(PopupType.RewardMonthPopup);
    }

    /// <summary>
    /// Grows by three lands a day: day 0 asks for the coin unit of 1, day 4 for that of 13, and the
    /// player gets three units.
    /// </summary>
    static int GetCoinsAmount(int day) => CoinUnitsADay * GetManager<CoinUnitManager>().GetCoinUnit(LandsADay * day + 1);

    /// <summary>
    /// Only for gifts other than coins does the amount in the calendar's data count; coins are
    /// always reckoned from the day.
    /// </summary>
    static int AmountOf(int day) => Gifts.GetDayReward(day) is { Type: not EarnedReward.Coins } gift ? gift.Amount : GetCoinsAmount(day);

    /// <summary>
    /// The multiplier applies to Jackie's cards too, 10 or 20 of them, and the type and amount set
    /// for that day are then passed over.
    /// </summary>
    static Prize? PrizeOf(int day, int times = 1) => HoldsJackie(day)
        ? new Prize.Robot(RobotNameType.Jackie, JackieCardsCount * times)
        : Prizes.Of(Gifts.GetDayReward(day).Type, AmountOf(day) * times);

    /// <summary>
    /// The data holds a legendary chest on the last day, and it turns into Jackie only as long as
    /// she is locked. Once she is won the same day gives the chest.
    /// </summary>
    static bool HoldsJackie(int day) => day == LastDay && Gifts.GetDayReward(day).Type == EarnedReward.LegendaryChest && IsJackieLocked;

    /// <summary>
    /// Label and picture are handed back empty; Refresh fills them with the day's gift.
    /// </summary>
    static SceneObject TakeButton(Swatch swatch, float width, Action<RewardMonthPopup> onPress, out Label text, out Image gift)
    {
        var line = Ui.Label(size: Theme.ButtonText).Filling().Flexible(1e-6f).As(out text);
        text.Wraps = false;
        return Ui.Button(swatch, Theme.Radius,
                Ui.Row(gap: Theme.Gap / 2, Ui.Spacer(), line, Ui.Icon().As(out gift), Ui.Spacer())
                    .Stretched(Theme.Gap / 2, Theme.Gap / 2, Theme.Lift, Theme.Lift + Theme.Border))
            .Sized(width, PlainHeight).Calls(onPress);
    }

    static SceneObject TimeToNext() => Ui.Image(Plates.Well()).Named("Timer").Sized(PosterPage.LineWidth, 72)
        .Holding(Ui.Label(size: Theme.BodyText).Tinted(Theme.Sky).Stretched(Theme.Gap, Theme.Gap, 0, 0).As(out Label label))
        .With(new Countdown { Label = label });
}
