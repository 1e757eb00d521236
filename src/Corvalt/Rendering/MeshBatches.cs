namespace Corvalt;

/// <summary>Uploads a mesh when it is first needed and frees it when it has not been drawn for a while.</summary>
sealed class MeshBatches(Device device) : IDisposable
{
    /// <summary>Long enough that a kind of enemy outlasts the pause between two waves.</summary>
    const float SecondsKept = 30;

    readonly Dictionary<(Mesh, bool), MeshBatch> known = [];

    /// <summary>Those of this frame.</summary>
    public List<MeshBatch> Used { get; } = [];

    public void BeginFrame()
    {
        foreach (var batch in Used)
        {
            batch.Lit.Clear();
            batch.Outlined.Clear();
            batch.Haloed.Clear();
            batch.Casting.Clear();
            batch.IsUsed = false;
        }
        Used.Clear();

        foreach (var (key, batch) in known)
        {
            // The clock starts anew with each engine.
            if (MathF.Abs(Clock.RealNow - batch.LastUsed) <= SecondsKept) continue;
            batch.Dispose();
            known.Remove(key);
        }
    }

    public MeshBatch For(Mesh mesh, in Matrix4x4 world)
    {
        bool mirrored = Vector3.Dot(Vector3.Cross(world.X.AsVector3(), world.Y.AsVector3()), world.Z.AsVector3()) < 0;
        if (!known.TryGetValue((mesh, mirrored), out var batch))
            known[(mesh, mirrored)] = batch = new(device, mesh, mirrored);
        if (!batch.IsUsed) Used.Add(batch);
        (batch.IsUsed, batch.LastUsed) = (true, Clock.RealNow);
        return batch;
    }

    public void Dispose()
    {
        foreach (var batch in known.Values) batch.Dispose();
    }
}
