namespace Game;

/// <summary>A script that the <see cref="UpdateService"/> calls for as long as it is enabled.</summary>
public abstract class UpdatedScript : Script, IUpdatable
{
    UpdateService? service;
    int updateId;

    public abstract void CustomUpdate(float deltaTime);

    protected override void OnActivated() => updateId = (service = ServiceLocator.GetManager<UpdateService>()).Register(this);
    protected override void OnDeactivated() => service.Live()?.Unregister(this, updateId);

    /// <summary>Without its base, an heir's <see cref="OnActivated"/> would leave it standing still for no visible reason.</summary>
    protected override void OnStarted()
    {
        if (service is null) throw new InvalidOperationException($"{GetType().Name}.OnActivated has to call base.OnActivated.");
    }
}
