namespace Engine;

/// <summary>Shows a mesh at its object. All views of one mesh are drawn together, so build a mesh once and share it.</summary>
public sealed class MeshView : MaterialVisual
{
    /// <summary>What it shows.</summary>
    public Mesh? Mesh;

    /// <summary>Loaded at waking when no <see cref="Mesh"/> was given.</summary>
    public AssetRef<Mesh> Address;

    public override Bounds Bounds => (Mesh?.Bounds ?? default).Transformed(Transform.LocalToWorld);

    protected override void OnCreated()
    {
        if (Address.IsValid) Mesh ??= Assets.Load(Address);
    }
}
