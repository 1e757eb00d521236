using static Game.SevenDaysTaskType;

namespace Game;

/// <summary>One task of the viewed day. Collecting it gives its reward and adds its points to those of the event.</summary>
public sealed class UISevenDaysTaskElement : Component
{
    public TaskRow Row = null!;
    public RewardFocusView Focus = null!;
    public Label PointsText = null!;

    /// <summary>The picture of what is to be done, for the types that have one.</summary>
    public Dictionary<SevenDaysTaskType, AssetRef<Sprite>> TypeIcons = [];

    PointsCounter? points;

    internal SevenDaysTaskSaveData Saved { get; private set; } = new();

    static SevenDaysManager Week => ServiceLocator.GetManager<SevenDaysManager>();
    static SevenDaysModelController Model => PlayerProfile.GetModelController<SevenDaysModelController>();

    public static int GetCurrentProgressForTaskType(SevenDaysTaskType type) => Model.GetProgressValue(type);

    /// <param name="counter">Where the task's points fly to.</param>
    public void Initialize(SevenDaysTaskSaveData save, PointsCounter counter)
    {
        Saved = save;
        points = counter;
        UpdateUI();
    }

    public void UpdateUI()
    {
        var task = Week.GetTaskData(Saved.TaskId);
        var (value, goal) = ProgressOf(task);
        var prize = Prizes.Of(task.RewardType, task.RewardAmount);

        // The saved task says whether it is finished, whatever the counter of its type has come to.
        Row.Show(Texts.Translate(task.DescriptionKey), Saved.IsCompleted ? goal : Math.Min(value, goal - 1), goal, prize,
            Saved.IsCollected, leadsSomewhere: false);
        Row.ProgressText.Text = $"{value}/{goal}";
        Row.Tile.Show(prize, task.IconReference);
        if (TypeIcons.TryGetValue(task.TaskType, out var icon)) icon.SetLoadedSpriteWithReferenceCheck(Row.Icon, LifeToken);
        PointsText.Text = $"{task.Target}";
        Focus.SetActiveClaimFlag(Row.State == ClaimState.Ready);
    }

    public void CollectReward()
    {
        // The list is sorted anew during the call, after which this row shows another task.
        var task = Week.GetTaskData(Saved.TaskId);
        var origin = PointsText.UiRect.WorldArea.Centre;
        int before = Model.GetProgressValue();
        if (!Week.CollectTaskReward(task.TaskId)) return;

        points?.Expect(before, task.Target);
        Model.SetProgressValue(before + task.Target);
        PlayerProfile.SaveSoon();
        SevenDaysReceipt.Show(
            [Prizes.Of(task.RewardType, task.RewardAmount), Prizes.Of(RewardType.SevenDaysValue, task.Target)],
            afterwards: () => points?.Fly(origin));
    }

    (int Value, int Goal) ProgressOf(SevenDaysTaskData task) => task.TaskType switch
    {
        CompleteLand or EquipEquipment => (Saved.IsCompleted ? 1 : 0, 1),
        SpendCoins or SpendGems => (GetCurrentProgressForTaskType(task.TaskType), task.RequiredCount),
        _ => (GetCurrentProgressForTaskType(task.TaskType), task.RequiredCount > 0 ? task.RequiredCount : task.Target),
    };
}
