namespace ActionKit;

/// <summary>A robot, an enemy or an ally: ties health, motor and abilities together. Only its model turns, never its root.</summary>
public sealed partial class Character : Script
{
    public CharacterKind Kind = CharacterKind.AI;

    /// <summary>The child that is seen, and turned.</summary>
    public SceneObject? Model;

    /// <summary>Off while it leaves all that it touches where it lies.</summary>
    public bool PicksUp = true;

    public StateMachine<CharacterCondition> Condition { get; } = new();
    public StateMachine<MovementState> MovementState { get; } = new();

    public Health? Health => field ??= Get<Health>();
    public CharacterMotor? Controller => field ??= Get<CharacterMotor>();
    public Brain? Brain => field ??= OwnParts.First<Brain>(Object);
    public IReadOnlyList<CharacterAbility> Abilities => AbilitiesOf<CharacterAbility>();

    /// <summary>It may walk, turn and begin a dash.</summary>
    public bool CanMove => Condition.Current == CharacterCondition.Normal;

    /// <summary>It may use its weapons and be moved: it is not frozen, paused, stunned or dead.</summary>
    public bool CanAct => Condition.Current is CharacterCondition.Normal or CharacterCondition.ControlledMovement;

    public bool IsDead => Condition.Current == CharacterCondition.Dead;

    /// <summary>The first on or below it. This is a search: keep the answer.</summary>
    public T? Ability<T>() where T : class => OwnParts.First<T>(Object);

    /// <summary>In the order of components.</summary>
    public List<T> AbilitiesOf<T>() where T : class
    {
        List<T> found = [];
        OwnParts.Collect(Object, found);
        return found;
    }

    /// <summary>Replaces a stun, but not death.</summary>
    public void Freeze()
    {
        if (!IsDead) Condition.Change(CharacterCondition.Frozen);
    }

    /// <summary>Acts only on a frozen character.</summary>
    public void Unfreeze()
    {
        if (Condition.Current == CharacterCondition.Frozen) Condition.Change(CharacterCondition.Normal);
    }

    internal void Enter(CharacterCondition condition)
    {
        MovementState.Change(ActionKit.MovementState.Idle);
        Condition.Change(condition);
    }
}
