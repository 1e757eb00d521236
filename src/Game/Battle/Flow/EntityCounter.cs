using ActionKit;

namespace Game;

/// <summary>The living enemies of a battle.</summary>
public sealed class EntityCounter
{
    public List<Health> AliveEntities { get; } = [];
    public int Count => AliveEntities.Count;
}
