namespace Game;

/// <summary>Dresses the parts of a body that have an id.</summary>
public sealed class MultiMaterialChanger : Component
{
    public List<RendererWithId> Renderers = [];

    /// <summary>Stops at the first part for which there is no material.</summary>
    public void ChangeMaterials(List<MaterialWithId> materials)
    {
        var byId = materials.ToDictionary(entry => entry.Id, entry => entry.Material);
        foreach (var (id, renderer) in Renderers)
        {
            if (!byId.TryGetValue(id, out var material)) return;
            renderer.SharedMaterial = material;
        }
    }
}

public sealed record RendererWithId(string Id, MeshView Renderer);

public sealed record MaterialWithId(string Id, Material Material);
