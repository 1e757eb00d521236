namespace Game;

/// <summary>A script that the <see cref="UpdateService"/> calls for as long as it is enabled.</summary>
public abstract class UpdatedScript : Script, IUpdatable
{
    UpdateService? service;
    int updateId;

    public abstract void CustomUpdate(float deltaTime);

    protected override void OnActivated() => updateId = (service = ServiceLocator.GetManager<UpdateService>()).Register(this);
    protected override void OnDeactivated() => service.Live()?.Unregister(this, updateId);
}
