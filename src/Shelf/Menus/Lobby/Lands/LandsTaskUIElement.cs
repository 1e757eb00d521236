using Content;

namespace Game;

/// <summary>The row of one task of a land: what it asks, what it pays, and whether that waits to be claimed.</summary>
public sealed class LandsTaskUIElement : Script
{
    public Button ClaimButton = null!;
    public Label DescriptionText = null!;
    public TaskRewardsBinder RewardsBinder = null!;

    /// <summary>Shown once the task is done and its rewards are claimed.</summary>
    public SceneObject CompletedObject = null!;

    /// <summary>Shown while the rewards of a task that is done wait.</summary>
    public List<SceneObject> UnclaimedObjects = [];

    ILandTaskData? task;
    bool canBeClaimed;

    public Signal<ILandTaskData> OnRewardClaim { get; } = new();

    public void Initialize(ILandTaskData taskData, bool completed, bool hasUnclaimedRewards)
    {
        task = taskData;
        DescriptionText.Text = task.Description;
        RewardsBinder.Initialize();
        foreach (var kind in task.PossibleRewards.GroupBy(reward => reward.TypeReward))
        {
            CustomDebug.Log($"{kind.Key}");
            RewardsBinder.SetReward(kind.Key, kind.Sum(reward => reward.Count));
        }
        Show(ClaimView.StateOf(isReached: completed, isTaken: completed && !hasUnclaimedRewards));
    }

    public void ClaimRewards()
    {
        if (!canBeClaimed || task is null) return;
        Show(ClaimState.Taken);
        OnRewardClaim.Raise(task);
    }

    protected override void OnActivated() => Listen(ClaimButton.Clicked, ClaimRewards);

    protected override void OnDeactivated() => CompletedObject.Active = canBeClaimed = false;

    void Show(ClaimState state)
    {
        canBeClaimed = state == ClaimState.Ready;
        CompletedObject.Active = state == ClaimState.Taken;
        foreach (var part in UnclaimedObjects) part.Active = canBeClaimed;
    }
}
