namespace ActionKit;

/// <summary>Keeps a character from moving and shooting for a while. Whoever stuns adds it if it is missing.</summary>
public sealed class StunAbility : CharacterAbility
{
    float left;

    bool IsStunned => Character.Condition.Current == CharacterCondition.Stunned;

    /// <summary>Of several stuns, the one that ends last counts. The frozen, the paused and the dead cannot be stunned.</summary>
    public void Stun(float seconds)
    {
        if (seconds <= 0 || !(Character.CanAct || IsStunned)) return;
        left = IsStunned ? MathF.Max(left, seconds) : seconds;
        Character.Condition.Change(CharacterCondition.Stunned);
    }

    protected override void OnDeactivated() => End();

    protected override void Process(float dt)
    {
        if (left > 0 && (left -= dt) <= 0) End();
    }

    void End()
    {
        left = 0;
        if (IsStunned) Character.Condition.Change(CharacterCondition.Normal);
    }
}
