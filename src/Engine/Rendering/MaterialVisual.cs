namespace Engine;

/// <summary>A visual that wears a material.</summary>
public abstract class MaterialVisual : Visual
{
    [Authored] Common common = new(new Material());
    [Authored] Material? own;

    /// <summary>The one it has in common with others. Setting it drops the own copy.</summary>
    public Material SharedMaterial
    {
        get => common.Material;
        set => (common, own) = (new(value), null);
    }

    /// <summary>Its own copy, made at the first access.</summary>
    public Material Material
    {
        get => own ??= common.Material.Copy();
        set => own = value;
    }

    /// <summary>The one it is drawn with; looking makes no copy.</summary>
    public Material ShownMaterial => own ?? common.Material;

    /// <summary>Lets a copy of the object refer to the same common material, while it gets an own material of its own.</summary>
    [Shared]
    sealed record Common(Material Material);
}
