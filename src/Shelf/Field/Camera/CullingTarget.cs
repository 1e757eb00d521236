namespace Game;

/// <summary>Switches off what only costs time while its object is out of view.</summary>
public sealed class CullingTarget : Script
{
    /// <summary>Added to the box's size along each axis.</summary>
    const float BoundsOffset = 0.2f;

    /// <summary>Unset, it is the first animator in or below its object, if there is one.</summary>
    public IAnimationComponent? AnimationComponent;

    /// <summary>Gives the size of the box that is tested. It must be on a child.</summary>
    public Visual MeshRenderer = null!;

    /// <summary>The renderer's object is deactivated too.</summary>
    public bool CullRenderer = true;

    public SceneObject[] ObjectsToCull = [];

    [Authored] bool isVisible = true;
    Vector3 size;
    TargetCullingManager? manager;

    /// <summary>The box it had when it was enabled, carried along.</summary>
    public Bounds TargetBounds => new(Transform.Position, size);

    public void UpdateVisible(bool visible)
    {
        if (visible == isVisible) return;
        isVisible = visible;
        AnimationComponent?.SetVisible(visible);
        if (CullRenderer) MeshRenderer.Object.Active = visible;
        foreach (var other in ObjectsToCull) other.Active = visible;
    }

    protected override void OnCreated()
    {
        if (Object.InChildren<Animator>(inactiveToo: true) is { } animator) AnimationComponent ??= new AnimatorComponent(animator);
    }

    protected override void OnActivated()
    {
        size = MeshRenderer.Bounds.Size + new Vector3(BoundsOffset);
        if (ServiceLocator.TryGetManager(out manager)) manager.RegisterTarget(this);
    }

    protected override void OnDeactivated() => manager.Live()?.UnregisterTarget(this);
}
