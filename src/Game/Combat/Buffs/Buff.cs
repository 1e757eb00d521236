namespace Game;

/// <summary>An authored change of one of a character's values, for good or for a while.</summary>
public interface IBuff
{
    bool IsPermanent { get; }

    /// <summary>Seconds, with the talent that lengthens buffs.</summary>
    float Duration { get; }

    /// <summary>Buffs of one type share a context. None for a buff that the registry does not take.</summary>
    Type? GetBuffType();

    IBuffContext? GetBuffContext();
    IBuffApplier? GetApplier();
    IBuff Clone();
}

/// <summary>What all buffs have in common.</summary>
public abstract class Buff : IBuff
{
    public bool IsPermanent { get; set; }

    /// <summary>Seconds, before the talent.</summary>
    public float Duration { get; set; }

    float IBuff.Duration => Duration * TalentsExtensions.GetPickableBonusMultiplier();

    public virtual Type? GetBuffType() => null;
    public virtual IBuffContext? GetBuffContext() => null;
    public virtual IBuffApplier? GetApplier() => null;
    public IBuff Clone() => Copier.Copy(this);
}

/// <summary>A buff that adds a share of the base value that its context keeps.</summary>
public abstract class Buff<TContext> : Buff where TContext : BuffContext, new()
{
    /// <summary>0.2 adds a fifth of the base value.</summary>
    protected abstract float Share { get; }

    public override Type GetBuffType() => typeof(TContext);
    public override IBuffContext GetBuffContext() => new TContext();
    public override IBuffApplier GetApplier() => new Applier(Share);

    sealed class Applier(float share) : IBuffApplier
    {
        public Type ContextType => typeof(TContext);
        public float Share => share;
    }
}
