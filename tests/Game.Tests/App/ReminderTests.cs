/*
 * Checks which reminders are pending after changes to the player's settings, progress, clock or
 * time zone. A test prepares a state, turns reminders on through SwitchOn, the settings or a first
 * chest, and reads Planned. The clock is moved by hand, and a step, a restart, a return to the
 * lobby or a change of focus then lets the game react. March builds the expected UTC times, and
 * Text and TextsOf the expected wording.
 */
using Game.Services;
using Newtonsoft.Json;
using static Game.NotificationSourceType;

namespace Game.Tests;

/// <summary>The first launch is on 4 March at noon.</summary>
public sealed class ReminderTests : GameTest
{
    /// <summary>Also the name of a class.</summary>
    const NotificationSourceType Gift = NotificationSourceType.UncollectedEverydayRewardsNotificationSource;

    /// <summary>
    /// Sorted by due time, so that index 0 is the next reminder and, with two a day, index 8 is the
    /// morning of the fifth day.
    /// </summary>
    static List<Notification> Planned => [.. LocalNotifications.Pending.Values.OrderBy(planned => planned.FireUtc)];
    static bool IsOn => Controller<PlayerSettingsModelController>().GetPlayerSettingsData().IsPushNotificationEnabled;

    [Fact]
    public void The_switch_plans_a_week_and_a_long_run_behind_it_and_takes_all_back()
    {
        ReturnToLobby();
        Assert.Empty(Planned);
        Play(0.5f);
        Press("settings");
        Play(0.5f);
        Press("Notifications");

        Assert.True(Objects.First<SettingsPopup>()!.NotificationSwitch.Active!.Active);
        // 67 days with a slot at 9:00 and one at 19:00 make 134, listed in order of time from 5
        // March.
        var slots = Enumerable.Range(0, 7 + 60).SelectMany(day => new[] { March(5, 9).AddDays(day), March(5, 19).AddDays(day) });
        Assert.Equal(slots, Planned.Select(planned => planned.FireUtc));
        Assert.Equal([Text("morning1"), Text("evening1")], Planned[..2].Select(planned => planned.Text));

        Press("Notifications");
        RestartGame();
        ReturnToLobby();
        Assert.False(IsOn);
        Assert.Empty(Planned);

        // The stored list still names what was cancelled, and must not pass for scheduled.
        SwitchOn();
        Assert.Equal(slots, Planned.Select(planned => planned.FireUtc));
    }

    [Fact]
    public void Only_what_falls_due_out_of_focus_is_shown_and_a_restart_neither_loses_nor_doubles_any()
    {
        SwitchOn();
        var shown = new List<string>();
        // The id is kept to show that the same reminder is still scheduled after the restart.
        int secondEvening = LocalNotifications.Pending.Single(entry => entry.Value.Text == Text("evening2")).Key;
        WallClock.SetUtcNow(March(5, 12));
        RestartGame(change: options => options with { Notify = due => shown.Add(due.Text) });
        ReturnToLobby();
        Assert.Equal(NotificationStatus.Scheduled, LocalNotifications.StatusOf(secondEvening));
        // At noon on 5 March only that day's morning has passed, which leaves 133 of the 134.
        Assert.Equal(2 * 67 - 1, Planned.Count);

        // The first evening falls due while the game has focus, so it must not appear among those
        // shown.
        WallClock.SetUtcNow(March(5, 19));
        Step();
        App.SetFocus(false);
        WallClock.SetUtcNow(March(6, 9));
        Step(3);
        Assert.Equal([Text("morning2")], shown);

        // This jump passes the second evening, the whole third day and the fourth morning at once;
        // only the latest of them is shown.
        WallClock.SetUtcNow(March(8, 12));
        Step(3);
        Assert.Equal([Text("morning2"), Text("morning4")], shown);
    }

    [Fact]
    public void The_stored_lists_keep_nothing_that_has_passed()
    {
        SwitchOn();
        // By now 27 mornings and 26 evenings have passed, and none of them may linger in the
        // stored lists.
        WallClock.SetUtcNow(March(31, 12));
        RestartGame();
        ReturnToLobby();

        var stored = JsonConvert.DeserializeObject<NotificationsSaveData>(Preferences.GetString(NotificationsStorage.NotificationsPrefsKey))!;
        Assert.Equal(
            Planned.Count,
            stored.ManualNotifications!.Count + stored.ScheduledNotifications!.Count + stored.RepeatedNotifications!.Count);
    }

