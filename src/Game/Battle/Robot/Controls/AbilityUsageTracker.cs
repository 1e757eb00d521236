namespace Game;

/// <summary>Lets a skill's control report a use, for missions and tutorials.</summary>
public sealed class AbilityUsageTracker : Script
{
    ProgressManager? progress;

    public void Increase() => (progress = progress.Live() ?? ServiceLocator.GetManager<ProgressManager>()).InvokeOnAnyAbilityUsedEvent();
}
