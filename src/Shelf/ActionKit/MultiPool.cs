namespace ActionKit;

/// <summary>Takes from several pools in turn; each can be switched off by the name of its template.</summary>
public sealed class MultiPool : ObjectPool
{
    /// <summary>Only the enabled ones are taken from.</summary>
    public List<SimplePool> Pools = [];

    int next;

    public override IReadOnlyList<SceneObject> Objects => [.. Pools.SelectMany(pool => pool.Objects)];

    public void SetEnabled(string templateName, bool enabled)
    {
        foreach (var pool in Pools)
            if (pool.Template?.Name == templateName) pool.Enabled = enabled;
    }

    public void Fill() => Pools.ForEach(pool => pool.Fill());

    public void Clean() => Pools.ForEach(pool => pool.Clean());

    public override SceneObject? Take()
    {
        for (int tried = 0; tried < Pools.Count; tried++)
        {
            next %= Pools.Count;
            if (Pools[next++] is { Enabled: true } pool && pool.Take() is { } taken) return taken;
        }
        return null;
    }
}
