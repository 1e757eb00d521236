namespace Game;

/// <summary>The arrows at the screen's edge that lead to something out of sight.</summary>
[Shared]
public sealed class PointersConfig
{
    public Dictionary<PointType, AssetRef<Template>> Pointers = [];

    /// <summary>Empty for a kind without one.</summary>
    public AssetRef<Template> GetPointerPrefabReference(PointType pointerType) => Pointers.GetValueOrDefault(pointerType);
}

public enum PointType { Boss = 0 }
