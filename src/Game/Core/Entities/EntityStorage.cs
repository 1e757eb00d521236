using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace Game;

/// <summary>The enemies, pickups and loot that range queries can find, oldest first. Owners add and remove them.</summary>
public sealed class EntityStorage : Script
{
    readonly List<Entry> entries = [];
    long added;

    /// <summary>Under the layer it has now, which it must keep until it is removed.</summary>
    public void AddEntity(SceneObject entity) => entries.Add(new(new(entity.Layer, entity.Transform), ++added));

    /// <summary>However often it was added.</summary>
    public void RemoveEntity(SceneObject entity)
    {
        var (layer, transform) = (entity.Layer, entity.Transform);
        var all = CollectionsMarshal.AsSpan(entries);
        for (int i = all.Length - 1; i >= 0; i--)
            if (all[i].Entity.Transform == transform && all[i].Entity.Layer == layer) entries.RemoveAt(i);
    }

    public EntitiesIterator GetEntitiesIterator(LayerSet mask) => new(this, mask);

    public readonly record struct Entity(int Layer, Transform Transform);

    readonly record struct Entry(Entity Entity, long Number);

    /// <summary>Walks the entities of some layers. They may be removed meanwhile; those added meanwhile are not seen.</summary>
    public struct EntitiesIterator(EntityStorage storage, LayerSet mask)
    {
        internal readonly EntityStorage Storage = storage;
        internal readonly LayerSet Mask = mask;
        readonly long newest = storage.added;
        long passed;
        int index;

        public bool GetNext([NotNullWhen(true)] out Transform? transform)
        {
            var all = CollectionsMarshal.AsSpan(Storage.entries);

            // A removal behind the cursor has moved entries that it has yet to see to places it has been.
            int next = Math.Min(index, all.Length);
            while (next > 0 && all[next - 1].Number > passed) next--;

            for (; next < all.Length && all[next].Number <= newest; next++)
            {
                if (!Mask.Has(all[next].Entity.Layer)) continue;
                index = next + 1;
                passed = all[next].Number;
                transform = all[next].Entity.Transform;
                return true;
            }
            transform = null;
            return false;
        }
    }
}
