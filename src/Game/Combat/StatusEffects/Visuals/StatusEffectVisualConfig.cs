namespace Game;

/// <summary>What is seen on a character while an effect lasts.</summary>
[Shared]
public sealed class StatusEffectVisualConfig
{
    /// <summary>The first entry of a type counts; a type without one shows nothing.</summary>
    public List<StatusEffectVisualData> StatusEffectVisuals = [];
}

/// <summary>The look of one type of effect, and where on its victim it sits.</summary>
public sealed class StatusEffectVisualData
{
    public StatusEffectType EffectType;
    public AssetRef<Template> VisualObjectReference;
    public ISpawnOrigin SpawnOrigin = new CenterSpawnOrigin();

    /// <summary>A point on a character.</summary>
    public interface ISpawnOrigin
    {
        Vector3 GetPoint(SceneObject target);
    }

    public Vector3 GetSpawnOrigin(SceneObject target) => SpawnOrigin.GetPoint(target);
}

/// <summary>Where the target stands.</summary>
public sealed class CenterSpawnOrigin : StatusEffectVisualData.ISpawnOrigin
{
    public Vector3 GetPoint(SceneObject target) => target.Transform.Position;
}
