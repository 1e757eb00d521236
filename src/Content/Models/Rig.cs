namespace Content;

/// <summary>The words every model is written with. Models face +z and stand on y = 0.</summary>
public static class Rig
{
    /// <summary>Turns a round shape, which stands along y, to point forwards.</summary>
    public static readonly Vector3 Forwards = new(90, 0, 0);

    /// <summary>Keep the result in a static field: all parts that share a mesh are drawn in one call.</summary>
    public static Mesh Mesh(Action<MeshBuilder> shapes)
    {
        var builder = new MeshBuilder();
        shapes(builder);
        return builder.Build();
    }

    /// <summary>A piece that moves as one; clips find it by its name.</summary>
    public static SceneObject Part(string name, Mesh mesh, Material? material = null)
    {
        var view = new MeshView { Mesh = mesh };
        if (material is not null) view.SharedMaterial = material;
        return Objects.New(name).With(view);
    }

    /// <summary>Builds the same thing several times, turned evenly about the vertical.</summary>
    public static MeshBuilder Round(this MeshBuilder mesh, int count, Action build)
    {
        for (int i = 0; i < count; i++) mesh.In(Vector3.Zero, new(0, 360f / count * i, 0), build);
        return mesh;
    }
}
