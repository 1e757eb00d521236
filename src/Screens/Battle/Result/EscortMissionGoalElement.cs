namespace Screens;

/// <summary>A goal on the result screen, with what it pays.</summary>
public sealed class EscortMissionGoalElement : EscortMissionGoalStateElement
{
    internal RewardView RewardView = null!;

    /// <summary>Over a reward that the player has.</summary>
    internal SceneObject CollectedRoot = null!;

    public Transform StarTransform => StarImage.Image!.Transform;

    public void Initialize(bool isCompleted, IEscortMissionGoal goal, CancellationToken cancellation)
    {
        Initialize(isCompleted, goal);
        ServiceLocator.GetManager<SpriteManager>().SetRewardSprite($"{goal.Reward.Type}", 1, RewardView.Icon, cancellation);
        RewardView.SetText(goal.Reward.Amount);
    }

    public override void UpdateCompletedState(bool isCompleted)
    {
        base.UpdateCompletedState(isCompleted);
        CollectedRoot.Active = isCompleted;
    }
}
