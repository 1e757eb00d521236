using ActionKit;

namespace Game;

/// <summary>One change at the beginning or the end of a rage.</summary>
public interface IRageAction
{
    void Do(Character character);
}

/// <summary>Sets the factor on all damage that it takes.</summary>
public sealed class ChangeDamageMultiplier : IRageAction
{
    public float NewDamageMultiplier = 1;

    public void Do(Character character) => character.Health?.DamageMultiplier = NewDamageMultiplier;
}

/// <summary>Multiplies the speed it has now.</summary>
public sealed class ChangeMovementSpeed : IRageAction
{
    public float MovementSpeedMultiplier = 1;

    public void Do(Character character) => character.Ability<MovementAbility>()?.MoveSpeed *= MovementSpeedMultiplier;
}

/// <summary>Raises an event that the template has wired.</summary>
public sealed class InvokeEvent : IRageAction
{
    public Signal Event { get; } = new();

    public void Do(Character character) => Event.Raise();
}
