using ActionKit;

namespace Game;

/// <summary>Has one record for each level of its card, and stays at the last when the card goes on.</summary>
public abstract class Levelled<T>
{
    /// <summary>The first is for level 1.</summary>
    [Stepwise] public List<T> Modifications = [];

    /// <summary>From 0.</summary>
    protected int LevelIndex { get; private set; }

    /// <summary>The record of the level. An action may put a scaled clone in its place.</summary>
    protected T CurrentModification { get; set; } = default!;

    public virtual void Initialize(Character character, int level)
    {
        if (Modifications.Count == 0)
            throw new ContentException($"{GetType().Name}, {nameof(Modifications)}: expected a record for each level, found none.");
        GoTo(level - 1);
    }

    public virtual void Apply() { }

    public virtual void Upgrade() => GoTo(LevelIndex + 1);

    public virtual void Remove() { }

    void GoTo(int index)
    {
        LevelIndex = Math.Clamp(index, 0, Modifications.Count - 1);
        CurrentModification = Modifications[LevelIndex];
    }
}
