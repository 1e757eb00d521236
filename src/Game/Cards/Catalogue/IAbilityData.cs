namespace Game;

/// <summary>What a card does. It has as many levels as its action has records.</summary>
public interface IAbilityData
{
    int GetMaxLevel();
}

/// <summary>Performs once when the card is taken, and once more at each upgrade.</summary>
[Shared]
public sealed class PassiveAbilityData : IAbilityData
{
    public required IAbilityAction Action;

    public int GetMaxLevel() => Action.GetMaxLevel();
}

/// <summary>Performs whenever its condition says so.</summary>
[Shared]
public sealed class ActiveAbilityData : IAbilityData
{
    public required IAbilityCondition Condition;
    public required IAbilityAction Action;

    public int GetMaxLevel() => Action.GetMaxLevel();
}
