namespace Game;

/// <summary>Knows how far the main camera sees, for what turns back at the edge of the screen.</summary>
public class CullingManager : Script, IAsyncInitializable, IUpdatable
{
    Camera? camera;
    UpdateService? service;
    int updateId;

    /// <summary>The sides of the camera's view, as of this frame's pass: left, right, bottom, top, near, far.</summary>
    public Plane[] Planes { get; } = new Plane[6];

    public Task InitializeAsync()
    {
        camera = Camera.Main;
        if (service is null) updateId = (service = ServiceLocator.GetManager<UpdateService>()).Register(this);
        return Task.CompletedTask;
    }

    public virtual void CustomUpdate(float deltaTime)
    {
        if (camera.IsLive()) camera.Planes(Planes);
    }

    protected override void OnDeactivated()
    {
        service.Live()?.Unregister(this, updateId);
        service = null;
    }
}
