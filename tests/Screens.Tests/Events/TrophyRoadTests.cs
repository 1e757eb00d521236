/*
 * Checks the trophy road in its popup: which step can be taken, what it pays, where the list comes
 * to rest and how an older saved level is read. Most tests set a trophy count, let OpenWithOnly
 * collect the steps that should not wait, and then press a card. Steps are indexed from 0 but
 * their buttons are named from 1, so index 2 is pressed as Step3. Balances and collected steps are
 * read from the models, and some again after a restart, to tell what is stored from what is only
 * shown.
 */
namespace Screens.Tests;

public class TrophyRoadTests : GameTest
{
    public TrophyRoadTests() => Play(1.5f);

    static PathToFameModelController Road => Controller<PathToFameModelController>();
    static List<TrophyElement> Steps => [.. Manager<TrophyManager>().GetSquadData()];
    static TrophyRoadPopup Popup => Objects.First<TrophyRoadPopup>()!;

    [Fact]
    public void A_step_pays_once_and_the_badge_clears()
    {
        OpenWithOnly(step: 2);
        var badge = LobbyMark("Profile").Object;
        long coins = Till.Balance(Currency.Coins);
        Assert.True(badge.Active);

        Press("Step3/Card");
        // A second request for the same step while its coins are still on their way. The total may
        // rise by 300 only once.
        Popup.Rows.Single(row => row.Index == 2).CoinsButtonPressed();
        Play(0.3f);
        // The purse on the popup keeps the old sum at first and shows the new one only after the
        // next two seconds.
        Assert.Equal(coins, Popup.Wallet.Coins!.Value);
        Play(2);
        Assert.Equal((coins + 300, false), (Popup.Wallet.Coins.Value, badge.Active));
        RestartGame();
        Assert.Equal((coins + 300, true), (Till.Balance(Currency.Coins), Road.IsPathToFameElementCollected(2)));
    }

    [Fact]
    public void A_step_that_is_not_reached_turns_over_and_gives_nothing()
    {
        OpenWithOnly(step: 2);
        // With step 2 reached, the target is the step after it, with none of its 10 trophies yet.
        var row = Popup.Rows[Popup.TargetIndex];
        Assert.Equal((3, "0/10"), (row.Index, row.ProgressText.Text));
        Press("Step4/Card");
        row.CoinsButtonPressed();
        Play(0.6f);
        Assert.Equal((true, false), (row.BackRoot.Object.Active, Road.IsPathToFameElementCollected(3)));
        Assert.Equal("Reach pilot level 4 to unlock", Popup.InfoMessageToUnlock.Text);
        // A second press turns the card back. It must end at full scale and not stay narrowed from
        // the turn.
        Press("Step4/Card");
        Play(0.6f);
        Assert.Equal((true, Vector3.One), (row.FrontRoot.Object.Active, row.FrontRoot.LocalScale));
    }

    [Fact]
    public void It_opens_on_a_chest_that_was_left_far_behind_and_finds_back_there()
    {
        // Trophies reach step 20, but only step 3 is left to take, so the popup has to open far
        // above or below the player's own place.
        OpenWithOnly(step: 3, reached: 20);
        // Scrolls away from the waiting chest, so that the button has a way to lead back.
        Popup.ScrollRect.VerticalPosition = 1;
        Play(0.2f);
        Press("Down");
        Play(0.6f);
        Assert.False(((TrophyPopup)Popup).ButtonLeft.Active);
        Press("Step4/Card");
        Assert.Equal(1, ChestKeys.Of(ChestType.Bronze));
    }

    [Fact]
    public void Opened_with_a_key_it_rests_on_its_place()
    {
        Road.SetTrophies(Steps[20].TrophyCount);
        Hands.Tap(Key.Right);
        Focus.PassTo(Objects.All<Button>().Find(button => button.Object.Name == "Profile")!);
        Hands.Tap(Key.Enter);
        Play(2);
        // Opening by key also hands the focus to the popup, and that must not push the list away
        // from its target row.
        Assert.Equal(Popup.ScrollRect.PositionOf(Popup.Rows[Popup.TargetIndex].UiRect).Y, Popup.ScrollRect.VerticalPosition, 1e-4f);
    }

