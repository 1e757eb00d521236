using Game;

namespace Harness;

/// <summary>A simple player at the real input: steers by a <see cref="Kiting"/>, and answers whatever stops the battle.</summary>
public sealed class Pilot(Hands hands)
{
    /// <summary>Frames between two decisions: about a person's reaction.</summary>
    const int Reaction = 10;

    readonly Kiting kiting = new();

    /// <summary>False for one who answers the popups but never touches the stick.</summary>
    public bool Steers { get; set; } = true;

    /// <summary>Plays until it has happened, and then lets go.</summary>
    public void PlayUntil(Func<bool> done, float mostSeconds = 600)
    {
        EngineTest.PlayUntil(IsDoneOrAct, mostSeconds);
        hands.State.LeftStick = Vector2.Zero;

        bool IsDoneOrAct()
        {
            hands.Release(Key.MouseLeft);
            if (done()) return true;
            PrepareFrame();
            return false;
        }
    }

    /// <summary>Sets the hands for the next frame, for a caller that steps the game itself.</summary>
    public void PrepareFrame()
    {
        hands.Release(Key.MouseLeft);
        if (Clock.Frame % Reaction == 0) Act();
    }

    static bool IsAnswer(Button button) => button.Get<AbilityCardElement>() is not null
        || button.Object.Name is "startWave" or "PlainContinue" or "hud.leave" or "hud.toGarage";

    void Act()
    {
        // A boss's arrival takes the stick out of a hand until that has let go.
        bool isIgnored = hands.State.LeftStick != Vector2.Zero && ActionKit.InputManager.Instance?.Movement == Vector2.Zero;
        hands.State.LeftStick = Vector2.Zero;
        if (Clock.Scale == 0) Answer();
        else if (Steers && !isIgnored && BattleTest.Robot is { IsDead: false } robot) hands.State.LeftStick = kiting.Steer(robot);
    }

    void Answer()
    {
        if (Objects.All<Button>().Find(button => button.Reacts && IsAnswer(button) && button.IsReachable) is not { } answer) return;
        hands.State.Pointer = answer.TouchPoint;
        hands.Hold(Key.MouseLeft);
    }
}
