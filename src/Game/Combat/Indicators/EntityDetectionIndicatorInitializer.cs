namespace Game;

/// <summary>The ring on the ground that shows how far an enemy or the cargo sees.</summary>
public sealed class EntityDetectionIndicatorInitializer : Script
{
    public DetectionIndicatorVisualsConfig IndicatorConfig = new();
    public float Radius;
    public Vector3 SpawnOffset;

    /// <summary>Unset, its own object.</summary>
    public Transform? IndicatorRoot;

    [Dormant] public bool InitializeWhenEnabled = true;

    [Authored] SceneObject? indicator;

    public void Initialize(float newRadius)
    {
        Radius = newRadius;
        if (indicator is not null) IndicatorConfig.Show(indicator, Radius);
    }

    protected override void OnActivated()
    {
        if (indicator is not null) return;

        var (root, template) = (IndicatorRoot ?? Transform, AssetLoaderService.GetSceneObjectAsset(IndicatorConfig.IndicatorReference));
        indicator = Objects.Create(template, root.Object, root.Position + SpawnOffset, root.Rotation);
        if (InitializeWhenEnabled) Initialize(Radius);
    }
}
