namespace ActionKit;

/// <summary>Happens once for each entry and runs frame by frame. A freeze, a stun, death or the end of its state breaks it off.</summary>
public abstract class ManoeuvreAction : CharacterAction
{
    float elapsed;

    public bool IsUnderWay { get; private set; }

    /// <summary>It has ended or was broken off; <see cref="DoneDecision"/> asks this.</summary>
    public bool IsDone { get; private set; }

    protected abstract float Seconds { get; }

    protected override int Order => FrameOrder.Abilities;

    public override void OnEnterState()
    {
        IsDone = false;
        Perform();
    }

    public override void Perform()
    {
        if (IsUnderWay || IsDone || !Character.CanMove) return;
        if (Brain.Target is null)
        {
            IsDone = true;
            return;
        }
        (IsUnderWay, elapsed) = (true, 0);
        Begin();
    }

    public override void OnExitState() => Finish(completed: false);

    protected abstract void Begin();

    /// <summary>The shares of its time before and after this frame.</summary>
    protected virtual void Advance(float before, float after, float dt) { }

    protected abstract void Conclude(bool completed);

    /// <summary>From now on only this action moves the character.</summary>
    protected void TakeControl(MovementState state, Vector3 facing)
    {
        Orientation?.Face(facing);
        Character.Condition.Change(CharacterCondition.ControlledMovement);
        Character.MovementState.Change(state);
    }

    protected void ReturnControl()
    {
        Character.Controller?.Velocity = Vector3.Zero;
        Character.MovementState.Change(MovementState.Idle);
        if (Character.Condition.Current == CharacterCondition.ControlledMovement) Character.Condition.Change(CharacterCondition.Normal);
    }

    protected sealed override void OnFrame(float dt)
    {
        if (!IsUnderWay || dt <= 0) return;
        float seconds = MathF.Max(Seconds, float.Epsilon), before = elapsed / seconds;
        elapsed += dt;
        if (!Character.CanAct) Finish(completed: false);
        else if (before >= 1) Finish(completed: true);
        else Advance(before, MathF.Min(1, elapsed / seconds), dt);
    }

    void Finish(bool completed)
    {
        if (!IsUnderWay) return;
        (IsUnderWay, IsDone) = (false, true);
        Conclude(completed);
    }
}
