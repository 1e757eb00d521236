using ActionKit;

namespace Game;

/// <summary>Stands on the root of a location's template and hands the entry point its parts.</summary>
public abstract class LocationFacade : Component
{
    /// <summary>That of a boss's arena, where one comes.</summary>
    public Cell BossAreaHalfSize;

    public abstract IBattleGround GetGround();
}

/// <summary>The facade of a location that is played by a timeline.</summary>
public abstract class TimelineGenericLocationFacade<T> : LocationFacade where T : class, IBattleGround
{
    public T Ground = null!;

    /// <summary>The pieces of the fence round a boss fight.</summary>
    public ObjectPool BossBorderPooler = null!;

    public override IBattleGround GetGround() => Ground;
}

public sealed class ArcadeLocationFacade : TimelineGenericLocationFacade<TilemapLocation>;

/// <summary>An escort meets no boss, so it needs no fence.</summary>
public sealed class EscortLocationFacade : LocationFacade
{
    public EscortLocation Ground = null!;

    public override IBattleGround GetGround() => Ground;
}
