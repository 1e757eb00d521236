namespace Screens.Tests;

/// <summary>A day or a week of missions ends, or the first week, and the player has not taken all that he reached in it.</summary>
public class PeriodTests : MetaTest
{
    readonly RewardBook book;

    public PeriodTests()
    {
        OpensDayGifts = false;
        Road.CollectPathToFameElement(0);
        StartTheSevenDays();
        while (Trophies.GetWaitingSteps() is [var step, ..]) Trophies.TryTake(step);

        // Those battles have finished missions.
        Missions.ClearMissionProgress();
        book = new();
    }

    /// <summary>Missions that wait to be claimed, or that were claimed and have won prizes; or the points of the first week.</summary>
    public enum Left { FinishedDay, ClaimedDay, FinishedWeek, ClaimedWeek, Points250, Points600 }

    public enum Place { Closed, Garage, Battle }

    public static TheoryData<Left, Place> Cases =>
        [.. from left in Enum.GetValues<Left>() from place in Enum.GetValues<Place>() select (left, place)];

    static GiftPopup? Page => Objects.First<GiftPopup>();

    [Theory]
    [MemberData(nameof(Cases))]
    public void All_that_was_reached_comes_once_and_on_one_page(Left left, Place place)
    {
        var (owed, end) = Leave(left);
        if (place == Place.Closed) Restart();
        if (place == Place.Battle) EnterBattle(BattleTest.FirstLand);
        WallClock.SetUtcNow(end);
        if (place == Place.Closed) StartGame();
        if (place == Place.Battle)
        {
            Play(2);
            Assert.Null(Page);
            CurrentRun.Controller.ClearLevelData();
            ReturnToLobby();
        }

        Play(3);
        Assert.Equal(PopupType.GiftPopup, GUIPopupManager.Instance!.TopPopup?.Type);
        Assert.Equal(Listed(owed), Listed(Page!.AllInChildren<PrizeTile>().Select(tile => tile.Prize)));
        book.Check();
        Press("GiftPopup/Claim");
        Play(1);

        RestartGame();
        Play(3);
        book.Check();
        Assert.Null(Page);
    }

    [Theory]
    [InlineData(Left.FinishedDay, false)]
    [InlineData(Left.FinishedDay, true)]
    [InlineData(Left.Points600, false)]
    [InlineData(Left.Points600, true)]
    public void Whoever_is_thrown_out_before_he_has_seen_it_has_it_once_and_sees_it_next_time(Left left, bool isSaved)
    {
        var (_, end) = Leave(left);
        PlayerProfile.SaveSoon();
        Step(15);
        EnterBattle(BattleTest.FirstLand);
        WallClock.SetUtcNow(end);
        Play(isSaved ? 3 : 0.05f);
        KillAndStartAgain();

        PlayUntil(() => Page is not null);
        book.Check();
    }

    static List<string> Listed(IEnumerable<Prize?> prizes) => [.. Prizes.Merge(prizes).Select(prize => $"{prize}").Order()];

    /// <summary>Gives what will be owed, and a moment after the end.</summary>
    (List<Prize?> Owed, DateTime End) Leave(Left left)
    {
        var (owed, end) = left switch
        {
            Left.Points250 => LeaveFirstWeek(250),
            Left.Points600 => LeaveFirstWeek(600),
            Left.FinishedDay or Left.ClaimedDay => LeaveMissions(UpdateMissionType.Day, left == Left.ClaimedDay),
            _ => LeaveMissions(UpdateMissionType.Week, left == Left.ClaimedWeek),
        };
        book.StartFromHoldings();
        book.Book($"{left}", owed);
        return (owed, end.AddMinutes(1));
    }

    /// <summary>If they are claimed, the first prize has been taken.</summary>
    static (List<Prize?> Owed, DateTime End) LeaveMissions(UpdateMissionType period, bool areClaimed)
    {
        Missions.RefreshMissions(period);
        var ids = Missions.GetMissionSaves(period).ConvertAll(saved => saved.MissionId);
        Missions.IncreaseMissionProgress(ids, int.MaxValue);
        if (areClaimed)
        {
            ids.ForEach(Missions.CompleteMission);
            Missions.SetProgressRewardCollected(0, period);
        }
        var prizes = Missions.GetProgressValues(period).Skip(areClaimed ? 1 : 0).Select(milestone => milestone.GetPrize())
            .Select(prize => prize is Prize.Chests won ? new Prize.Keys(won.Chest, won.Amount) : prize);
        return ([.. prizes], period.GetEndTime());
    }

    /// <summary>A finished task and the last day's gift wait too.</summary>
    static (List<Prize?> Owed, DateTime End) LeaveFirstWeek(int points)
    {
        const int LastDay = SevenDaysConfig.DayCount;
        for (int day = 2; day <= LastDay; day++) Week.UnlockDay(day);
        foreach (var type in new[] { SevenDaysTaskType.EnterGame, SevenDaysTaskType.UpgradeRobot }) Week.IncreaseTaskProgress(type, 100);
        foreach (var done in Week.Config.GetAllTasks()) Week.CollectTaskReward(done.TaskId);
        for (int day = 1; day < LastDay; day++) Week.TryCollectDayUnlockReward(day);

        // Its points are the last of them.
        var task = Week.GetTaskData("day1_KillEnemies");
        Week.IncreaseTaskProgress(task.TaskType, task.RequiredCount);
        Controller<SevenDaysModelController>().SetProgressValue(points - task.Target);

        List<Prize?> owed = [new Prize.Coins(task.RewardAmount), new Prize.Robot(RobotNameType.Alfa, 0), .. Week.Config.ProgressValues
            .Where(milestone => milestone.MaxValue <= points).Select(milestone => Prizes.Of(milestone.RewardType, milestone.RewardAmount))];

        // With the final prize she comes twice, the second time as her third card, which finishes one more task.
        if (points == 600)
            owed.AddRange([new Prize.Cards(RobotNameType.Alfa, 1), new Prize.Coins(Week.GetTaskData("day6_AlfaCards").RewardAmount)]);
        return (owed, Clock.Utc.Date.AddDays(LastDay));
    }
}
