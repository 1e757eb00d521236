using static Game.SevenDaysTaskType;

namespace Screens;

/// <summary>One task of the viewed day. Collecting it gives its reward and adds its points to those of the event.</summary>
public sealed class UISevenDaysTaskElement : Component
{
    const float StarSize = 78;

    /// <summary>The picture of what is to be done.</summary>
    static readonly Dictionary<SevenDaysTaskType, AssetRef<Sprite>> TypeIcons = new()
    {
        [EnterGame] = "icons/garage", [KillEnemies] = "icons/swords", [DefeatBoss] = "icons/skull",
        [SpendCoins] = "icons/coin-sack", [SpendGems] = "icons/gem-crate", [UpgradeRobot] = "icons/up",
        [OpenChests] = "icons/chest", [OpenAnyChest] = "icons/chest", [OpenSilverChest] = "chests/silver",
        [EquipEquipment] = "icons/gear", [AlfaCards] = "icons/card", [WatchAds] = "icons/video",
        [CompleteEscortMission] = "icons/cargo",
    };

    internal TaskRow Row = null!;
    RewardFocusView focus = null!;
    Label pointsText = null!;
    PointsCounter? points;

    internal SevenDaysTaskSaveData Saved { get; private set; } = new();

    static SevenDaysManager Week => ServiceLocator.GetManager<SevenDaysManager>();
    static SevenDaysModelController SavedWeek => SevenDaysManager.Model;

    public static SceneObject Build()
    {
        var task = new UISevenDaysTaskElement();
        var row = TaskBoard.Row(SevenDaysLook.Rows, out task.Row, out task.focus);

        // On the corner of the prize, but over the ring of the keys, which reaches there from "Claim".
        task.Row.ClaimButton.Object.Parent!.Holding(Ui.Icon(SevenDaysLook.Points, StarSize)
            .Pinned(Alignment.Left, -Theme.Gap - Theme.Lift, task.Row.Tile.UiRect.Size.Y / 2 - 1.5f * TaskBoard.Gap)
            .Holding(Ui.Label(size: Theme.SmallText).Stretched(0, 0, Theme.Lift, 0).As(out task.pointsText)));
        task.Row.ClaimButton.Object.Calls<UISevenDaysTaskElement>(it => it.CollectReward());
        return row.With(task);
    }

    /// <param name="counter">Where the task's points fly to.</param>
    public void Initialize(SevenDaysTaskSaveData save, PointsCounter counter)
    {
        Saved = save;
        points = counter;
        UpdateUI();
    }

    internal void CollectReward()
    {
        var task = Week.GetTaskData(Saved.TaskId);
        var origin = pointsText.UiRect.WorldArea.Centre;
        int before = SavedWeek.GetProgressValue();
        if (!Week.CollectTaskReward(task.TaskId)) return;

        points?.Expect(before, task.Target);
        SavedWeek.SetProgressValue(before + task.Target);
        GiftPopup.Show(
            [Prizes.Of(task.RewardType, task.RewardAmount), Prizes.Of(OfferedReward.SevenDaysValue, task.Target)],
            Row.Tile, onSeen: () => points?.Fly(origin), light: Theme.Sky);
    }

    static int GetCurrentProgressForTaskType(SevenDaysTaskType type) => SavedWeek.GetProgressValue(type);

    void UpdateUI()
    {
        var task = Week.GetTaskData(Saved.TaskId);
        var (value, goal) = ProgressOf(task);
        var prize = Prizes.Of(task.RewardType, task.RewardAmount)?.Pictured(task.IconReference);

        // A land is known by its name and its picture.
        var land = task.TaskType == CompleteLand
            ? ServiceLocator.GetManager<LandsManager>().All.ElementAtOrDefault(task.RequiredCount - 1) : null;

        // The saved task says whether it is finished, whatever the counter of its type has come to.
        Row.Show(land?.Goal ?? Texts.Translate(task.DescriptionKey), Saved.IsCompleted ? goal : Math.Min(value, goal - 1), goal, prize,
            Saved.IsCollected, leadsSomewhere: false);
        Row.ProgressText.Text = $"{value}/{goal}";
        if (land is not null) land.LandVisual.LandImageReference.SetLoadedSpriteWithReferenceCheck(Row.Icon, LifeToken);
        else if (TypeIcons.TryGetValue(task.TaskType, out var icon)) icon.SetLoadedSpriteWithReferenceCheck(Row.Icon, LifeToken);
        pointsText.Text = $"{task.Target}";
        focus.SetActiveClaimFlag(Row.State == ClaimState.Ready);
    }

    (int Value, int Goal) ProgressOf(SevenDaysTaskData task) => task.TaskType switch
    {
        CompleteLand or EquipEquipment => (Saved.IsCompleted ? 1 : 0, 1),
        SpendCoins or SpendGems => (GetCurrentProgressForTaskType(task.TaskType), task.RequiredCount),
        _ => (GetCurrentProgressForTaskType(task.TaskType), task.RequiredCount > 0 ? task.RequiredCount : task.Target),
    };
}
