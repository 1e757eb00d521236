namespace Game;

/// <summary>Tells every <see cref="CullingTarget"/> each frame whether the main camera can see it.</summary>
public sealed class CullingManager : Script, IAsyncInitializable, IUpdatable
{
    readonly List<CullingTarget> targets = [];
    Camera? camera;
    UpdateService? service;
    int updateId;

    /// <summary>Of the camera's view, as of this frame's pass: left, right, bottom, top, near, far.</summary>
    public Plane[] Planes { get; } = new Plane[6];

    public Task InitializeAsync()
    {
        camera = Camera.Main;
        if (service is null) updateId = (service = ServiceLocator.GetManager<UpdateService>()).Register(this);
        return Task.CompletedTask;
    }

    public void RegisterTarget(CullingTarget target) => targets.Add(target);

    public void UnregisterTarget(CullingTarget target) => targets.Remove(target);

    public void CustomUpdate(float deltaTime)
    {
        if (!camera.IsLive()) return;
        camera.Planes(Planes);

        // Hiding one target may deactivate others.
        for (int i = targets.Count - 1; i >= 0; i = Math.Min(i, targets.Count) - 1)
            targets[i].UpdateVisible(Camera.Sees(Planes, targets[i].TargetBounds));
    }

    protected override void OnDeactivated()
    {
        service.Live()?.Unregister(this, updateId);
        service = null;
    }
}
