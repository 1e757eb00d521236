namespace ActionKit;

// The kit writes only those parameters of the animator that are in the character's set.
public sealed partial class Character
{
    /// <summary>A smaller change of speed, in units a second, does not show in the gait.</summary>
    const float NoticedSpeed = 0.05f;

    /// <summary>One that is held up treads on at this share of its speed, instead of freezing in mid-stride.</summary>
    const float LeastGait = 0.5f;

    /// <summary>None means the first on or below the character.</summary>
    public Animator? Animator;

    /// <summary>Somebody else hands in <see cref="AnimatorParameters"/>, so that a kind of character shares one set.</summary>
    [Dormant] public bool ExternalAnimatorSet;

    (CharacterCondition, MovementState)? shownStates;
    float shownSpeed;

    /// <summary>The hashes of the parameters' names.</summary>
    public HashSet<int>? AnimatorParameters
    {
        get;
        set => (field, shownStates) = (value, null);
    }

    public void SetAnimatorTrigger(int hash) => SetAnimatorFlag(hash, true);

    public void SetAnimatorFlag(int hash, bool value) => SetAnimatorNumber(hash, value ? 1 : 0);

    public void SetAnimatorNumber(int hash, float value)
    {
        if (AnimatorParameters?.Contains(hash) == true) Animator.Live()?.SetFloat(hash, value);
    }

    protected override void OnCreated()
    {
        Animator ??= OwnParts.First<Animator>(Object);
        if (Animator is not null && !ExternalAnimatorSet)
            AnimatorParameters = [.. Animator.Parameters.Select(parameter => StableHash.Of(parameter.Name))];
    }

    protected override void OnActivated() => shownStates = null;

    protected override void OnFrame(float dt)
    {
        if (AnimatorParameters is null) return;

        float speed = Controller is { } motor ? MathF.Max(motor.CurrentMovement.Length(), LeastGait * motor.Velocity.Length()) : 0;
        bool changed = shownStates != (Condition.Current, MovementState.Current);
        if (changed) ShowStates();
        if (changed || MathF.Abs(speed - shownSpeed) > NoticedSpeed) SetAnimatorNumber(AnimatorKeys.Speed, shownSpeed = speed);
    }

    void ShowStates()
    {
        shownStates = (Condition.Current, MovementState.Current);
        SetAnimatorFlag(AnimatorKeys.Alive, !IsDead);
        SetAnimatorFlag(AnimatorKeys.Stunned, Condition.Current == CharacterCondition.Stunned);
        SetAnimatorFlag(AnimatorKeys.Walking, CanAct && MovementState.Current == ActionKit.MovementState.Walking);
        SetAnimatorFlag(AnimatorKeys.Dashing, CanAct && MovementState.Current == ActionKit.MovementState.Dashing);
    }
}
