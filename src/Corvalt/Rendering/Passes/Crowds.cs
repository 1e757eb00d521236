namespace Corvalt;

/// <summary>
/// A software renderer pays by the triangle, so the members of a crowd get a round shadow in place of their own,
/// and only their bulk is outlined.
/// </summary>
sealed class Crowds(MeshBatches batches)
{
    /// <summary>Triangles of all views of one mesh at which they become a crowd, and at which they cease to be one.</summary>
    const int Begins = 15_000, Ends = 10_000;

    /// <summary>Fewer than these are no crowd, however detailed.</summary>
    const int Fewest = 30;

    /// <summary>A taller thing needs a long shadow.</summary>
    const float Tallest = 2;

    /// <summary>Parts of the mesh's width and of its height: how large the round shadow is, and from where it is thrown.</summary>
    const float Width = 0.85f, Height = 0.25f;

    static readonly Mesh Round = new MeshBuilder().Cone(Colour.White, default, new(1, 0.01f, 1)).Build();

    public void Simplify()
    {
        for (int i = 0; i < batches.Used.Count; i++)
        {
            var batch = batches.Used[i];
            var bounds = batch.Mesh.Bounds;
            batch.IsCrowd = batch.Mesh != Round && bounds.Size.Y < Tallest && batch.Casting.Count >= Fewest
                && batch.Mesh.TriangleCount > 2 * Round.TriangleCount
                && batch.Casting.Count * batch.Mesh.TriangleCount > (batch.IsCrowd ? Ends : Begins);
            if (!batch.IsCrowd) continue;
            if (batch.Mesh.BulkIndexCount == 0 && batch.Mesh.OutlinedIndexCount > 0) batch.Casting.Clear();

            var within = Matrix4x4.CreateScale(bounds.Size * Width);
            within.Translation = bounds.Centre with { Y = bounds.Min.Y + bounds.Size.Y * Height };
            foreach (var member in batch.Casting)
            {
                var world = within * member.World;
                batches.For(Round, world).Casting.Add(Instance.At(world, default, default));
            }
            batch.Casting.Clear();
        }
    }
}
