namespace ActionKit;

/// <summary>What the player wants of the robot. Keys and gamepads reach it through the same on-screen controls as the pointer.</summary>
public sealed class InputManager : KitSingleton<InputManager>
{
    public TouchJoystick? MovementStick;

    /// <summary>Also shoots while it is held.</summary>
    public TouchJoystick? AimStick;

    Vector2 movement;
    bool isHeldByHand;

    /// <summary>Length 0 to 1; x is the world's x and y its z.</summary>
    public Vector2 Movement => InvertInput ? -movement : movement;

    /// <summary>As <see cref="Movement"/>; zero while the player does not aim.</summary>
    public Vector2 Aim { get; private set; }

    /// <summary>Negates both axes of the movement.</summary>
    public bool InvertInput { get; set; }

    public ShootButton ShootButton { get; } = new();

    // Right after those who read the shoot button, so that they see each of its states whenever in a frame it was pressed.
    protected override int Order => FrameOrder.Abilities + 1;

    public void SetMovement(Vector2 value) => movement = value.Limited(1);
    public void SetAim(Vector2 value) => Aim = value.Limited(1);

    /// <summary>Nothing when it is held already.</summary>
    public void PressShoot() => ShootButton.Press();

    /// <summary>Nothing when it is free, or while the player's own hand holds it.</summary>
    public void ReleaseShoot()
    {
        if (!isHeldByHand) ShootButton.Release();
    }

    protected override void OnStarted()
    {
        MovementStick?.Value.Add(SetMovement);
        AimStick?.Value.Add(SetAim);
        AimStick?.PointerDown.Add(OnHandDown);
        AimStick?.PointerUp.Add(OnHandUp);
    }

    protected override void OnFrame(float dt) => ShootButton.Advance();

    void OnHandDown()
    {
        isHeldByHand = true;
        PressShoot();
    }

    void OnHandUp()
    {
        isHeldByHand = false;
        ReleaseShoot();
    }
}