    [Fact]
    public void Mornings_are_those_of_the_players_zone_also_after_its_clocks_change()
    {
        WallClock.SetLocalTimeZone(TimeZoneInfo.FindSystemTimeZoneById("America/New_York"));
        SwitchOn();
        // Nine in the morning in New York is 14:00 UTC on 5 March, but 13:00 UTC on the 9th, since
        // daylight saving time begins on the 8th.
        Assert.Equal((March(5, 14), March(9, 13)), (Planned[0].FireUtc, Planned[8].FireUtc));
    }

    [Fact]
    public void After_a_clock_ran_ahead_reminders_come_on_the_player_s_real_mornings_and_evenings()
    {
        // The first plan is made in April 2027. Once the clock is back in March 2026, the check of
        // the year below shows that nothing of that plan is left.
        WallClock.AdjustTime(March(4, 12).AddDays(400.3));
        SwitchOn();
        WallClock.AdjustTime(March(12, 12));
        PlayerProgress.Totals.LastExitTime = Clock.Utc.AddDays(-3);
        ReturnToLobby();

        Assert.InRange(Planned[0].FireUtc, March(12, 19), March(13, 9));
        Assert.All(Planned, planned => Assert.True(planned.FireUtc is { Year: 2026, Hour: 9 or 19 }));
    }

    /// <summary>
    /// The hour is counted from the start of 12 March, and the slot in question is at 19:00. An end
    /// at 23 lies behind the slot, 19 falls right on it, and 25 means 01:00 on the 13th; the last
    /// two expect silence. A null speaker means that the slot stays empty.
    /// </summary>
    [Theory]
    [InlineData(14, 23, AdChain)]
    [InlineData(MegaChestConfig.AdsForTheChest, 23, MegaChest)]
    [InlineData(MegaChestConfig.AdsForTheChest + 1, 23, MegaChest)]
    [InlineData(MegaChestConfig.AdsForTheChest, 23, null, true)]
    [InlineData(14, 23, null, true)]
    [InlineData(15, 25, null)]
    [InlineData(15, 19, null)]
    public void After_the_first_week_a_source_speaks_while_its_reason_holds(
        int watched, int endHour, NotificationSourceType? speaker, bool hasNoAds = false)
    {
        WallClock.SetUtcNow(March(12, 12));
        PlayerProgress.Totals.LastExitTime = March(1, 0);
        Controller<MegaChestModelController>().SetWatchedAdsCount(watched);
        Controller<MegaChestModelController>().EndTime = March(12, endHour);
        if (hasNoAds) AdErrand.Ads.SetNoAds();
        SwitchOn();

        var tonight = Planned.Find(planned => planned.FireUtc == March(12, 19));
        if (speaker is { } source) Assert.Contains(tonight!.Text, TextsOf(source));
        else Assert.Null(tonight);
        // Whether or not the evening is used, the next morning must be planned.
        Assert.Equal(March(13, 9), Planned.First(planned => planned.FireUtc > March(12, 19)).FireUtc);
    }

    [Fact]
    public void Half_done_missions_give_one_reminder_an_hour_after_the_last_plan_and_a_full_purse_joins_the_run()
    {
        var mission = Controller<MissionsModelController>().GetMissionsProgress()[0].MissionId;
        // Completes one mission and leaves the others, which is what makes the set half done.
        Manager<MissionManager>().IncreaseMissionProgress([mission], Manager<MissionManager>().GetMissionData(mission).Target);
        Controller<CurrenciesModelController>().SetCoins(9999);
        SwitchOn();
        // Even 9999 coins do not count as a full purse here; the reminder comes only after the
        // gems are raised to 200.
        Assert.DoesNotContain(Planned, planned => TextsOf(CurrencyOverflow).Contains(planned.Text));

        Controller<CurrenciesModelController>().SetGems(200);
        WallClock.Advance(TimeSpan.FromMinutes(30));
        RestartGame();
        ReturnToLobby();
        var reminder = Assert.Single(Planned, planned => TextsOf(MissionsUncompletedProgress).Contains(planned.Text));
        // The first plan was made at 12:00 and the last at 12:30, so the single reminder moves to
        // 13:30 and does not stay at 13:00 as well.
        Assert.Equal(March(4, 13.5), reminder.FireUtc);
        Assert.Contains(Planned, planned => TextsOf(CurrencyOverflow).Contains(planned.Text));
    }

