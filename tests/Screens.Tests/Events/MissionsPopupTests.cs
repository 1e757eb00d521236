/*
 * Checks the missions page from finished mission to collected milestone, by mouse, by keys and by
 * direct calls to its handlers. A claimed mission adds 20 points to its period, day or week, and
 * the points unlock milestones on the track and finally a chest. TaskSamples or
 * IncreaseMissionProgress sets up the missions, Open shows the page, and the results are read both
 * from Missions, which holds the real state, and from the popup, whose numbers lag behind while
 * they count up. Tests that wait too briefly or too long therefore see other texts.
 */
using static Game.MissionType;
using static Game.UpdateMissionType;

namespace Screens.Tests;

public class MissionsPopupTests : MetaTest
{
    public MissionsPopupTests()
    {
        // The lobby button belongs to a feature with a required level, so the player is raised to
        // it before the lobby is used.
        RiseTo(FeatureTutorialType.Missions.GetRequiredLevel());
        Play(1.5f);
    }

    static MissionsPopup Popup => Objects.First<MissionsPopup>()!;
    /// <summary>
    /// Built anew on each read, so comparing it before and after an action shows how the rows have
    /// moved.
    /// </summary>
    static List<UIMissionElement> Rows => [.. Popup.AllInChildren<UIMissionElement>()];
    static string LobbyBadge => LobbyMark("lobby.missions").Text.Text;

    [Fact]
    public void Finished_missions_rise_to_the_top_count_up_and_put_the_badges_out()
    {
        string[] last = [.. Missions.GetMissionSaves(Day).TakeLast(2).Select(save => save.MissionId)];
        // The largest int finishes a mission whatever count it asks for. The last two are taken so
        // that their rise to the top can be seen.
        Missions.IncreaseMissionProgress(last, int.MaxValue);
        TaskSamples.AdvanceMissions(UpdateMissionType.Week, claimed: 0, finished: 1);
        Play(0.5f);
        // Two missions of the day and one of the week.
        Assert.Equal("3", LobbyBadge);

        Open();
        Assert.Equal(last, Rows.Take(2).Select(row => row.MissionId));
        // The tab that is open carries no number, though two missions wait in it.
        Assert.Equal(["", "1"], Popup.MissionTabs.Select(tab => tab.NewItemIndicator.Text.Text));
        Press("Task/Claim");
        // Claims the same mission a second time, past its button. The profile must stay at 20
        // points, while the label has yet to begin counting.
        Popup.OnMissionRewardClaimed(last[0]);
        Assert.Equal(("0", 20), (Popup.Points.Text.Text, Missions.GetProgressValue(Day)));
        Press("Task/Claim");
        // The second claim makes the label jump to the 20 of the first before it counts on to 40.
        Assert.Equal("20", Popup.Points.Text.Text);
        Play(2);
        Assert.Equal("40", Popup.Points.Text.Text);
        // Claimed rows keep their places while the player looks. They sink to the bottom once he
        // has gone to the other tab and back.
        Assert.Equal(last, Rows.Take(2).Select(row => row.MissionId));

        Press("missions.week");
        Press("Task/Claim");
        Press("missions.day");
        Assert.Equal(last, Rows.TakeLast(2).Select(row => row.MissionId));
        Play(2);
        // With no mission left to claim, the mark stands for the milestones that the points have
        // reached.
        Assert.Equal(("40", "!"), (Popup.Points.Text.Text, LobbyBadge));
        foreach (string tab in new[] { "missions.day", "missions.week" })
        {
            Press(tab);
            Press(Popup.Track.Stops[0].Claim.Button);
            Play(2);
        }
        Assert.Equal("", LobbyBadge);
    }

