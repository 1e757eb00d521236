namespace Content;

/// <summary>One shape in every coat that is asked for. Each is built once, so that all who wear it are drawn in one call.</summary>
sealed class Wardrobe(Action<MeshBuilder, Coat> shapes)
{
    readonly Dictionary<Coat, Mesh> meshes = [];

    public Mesh this[Coat coat] => meshes.TryGetValue(coat, out var mesh) ? mesh : meshes[coat] = Rig.Mesh(m => shapes(m, coat));
}
