namespace ActionKit;

/// <summary>Slows a character's walk for a while without touching its speed values. Whoever slows adds it if it is missing.</summary>
public sealed class SlowdownAbility : CharacterAbility
{
    float left;

    /// <summary>Replaces the slowdown before it.</summary>
    /// <param name="factor">What is left of the speed.</param>
    public void Slow(float seconds, float factor)
    {
        left = seconds;
        Character.Ability<MovementAbility>()?.SpeedFactor = seconds > 0 ? factor : 1;
    }

    public override void OnRevive() => End();

    protected override void OnDeactivated() => End();

    protected override void Process(float dt)
    {
        if (left > 0 && (left -= dt) <= 0) End();
    }

    void End() => Slow(0, 1);
}
