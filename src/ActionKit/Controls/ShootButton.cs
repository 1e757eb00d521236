namespace ActionKit;

public enum ButtonState { Off, ButtonDown, ButtonPressed, ButtonUp }

/// <summary>The trigger of the player's weapons. Going down and coming up last one frame each.</summary>
public sealed class ShootButton
{
    bool releaseIsDue;

    /// <summary>Raised after each change of <see cref="State"/>.</summary>
    public Signal Changed { get; } = new();

    public ButtonState State { get; private set; }

    public bool IsHeld => State is ButtonState.ButtonDown or ButtonState.ButtonPressed;

    internal void Press()
    {
        releaseIsDue = false;
        if (!IsHeld) Change(ButtonState.ButtonDown);
    }

    internal void Release()
    {
        // A press that no weapon has seen yet still fires.
        releaseIsDue = State == ButtonState.ButtonDown;
        if (State == ButtonState.ButtonPressed) Change(ButtonState.ButtonUp);
    }

    internal void Advance()
    {
        if (State == ButtonState.ButtonDown) Change(releaseIsDue ? ButtonState.ButtonUp : ButtonState.ButtonPressed);
        else if (State == ButtonState.ButtonUp) Change(ButtonState.Off);
    }

    void Change(ButtonState state)
    {
        State = state;
        Changed.Raise();
    }
}
