using ActionKit;

namespace Game;

/// <summary>Shows a newcomer how to move, until the robot has walked a little.</summary>
public sealed class MoveHint : Script
{
    public UiGroup Group = null!;
    /// <summary>Whoever has finished this many battles needs no hint.</summary>
    public int BattlesToLearn = 3;
    /// <summary>Seconds of walking after which it fades, and seconds of the fading.</summary>
    public float WalkSeconds = 2, FadeSeconds = 0.5f;

    float walked;

    protected override void OnStarted() => Object.Active = CurrentRun.Totals.BattleCount < BattlesToLearn;

    protected override void OnFrame(float dt)
    {
        if (walked >= WalkSeconds || InputManager.Instance is { } input && input.Movement != Vector2.Zero) walked += dt;
        Group.Alpha = 1 - (walked - WalkSeconds) / FadeSeconds;
        if (Group.Alpha == 0) Object.Active = false;
    }
}
