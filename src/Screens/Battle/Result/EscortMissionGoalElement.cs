namespace Screens;

/// <summary>A goal on the result screen, with what it pays.</summary>
public sealed class EscortMissionGoalElement : EscortMissionGoalStateElement
{
    /// <summary>Pale, so that only this battle's medals shine.</summary>
    static readonly Colour WonEarlier = Colour.White.WithAlpha(0.45f);

    internal RewardView RewardView = null!;

    /// <summary>Over a reward that the player has.</summary>
    internal SceneObject CollectedRoot = null!;

    /// <summary>In place of the share of the cargo, for a medal of an earlier battle.</summary>
    internal SceneObject EarlierMark = null!;

    public Transform StarTransform => StarImage.Image!.Transform;

    public void Initialize(bool isCompleted, IEscortMissionGoal goal, CancellationToken cancellation)
    {
        Initialize(isCompleted, goal);
        EarlierMark.Active = isCompleted;
        if (isCompleted) StarImage.Image!.Colour = WonEarlier;
        ServiceLocator.GetManager<SpriteManager>().SetRewardSprite($"{goal.Reward.Type}", 1, RewardView.Icon, cancellation);
        RewardView.SetText(goal.Reward.Amount);
    }

    public override void UpdateCompletedState(bool isCompleted)
    {
        base.UpdateCompletedState(isCompleted);
        StarImage.Image!.Colour = Colour.White;
        CollectedRoot.Active = isCompleted;
    }
}