    /// <summary>
    /// Each row holds a level, the trophies, and the bounds of the stored progress bar around them,
    /// such as 600 between 540 and 630.
    /// </summary>
    [Theory]
    [InlineData(17, 600, 540, 630)]
    [InlineData(26, 1200, 1100, 1300)]
    [InlineData(30, 1700, 1400, 1600)]
    public void A_level_that_took_fewer_trophies_once_is_kept(int level, int trophies, int last, int next)
    {
        // The stored level never went beyond the road's last step.
        const int StepsOfOldRoad = 30;
        Road.SetTrophies(trophies);
        // The stored number is one above the level: 17 is stored as 18. Level 30 meets the cap, as
        // Min(31, 30) gives 30, and must still be read as 30.
        TrophyManager.LevelNumberOfPathToFame = Math.Min(level + 1, StepsOfOldRoad);
        (TrophyManager.MinNumberOfProgressbarPathToFame, TrophyManager.MaxNumberOfProgressbarPathToFame) = (last, next);
        RestartGame();
        // The count may be raised to keep the level, but must not fall.
        Assert.Equal((level, true), (Manager<TrophyManager>().GetStanding().Level, Road.TrophyCount >= trophies));
    }

    [Theory]
    [InlineData(TypeRewardTrophy.unlockingSpectre, RobotNameType.Spectre)]
    [InlineData(TypeRewardTrophy.unlockingSpider, RobotNameType.Spider)]
    public void A_robot_is_presented_and_the_way_leads_back_to_the_road(TypeRewardTrophy reward, RobotNameType robot)
    {
        int step = Steps.FindIndex(one => one.RewardType == reward);
        OpenWithOnly(step);
        Press($"Step{step + 1}/Card");
        Play(1.5f);
        Press("Claim");
        Play(3);
        var garage = Manager<VehicleManager>();
        Assert.Equal((true, Steps[step].RewardCount), (garage.IsRobotUnlocked(robot), garage.GetRobotCardsAmount(robot)));
        Assert.True(GUIManager.IsPopupOpen(PopupType.TrophyPopup));

        // Nobody knows any more whether he came or only his cards.
        var words = Popup.Rows.Single(row => row.Index == step).AllInChildren<Label>().Where(label => label.IsRunning);
        // Only running labels count, so texts that the row holds but does not show are left out.
        Assert.Empty(words.Select(label => label.Text).Intersect(["NEW ROBOT!", "Robot cards"]));
    }

    [Fact]
    public void The_new_players_road_closes_only_once_the_reward_is_taken()
    {
        Assets.Catalogue.WithShelf();
        Road.SetTrophies(Steps[1].TrophyCount + 1);
        long gems = Till.Balance(Currency.Gems);
        // The popup's task is not awaited. The second played next is what brings it up.
        GUIPopupManager.Instance!.ShowPopupAt(TutorialTrophyPopup.Address, isNeedUnscaledDeltaTime: true).Forget();
        Play(1);
        Assert.Equal((5, false), (Popup.Rows.Count, Popup.CloseButton!.Object.Active));
        Press("Step2/Card");
        Assert.Equal((gems + Steps[1].RewardCount, true), (Till.Balance(Currency.Gems), Popup.CloseButton.Object.Active));
    }

    [Fact]
    public void From_the_map_the_keys_alone_take_one_reward_after_the_other()
    {
        Road.SetTrophies(Steps[3].TrophyCount);
        Press("tab.lands");
        Play(0.6f);
        Press("trophy");
        Play(1);
        // No arrow is pressed in between, so the focus has to go on to the next reward by itself.
        for (int press = 0; press < 3; press++)
        {
            // The coins of the one before are just arriving.
            Play(1);
            Hands.Tap(Key.Enter);
        }
        Assert.Empty(Manager<TrophyManager>().GetWaitingSteps());
    }

    /// <summary>
    /// Reaching a step makes the earlier ones wait too, so all but the wanted one are collected
    /// before the popup opens. For example, step 3 with reached 20 leaves only index 3 to take.
    /// </summary>
    void OpenWithOnly(int step, int? reached = null)
    {
        Road.SetTrophies(Steps[reached ?? step].TrophyCount);
        foreach (int taken in Manager<TrophyManager>().GetWaitingSteps().Except([step])) Road.CollectPathToFameElement(taken);
        Press("Profile");
        Play(1.2f);
    }
}
