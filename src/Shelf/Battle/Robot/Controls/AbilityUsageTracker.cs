namespace Game;

/// <summary>Lets a control without an <see cref="AbilityInputHandler"/> report a use of its skill.</summary>
public sealed class AbilityUsageTracker : Script
{
    ProgressManager? progress;

    public void Increase() => (progress = progress.Live() ?? ServiceLocator.GetManager<ProgressManager>()).InvokeOnAnyAbilityUsedEvent();
}