    [Fact]
    public void One_press_gives_every_reached_milestone_once_also_when_the_game_dies()
    {
        TaskSamples.AdvanceMissions(Day, claimed: 3, finished: 3);
        // Three claimed missions give 60 points, which reach the first three milestones. A lookup
        // yields an empty group for a reward type that is missing, so its sum is 0. Coins are
        // counted in units and gems singly.
        var reached = Missions.GetProgressValues(Day).Take(3).ToLookup(prize => prize.RewardType, prize => prize.RewardAmount);
        int coins = reached[EarnedReward.Coins].Sum() * Manager<CoinUnitManager>().GetCurrentCoinUnit();
        var expected = (Wallet.CoinsAmount + coins, Wallet.GemsAmount + reached[EarnedReward.Gems].Sum());
        Open();
        Assert.Equal(ClaimState.Locked, Popup.FinalCard.State);
        Press(Popup.Track.Stops[1].Claim.Button);
        // Repeats the claim and tries the locked final chest through the handlers, without their
        // buttons. Neither may add anything to the sum worked out above.
        Popup.Track.Pressed.Raise(1);
        Popup.OnCollectLastRewardButtonPressed();
        Step(15);

        // The rewards must have reached the stored profile by now, since the wallet is read after
        // a new start.
        KillAndStartAgain();
        Assert.Equal(expected, (Wallet.CoinsAmount, Wallet.GemsAmount));
        Assert.Empty(Missions.GetUnclaimedProgressRewards(Day));
    }

    [Fact]
    public void The_final_chest_comes_once_and_later_ways_back_do_not_lead_here()
    {
        TaskSamples.AdvanceMissions(Day, claimed: 5, finished: 5);
        int keys = ChestKeys.Of(ChestType.Silver);
        Open();
        Press("TakeFinal");
        Popup.OnCollectLastRewardButtonPressed();
        Play(0.5f);
        Press("GiftPopup/Claim");
        Play(0.5f);
        Assert.Equal((keys + 1, ClaimState.Taken), (ChestKeys.Of(ChestType.Silver), Popup.FinalCard.State));

        Hands.Tap(Key.Escape);
        Play(0.5f);
        // Shows cards from the lobby after the page was closed. Claiming them must end in the
        // lobby, so no way back to the missions may be left over from the chest.
        _ = ChestStage.Present(new Prize.Cards(RobotNameType.Dred, 3));
        Play(1);
        Press("Claim");
        Play(3);
        Assert.Equal((GameState.Lobby, false), (Application.CurrentGameState, GUIManager.IsPopupOpen(PopupType.MissionsPopup)));
    }

    [Fact]
    public void The_keys_begin_on_the_first_finished_mission_and_stay_for_the_next()
    {
        TaskSamples.AdvanceMissions(Day, claimed: 0, finished: 2);
        Open();
        // Stops once both missions are claimed, so that no further Enter reaches what has the
        // focus next. The third press is a reserve.
        for (int press = 0; press < 3 && Missions.GetUnclaimedMissions(Day) > 0; press++)
        {
            Hands.Tap(Key.Enter);
            Play(0.3f);
        }
        Assert.Equal(40, Missions.GetProgressValue(Day));
    }

    [Theory]
    [InlineData("missions.week", UpdateMissionType.Week)]
    [InlineData("missions.day", Day)]
    public void After_a_click_on_a_period_the_space_bar_claims_its_missions(string tab, UpdateMissionType period)
    {
        TaskSamples.AdvanceMissions(Day, claimed: 0, finished: 2);
        TaskSamples.AdvanceMissions(UpdateMissionType.Week, claimed: 0, finished: 2);
        Open();
        Press(tab);
        Play(0.5f);
        // Both periods have two finished missions, so a press that claimed in the wrong one would
        // leave this count too high.
        for (int left = 1; left >= 0; left--)
        {
            Hands.Tap(Key.Space);
            Play(0.5f);
            Assert.Equal(left, Missions.GetUnclaimedMissions(period));
        }
    }

    [Fact]
    public void With_nothing_to_take_today_the_page_opens_at_the_week()
    {
        TaskSamples.AdvanceMissions(UpdateMissionType.Week, claimed: 0, finished: 2);
        Press("lobby.missions");
        Play(0.6f);
        Assert.Equal(UpdateMissionType.Week, Popup.ActiveType);
        Assert.Equal("4d 23:00:00", Popup.RemainingTime.Label.Text);
        // Two presses claim the missions for 40 points and the rest take the milestones. Presses
        // left over must change nothing.
        for (int press = 0; press < 8; press++)
        {
            Hands.Tap(Key.Space);
            Play(1);
        }
        Assert.Equal((40, 0),
            (Missions.GetProgressValue(UpdateMissionType.Week), Missions.GetUnclaimedProgressRewards(UpdateMissionType.Week).Count));
    }

