using ActionKit;

namespace Game;

/// <summary>Sums up one kind of buff for one character.</summary>
public interface IBuffContext : IDisposable
{
    void Initialize(Character character);
    IBuffApplier AddBuff(IBuffApplier applier);
    void RemoveBuff(IBuffApplier applier);
    void RemoveBuffs(IEnumerable<IBuffApplier> appliers);
}

/// <summary>Keeps a base value and writes it into the character with the shares of all its buffs.</summary>
public abstract class BuffContext : IBuffContext
{
    /// <summary>Without any buff.</summary>
    public float InitialValue { get; private set; }

    public float CurrentValue { get; private set; }

    internal List<IBuffApplier> Active { get; } = [];

    protected Character Character { get; private set; } = null!;

    public virtual void Initialize(Character character)
    {
        Character = character;
        InitialValue = ReadBase() ?? 0;
        CurrentValue = InitialValue;
    }

    public IBuffApplier AddBuff(IBuffApplier applier)
    {
        AddBuffs([applier]);
        return applier;
    }

    public void AddBuffs(IEnumerable<IBuffApplier> appliers)
    {
        int before = Active.Count;
        Active.AddRange(appliers.Where(applier => applier.ContextType == GetType()));
        if (Active.Count > before) Recalculate();
    }

    public void RemoveBuff(IBuffApplier applier)
    {
        Active.Remove(applier);
        Recalculate();
    }

    public void RemoveBuffs(IEnumerable<IBuffApplier> appliers)
    {
        if (Active.RemoveAll(appliers.Contains) > 0) Recalculate();
    }

    /// <summary>The change finds the value without the buffs; they then count from what it leaves.</summary>
    public void ChangeBase(Action change)
    {
        Recalculate();
        Write(InitialValue);
        change();
        Rebase();
    }

    public virtual void Dispose() => GC.SuppressFinalize(this);

    /// <summary>The value as the character has it now; none if it has no such thing.</summary>
    protected abstract float? Read();

    protected abstract void Write(float value);

    protected virtual float? ReadBase() => Read();

    protected virtual float Rounded(float bonus) => bonus;

    /// <summary>Begins again from the base value, for a target that has none of the buffs yet.</summary>
    protected void Rebase()
    {
        InitialValue = ReadBase() ?? InitialValue;
        Sum();
    }

    void Recalculate()
    {
        // What a card has added since the last write belongs to the base, or it would be lost now.
        if (Read() is { } value) InitialValue += value - CurrentValue;
        Sum();
    }

    void Sum()
    {
        CurrentValue = InitialValue;
        foreach (var applier in Active) CurrentValue += Rounded(InitialValue * applier.Share);
        if (Character.IsLive() && Read() is not null) Write(CurrentValue);
    }
}
