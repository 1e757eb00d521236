namespace Screens;

/// <summary>The star of a goal, and under it how much of the cargo must arrive to win it.</summary>
public class EscortMissionGoalStateElement : Component
{
    internal SceneObject PercentageValueRoot = null!;
    internal Label PercentageValueText = null!;
    protected TwoStateImage StarImage = null!;
    bool asksForHealth;

    /// <summary>Gives it its look, for whatever shows the goals of a mission.</summary>
    /// <param name="namesCargo">By its picture. Where room is short, the page says it once.</param>
    internal SceneObject Dress(float size, float textSize, bool namesCargo = true)
    {
        var star = Ui.Icon("icons/medal-empty", size).Pinned(Alignment.Centre, y: textSize / 2).As(out Image image);
        StarImage = new TwoStateSpriteImage
        {
            Image = image, ActiveSprite = Assets.Load<Sprite>("icons/medal"), InactiveSprite = Assets.Load<Sprite>("icons/medal-empty"),
        };
        var share = Ui.Label(size: textSize).As(out PercentageValueText);
        return Ui.Box("Goal").With(this).With(StarImage).Holding(
            star,
            Ui.Row(gap: 2, namesCargo ? [Ui.Icon("icons/cargo", 1.1f * textSize), share] : [share])
                .Pinned(Alignment.Centre, y: -size / 2).As(out PercentageValueRoot));
    }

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