    [Fact]
    public void A_second_click_on_claim_does_not_lead_away()
    {
        var ids = Missions.GetMissionSaves(Day).ConvertAll(saved => saved.MissionId);
        Missions.IncreaseMissionProgress([ids[0]], int.MaxValue);
        Open();
        var claim = Rows[0].Row.ClaimButton;
        // Remembered before the press, because the later clicks must hit the same spot whatever
        // stands there by then.
        var place = claim.TouchPoint;
        Press(claim);
        for (int click = 0; click < 3; click++)
        {
            Play(0.5f);
            ClickAt(place);
        }
        Play(1);
        Assert.Equal(PopupType.MissionsPopup, GUIPopupManager.Instance!.TopPopup?.Type);
    }

    [Fact]
    public void Enter_takes_all_that_is_earned_and_then_neither_leaves_the_page_nor_starts_a_battle()
    {
        TaskSamples.AdvanceMissions(Day, claimed: 0, finished: 3);
        Open();
        // Far more presses than three missions and their milestones need; the surplus shows that
        // Enter does not go on to leave the page.
        for (int press = 0; press < 20; press++)
        {
            Hands.Tap(Key.Enter);
            Play(1);
        }
        Assert.Equal((60, 0), (Missions.GetProgressValue(Day), Missions.GetUnclaimedProgressRewards(Day).Count));
        Assert.Equal(PopupType.MissionsPopup, GUIPopupManager.Instance!.TopPopup?.Type);
    }

    [Fact]
    public void The_day_turns_while_the_player_looks()
    {
        TaskSamples.AdvanceMissions(Day, claimed: 5, finished: 5);
        Open();
        // Moves to one minute past the end of the day, hence 23:59:00 on the new countdown. The
        // page stays open and has to renew itself.
        WallClock.Advance(Day.GetEndTime() - Clock.Utc + TimeSpan.FromMinutes(1));
        Step(2);
        Assert.Equal(("23:59:00", "0"), (Popup.RemainingTime.Label.Text, Popup.Points.Text.Text));
        Assert.Equal(ClaimState.Locked, Popup.FinalCard.State);
        Assert.Equal(5, Rows.Count(row => row.Row.State == ClaimState.Locked));
    }

    [Theory]
    [InlineData(UpgradeRobot, PopupType.None)]
    [InlineData(ClimbTheRanks, PopupType.LandsPopup)]
    [InlineData(CompleteLands, PopupType.LandsPopup)]
    [InlineData(CompleteMadness, PopupType.LandsPopup)]
    [InlineData(OpenChests, PopupType.ShopPopup)]
    [InlineData(DoPatrol, PopupType.AutoModePopup)]
    public void Go_leads_to_where_the_mission_is_done(MissionType type, PopupType place)
    {
        Open();
        // Swaps in a single mission of the wanted type, copied from an existing save, while the
        // page is open. There is then one Go to press.
        Controller<MissionsModelController>().SetMissionsProgress([Missions.GetMissionSaves(Day)[0] with { MissionId = $"day_{type}" }]);
        Press("Go");
        Play(1);
        Assert.Null(Objects.First<MissionsPopup>());
        Assert.Equal(place, GUIPopupManager.Instance!.TopPopup?.Type ?? PopupType.None);
        Assert.Equal(type == UpgradeRobot, Application.CurrentGameState == GameState.SelectVehicle);
        // Three types lead to the same popup, and the tint tells madness from the other two.
        // Without that popup the value counts as false.
        Assert.Equal(type == CompleteMadness, Objects.First<LandsPopup>()?.MadnessTint.Active ?? false);
    }

    static void Open()
    {
        GUIManager.ShowPopupOnce(PopupType.MissionsPopup);
        Play(0.6f);
    }
}
