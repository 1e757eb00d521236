namespace Game;

/// <summary>Reports each use of a skill, for missions and lessons that count them.</summary>
public sealed class AbilityUsageTracker : Script
{
    public void Follow(BaseDraggableButton button)
    {
        button.OnClick.Add(Increase);
        button.OnEnd.Add(Increase);
    }

    public void Increase()
    {
        if (ServiceLocator.TryGetManager(out ProgressManager? progress)) progress.InvokeOnAnyAbilityUsedEvent();
    }
}
