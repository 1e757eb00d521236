namespace Game;

/// <summary>A piece of the timeline: the context enters it at its start, ticks it, and drops it after its end.</summary>
public interface ISpawnElement
{
    float StartTime { get; }
    float EndTime { get; }
    bool IsEntered { get; }

    /// <summary>While it is false the whole timeline waits.</summary>
    bool CanTick { get; }

    ISpawnStrategy? Strategy { get; }

    /// <summary>The timeline still holds it, but a battle that is continued from here must not bring it again.</summary>
    bool IsSpent => false;

    /// <summary>It has been ticked, be it before the battle was continued.</summary>
    bool HasBegun => true;

    /// <summary>
    /// What it brings as the clock reaches it is still to come, though the clock may have passed it a moment ago: a continued battle
    /// starts before it.
    /// </summary>
    bool MustBeMet => false;

    void Initialize(EnemySpawnContext context);

    /// <summary>While it refuses the whole timeline waits.</summary>
    bool TryEnter();

    void Tick(float step);
}

/// <summary>An element that the context also ticks while it holds the timeline.</summary>
public interface IAlwaysTickableSpawnElement
{
    void ForceTick(float step);
}
