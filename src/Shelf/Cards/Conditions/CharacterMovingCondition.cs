using ActionKit;

namespace Game;

/// <summary>In every frame in which the robot moves, or in which it stands.</summary>
public sealed class CharacterMovingCondition : Levelled<CharacterMovingConditionModification>, IAbilityCondition
{
    CharacterMotor motor = null!;
    bool satisfied;

    public override void Initialize(Character character, int level)
    {
        base.Initialize(character, level);
        motor = character.Object.Require<CharacterMotor>();
    }

    public void Update()
    {
        bool moves = motor.CurrentMovement.Length() > CurrentModification.Threshold;
        satisfied = moves == CurrentModification.WhenMoving;
    }

    public bool ConditionSatisfied() => satisfied;
}

public sealed class CharacterMovingConditionModification
{
    public bool WhenMoving;

    /// <summary>The speed up to which the robot counts as standing.</summary>
    public float Threshold;
}
