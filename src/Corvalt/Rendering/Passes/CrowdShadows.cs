namespace Corvalt;

/// <summary>Gives each member of a crowd a round shadow in place of its own: a software renderer pays by the triangle.</summary>
sealed class CrowdShadows(MeshBatches batches)
{
    /// <summary>Triangles of one mesh's shadows at which they turn round, and at which they turn back.</summary>
    const int Begins = 20_000, Ends = 12_000;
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
                && batch.Mesh.TriangleCount > 3 * Round.TriangleCount
                && batch.Casting.Count * batch.Mesh.TriangleCount > (batch.IsCrowd ? Ends : Begins);
            if (!batch.IsCrowd) continue;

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
