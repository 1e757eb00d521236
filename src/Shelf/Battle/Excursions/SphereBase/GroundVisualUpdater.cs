namespace Game;

/// <summary>Tells the material of the ground round a base how far the shield reaches.</summary>
public sealed class GroundVisualUpdater : Script
{
    /// <summary>Units of the shield for each unit of the material's scale.</summary>
    public const float UnitsPerScale = 10;

    public static readonly int MaskSize = StableHash.Of("_Scale");

    public MaterialVisual Renderer = null!;
    public SphereBase SphereBase = null!;

    protected override void OnFrame(float dt)
    {
        float size = SphereBase.Shield is { Object.Active: true } shield ? shield.Size : 0;
        Renderer.Material.SetVector(MaskSize, new(size / UnitsPerScale, 0, 0, 0));
    }
}
