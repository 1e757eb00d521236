/*
 * Ties buffs of maximum health, walking speed and body scale to the contexts that read and write
 * those values on the character. A buff names only its share of the base value; Buff<TContext>
 * puts that into an applier and creates the context.
 */
using ActionKit;

namespace Game;

/// <summary>More health; how full it is stays the same.</summary>
public sealed class CharacterMaxHPBuff : Buff<MaxHPBuffContext>
{
    public float Amount;

    protected override float Share => Amount;
}

public sealed class MaxHPBuffContext : BuffContext
{
    protected override float? Read() => Character.Health?.Maximum;
    /// <summary>
    /// Goes through Rescale because current health has to move along with the maximum.
    /// </summary>
    protected override void Write(float value) => Character.Health?.Rescale(value);
}

/// <summary>A faster walk.</summary>
public sealed class CharacterMovementBuff : Buff<MovementBuffContext>
{
    public float MovementMultiplier;

    protected override float Share => MovementMultiplier;
}

public sealed class MovementBuffContext : BuffContext
{
    protected override float? Read() => Character.Ability<MovementAbility>()?.WalkSpeed;
    /// <summary>
    /// Without a movement ability, Read gives null and this assignment is skipped.
    /// </summary>
    protected override void Write(float value) => Character.Ability<MovementAbility>()?.WalkSpeed = value;
}

/// <summary>A larger body.</summary>
public sealed class CharacterScaleBuff : Buff<CharacterScaleBuffContext>
{
    public float ScaleBonus;

    protected override float Share => ScaleBonus;
}

public sealed class CharacterScaleBuffContext : BuffContext
{
    protected override float? Read() => Character.Get<CharacterModelScaler>()?.Scale;
    protected override void Write(float value) => Character.Get<CharacterModelScaler>()?.ApplyScale(value);
}