    [Fact]
    public void What_is_planned_when_the_player_looks_elsewhere_is_still_true_and_in_his_language()
    {
        WallClock.SetUtcNow(March(12, 12));
        PlayerProgress.Totals.LastExitTime = Clock.Utc;
        var missions = Controller<MissionsModelController>().GetMissionsProgress().ConvertAll(saved => saved.MissionId);
        Manager<MissionManager>().IncreaseMissionProgress(missions[..1], int.MaxValue);
        Controller<CurrenciesModelController>().SetGems(200);
        SwitchOn();
        foreach (var source in new[] { Gift, MissionsUncompletedProgress, CurrencyOverflow })
            Assert.Contains(Planned, planned => TextsOf(source).Contains(planned.Text));

        // Collecting the day's reward and finishing all missions takes away two of the three
        // reasons, so only the full purse may still speak.
        var calendar = Controller<MonthRewardsModelController>();
        Assert.True(calendar.TryCollectDayReward(calendar.GetData().TotalReceivedRewards, maxDaysCount: 28));
        Manager<MissionManager>().IncreaseMissionProgress(missions, int.MaxValue);
        Texts.SetLanguage("Russian");
        // Losing focus is what makes the game plan again, with the current state and language.
        App.SetFocus(false);
        // TextsOf translates when it is called, so the texts expected here are already Russian.
        Assert.Equal(TextsOf(CurrencyOverflow), Planned.Select(planned => planned.Text).Distinct());

        App.SetFocus(true);
        Controller<CurrenciesModelController>().SetGems(0);
        App.SetFocus(false);
        Assert.Empty(Planned);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_chest_switches_reminders_on_but_none_undoes_the_players_off(bool wereOnInOldVersion)
    {
        // An old preference that was on and a first opened chest must both lead to reminders being
        // on.
        if (wereOnInOldVersion) RestartGame(() => CustomPlayerPrefs.SetBool(GamePrefs.PUSHNOTIFICATION_ENABLED, true));
        else OpenChests();
        Assert.True(IsOn);
        ReturnToLobby();
        Play(0.5f);
        Press("settings");
        Play(0.5f);
        Press("Notifications");

        RestartGame();
        // Opening chests again must not override the player's choice to switch them off.
        OpenChests();

        Assert.False(IsOn);
        Assert.Empty(Planned);

        static void OpenChests()
        {
            Assert.True(ChestLootPopup.Open(ChestType.Gold, 1, ChestPayment.Free));
            Play(1);
            ReturnToLobby();
            // The task is dropped because the test waits for the screen itself to appear.
            _ = ChestStage.Present(new Prize.Cards(RobotNameType.Dred, 3));
            PlayUntil(() => Objects.First<ChestScreen>() is not null);
            Play(1);
        }
    }

    [Fact]
    public void A_player_who_refuses_is_not_asked_again()
    {
        LocalNotifications.AsksForPermission = true;
        LocalNotifications.Permission = NotificationPermission.NotAsked;
        var asking = NotificationService.RequestNotificationsPermission();
        Step(5);
        // The request stays open until the permission is answered.
        Assert.False(asking.IsCompleted);
        LocalNotifications.Permission = NotificationPermission.Denied;
        Finish(asking);

        // Put back to not asked, so that a second question would be possible. The request must now
        // finish with nobody answering, and leave both values as they are.
        LocalNotifications.Permission = NotificationPermission.NotAsked;
        SwitchOn();
        Assert.Equal((false, NotificationPermission.NotAsked), (IsOn, LocalNotifications.Permission));
    }

    [Theory]
    [InlineData("{broken")]
    [InlineData("""{"ScheduledNotifications":[null],"ManualNotifications":null,"Pending":{"1":null}}""")]
    public void Nonsense_in_the_stored_lists_and_a_table_without_texts_stop_nothing(string stored)
    {
        Preferences.SetString(NotificationsStorage.NotificationsPrefsKey, stored);
        Preferences.SetString("engine_notifications", stored);
        RestartGame();
        // Done after the restart and before SwitchOn, so that planning meets a table without
        // texts.
        Assets.Load(Application.NotificationsConfig).SourceNotifications.Clear();
        SwitchOn();
        ReturnToLobby();
        // Two slots on each of the first seven days remain; the long run after them has no texts
        // to use.
        Assert.Equal(14, Planned.Count);
    }

    /// <summary>
    /// Runs the permission request to its end. Reminders are planned if it is granted, while after
    /// a refusal the setting stays off.
    /// </summary>
    static void SwitchOn() => Finish(NotificationService.RequestNotificationsPermission());
    /// <summary>
    /// Hours may be fractions or go past midnight: 13.5 is 13:30, and 25 is 01:00 on the next day.
    /// </summary>
    static DateTime March(int day, double hour) => new DateTime(2026, 3, day, 0, 0, 0, DateTimeKind.Utc).AddHours(hour);
    static string Text(string id) => Texts.Translate($"reminder.{id}");

    static IEnumerable<string> TextsOf(NotificationSourceType source) => Assets.Load(Application.NotificationsConfig)
        .GetNotificationsBySource(source).Select(text => Texts.Translate(text.BodyLocalizationKey));
}
