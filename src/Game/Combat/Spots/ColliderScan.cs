namespace Game;

/// <summary>Asks for all colliders in a sphere, however many, without making garbage once it has seen its largest crowd.</summary>
sealed class ColliderScan
{
    Collider[] found = new Collider[16];

    /// <summary>In the order of creation; the caller may rearrange them, and loses them at the next call.</summary>
    public Span<Collider> Within(Vector3 centre, float radius, LayerSet mask)
    {
        int count;
        while ((count = Physics.InSphere(centre, radius, mask, found)) == found.Length) found = new Collider[2 * count];
        return found.AsSpan(0, count);
    }
}
