namespace Game;

// One level each of the actions that change the robot itself.

public sealed class ApplyBuffActionModification
{
    public List<IBuff> Buffs = [];
}

public sealed class ApplyPiercingModification
{
    public int PiercingTargetCount = 1;

    /// <summary>Lost with each target that is pierced.</summary>
    public float PiercingDamageDrop;
}

public sealed class HealDataModification
{
    public float HealValue;

    /// <summary>The value is a percentage of the <see cref="HealSource"/> rather than health points.</summary>
    public bool HealthPercentage;

    public HealActionSourceType HealSource;
}

public enum HealActionSourceType { Initial = 0, Current = 1, Lost = 2 }

public sealed class ImproveAutoAimModification
{
    public float PercentageIncrease;
}

public sealed class ImprovePickableModification
{
    public float PercentageIncrease;

    /// <summary>Of the radius before the card, rather than of the current one.</summary>
    public bool FromInitial;
}

public sealed class IncreaseMaxHealthModification
{
    public float PercentageIncrease;

    /// <summary>Of the maximum before the card, rather than of the current one.</summary>
    public bool FromInitial;
}

public sealed class IncreaseMaxSpeedModificator
{
    public float IncreaseInPercent;

    /// <summary>On top of the current speed, rather than of the speed before the card.</summary>
    public bool IsAdditive;
}

public sealed class UpdateAbilitiesReloadModification
{
    /// <summary>The whole factor on every ability's interval, not an increment.</summary>
    public float AbilityReloadModifier;
}
