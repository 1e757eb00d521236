namespace Game;

/// <summary>The ring on the ground that shows how far something sees.</summary>
[Shared]
public sealed class DetectionIndicatorVisualsConfig
{
    public AssetRef<Template> IndicatorReference;

    /// <summary>A factor on the ring's size.</summary>
    public float IndicatorMultiplier = 1;

    public DetectionVisualData DefaultData = new(Colour.White);

    /// <summary>For lands on whose ground the default would not show.</summary>
    public Dictionary<LandType, DetectionVisualData> DetectionVisuals = [];

    public DetectionVisualData GetTypedOrDefaultData(LandType landType) => DetectionVisuals.GetValueOrDefault(landType, DefaultData);
}

public readonly record struct DetectionVisualData(Colour Color);
