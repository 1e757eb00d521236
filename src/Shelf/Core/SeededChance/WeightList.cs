namespace Game;

/// <summary>Items that are drawn in proportion to their weights; evenly when all weights are 0.</summary>
public sealed class WeightList<T>
{
    List<T> items = [];
    List<int> weights = [];

    public int Count => items.Count;

    public List<T> GetKeys() => [.. items];
    public List<int> GetWeights() => [.. weights];
    public int GetTotalWeight() => weights.Sum();

    public WeightList<T> Add(T item, int weight)
    {
        items.Add(item);
        weights.Add(weight);
        return this;
    }

    /// <summary>Only the first entry of that item.</summary>
    public bool Remove(T item)
    {
        int index = items.IndexOf(item);
        if (index >= 0) RemoveAt(index);
        return index >= 0;
    }

    public void RemoveAt(int index)
    {
        items.RemoveAt(index);
        weights.RemoveAt(index);
    }

    public void Clear() => (items, weights) = ([], []);

    public T GetRandomElement(IRNG? rng = null) => items[DrawIndex(rng)];

    /// <summary>Independent draws: an entry may come several times.</summary>
    public List<T> GetRandomDuplicatedList(int count, IRNG? rng = null) => new List<T>().InitWith(() => GetRandomElement(rng), count);

    /// <summary>Each entry comes at most once, so the result may be shorter than asked.</summary>
    public List<T> GetRandomUniqueList(int count, IRNG? rng = null)
    {
        var left = new WeightList<T> { items = GetKeys(), weights = GetWeights() };
        List<T> drawn = [];
        while (drawn.Count < count && left.Count > 0)
        {
            int index = left.DrawIndex(rng);
            drawn.Add(left.items[index]);
            left.RemoveAt(index);
        }
        return drawn;
    }

    public override string ToString() =>
        $"totalWeight: {GetTotalWeight()}{string.Concat(weights.Zip(items, (weight, item) => $", {weight}:{item}"))}";

    int DrawIndex(IRNG? rng)
    {
        int index = Weighted.IndexAt(weights, RNG.IntRange(1, GetTotalWeight(), rng) - 1);
        return index < Count ? index : RNG.GetRandomElementIndex(items, rng);
    }
}
