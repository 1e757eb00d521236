using ActionKit;

namespace Game;

/// <summary>Stands on the root of a location's template and hands the entry point its parts.</summary>
public abstract class LocationFacade : Component
{
    /// <summary>That of a boss's arena here; none for the usual one.</summary>
    public Cell? BossAreaHalfSize;

    public abstract ILocation GetLocation();
}

/// <summary>The facade of a location that is played by a timeline.</summary>
public abstract class TimelineGenericLocationFacade<T> : LocationFacade where T : class, ILocation
{
    public T Location = null!;

    /// <summary>The pieces of the fence round a boss fight.</summary>
    public ObjectPool BossBorderPooler = null!;

    public override ILocation GetLocation() => Location;
}

public sealed class ArcadeLocationFacade : TimelineGenericLocationFacade<TilemapLocation>;

/// <summary>An escort meets no boss, so it needs no fence.</summary>
public sealed class EscortLocationFacade : LocationFacade
{
    public EscortLocation Location = null!;

    public override ILocation GetLocation() => Location;
}
