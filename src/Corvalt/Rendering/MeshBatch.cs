namespace Corvalt;

/// <summary>One mesh on the graphics card, and where each pass draws it in this frame.</summary>
sealed class MeshBatch(Device device, Mesh mesh, bool mirrored) : IDisposable
{
    public Mesh Mesh => mesh;

    /// <summary>For objects with a negative scale, whose triangles run the other way round.</summary>
    public bool Mirrored => mirrored;

    public Geometry Surface { get; } = Geometry.SurfaceOf(device, mesh);
    public Geometry Hull { get; } = Geometry.HullOf(device, mesh);
    public List<Instance> Lit { get; } = [];
    public List<Instance> Outlined { get; } = [];
    public List<Instance> Haloed { get; } = [];
    public Halo Halo { get; set; }
    public List<Instance> Casting { get; } = [];
    public bool IsUsed { get; set; }
    public float LastUsed { get; set; }
    public bool IsCrowd { get; set; }
    public int OutlinedIndexCount => IsCrowd ? mesh.BulkIndexCount : mesh.OutlinedIndexCount;

    public void Dispose()
    {
        Surface.Dispose();
        Hull.Dispose();
    }
}
