namespace Game;

/// <summary>The moments at which a battle that is continued gets its parts back. Frames pass in between.</summary>
public enum ResumeStep
{
    /// <summary>The scene stands, and its field is about to be loaded.</summary>
    Opening,

    /// <summary>The field stands with its timeline, on which nothing moves yet.</summary>
    Field,

    /// <summary>The robot has come and has its first card, after which the saved ones must come.</summary>
    Robot,
}

/// <summary>A part of a battle that outlasts the window.</summary>
abstract class SavedPart(ResumeStep step)
{
    public ResumeStep Step => step;

    public abstract string? FaultIn(object record);
    public abstract void WriteInto(object record);
    public abstract void RestoreFrom(object record);
}

/// <summary>It heeds only records of its kind. Its owner stands, active or not, in the scene of every battle that has them.</summary>
sealed class SavedPart<TRecord, TOwner>(ResumeStep step) : SavedPart(step) where TRecord : class where TOwner : Component
{
    public Func<TRecord, string?> FindFault { get; init; } = static _ => null;
    public required Action<TOwner, TRecord> Write { get; init; }
    public required Action<TOwner, TRecord> Restore { get; init; }

    static TOwner Owner => Objects.First<TOwner>(inactiveToo: true)
        ?? throw new ContentException($"Expected a {typeof(TOwner).Name} in a battle that is saved.");

    public override string? FaultIn(object record) => record is TRecord saved ? FindFault(saved) : null;

    public override void WriteInto(object record)
    {
        if (record is TRecord save) Write(Owner, save);
    }

    public override void RestoreFrom(object record)
    {
        if (record is TRecord saved) Restore(Owner, saved);
    }
}
