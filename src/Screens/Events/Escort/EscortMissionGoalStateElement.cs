namespace Screens;

/// <summary>The star of a goal, and under it how much of the cargo must arrive to win it.</summary>
public class EscortMissionGoalStateElement : Component
{
    public TwoStateImage StarImage = null!;
    public SceneObject PercentageValueRoot = null!;
    public Label PercentageValueText = null!;

    bool asksForHealth;

    public void Initialize(bool isCompleted, IEscortMissionGoal goal)
    {
        asksForHealth = goal is CargoHealthMissionGoal;
        if (goal is CargoHealthMissionGoal { MinHealthPercentage: var share })
            PercentageValueText.Text = $">{(int)(share * 100)}%";
        UpdateCompletedState(isCompleted);
    }

    public virtual void UpdateCompletedState(bool isCompleted)
    {
        StarImage.SetState(isCompleted);
        PercentageValueRoot.Active = asksForHealth && !isCompleted;
    }
}
