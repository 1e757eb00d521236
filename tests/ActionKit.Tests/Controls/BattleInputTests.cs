/*
 * Drives the battle controls with simulated keys and mouse and checks what the input manager and
 * the sticks make of them. The constructor puts a player at (1, 1), registers it with the level
 * manager, lays out the sticks and the pause button, and records the changes of the shoot button
 * in states. A test then points, holds or taps, steps frames and reads movement, aim, states or
 * the direction the skill has at its release.
 */
namespace ActionKit.Tests;

public class BattleInputTests : HudTest
{
    readonly InputManager input = new();
    readonly TouchJoystick skill = new() { Keys = new SkillKeys { Slot = 1, Reach = 8 } };
    readonly TouchButton pause = new();
    readonly List<ButtonState> states = [];

    public BattleInputTests()
    {
        Objects.New("Level").Add<LevelManager>().Players.Add(Cast.Spawn(() => Cast.Player(), 1, 1));
        Show<InputManager>(() => Box("Controls").With(input).Holding(
            Box("Move", 200, 200).At(-400, -800).With(new TouchJoystick { Keys = new SteeringKeys() }).As(out input.MovementStick),
            Box("Aim", 200, 200).At(400, -800).With(new TouchJoystick { Keys = new AimKeys() }).As(out input.AimStick),
            Box("Skill", 100, 100).At(400, -600).With(skill),
            Box("Pause", 100, 100).At(400, 800).With(pause).With(ButtonKeys.Pause())));
        input.ShootButton.Changed.Add(() => states.Add(input.ShootButton.State));
        Step();
    }

    /// <summary>
    /// Goes through the main camera, so that cases can be given as ground positions relative to the
    /// player.
    /// </summary>
    void PointAtGround(float x, float z) => PointAt(Camera.Main!.WorldToScreen(new(x, 0, z)).XY);

    [Fact]
    public void Keys_steer_through_the_stick_also_while_time_stands_still()
    {
        (Clock.Scale, input.InvertInput) = (0, true);
        Hands.Hold(Key.W);
        Step();
        Assert.Equal(new(0, -1), input.Movement);
        Hands.Release(Key.W);
        Step();
        Assert.Equal(Vector2.Zero, input.Movement);
    }

    [Fact]
    public void Repeated_presses_and_releases_count_once()
    {
        // The first release, the second press and the last release must change nothing, which
        // leaves four changes from five calls.
        Action[] calls = [input.ReleaseShoot, input.PressShoot, input.PressShoot, input.ReleaseShoot, input.ReleaseShoot];
        foreach (var call in calls)
        {
            call();
            Step();
        }
        Assert.Equal([ButtonState.ButtonDown, ButtonState.ButtonPressed, ButtonState.ButtonUp, ButtonState.Off], states);
    }

    [Fact]
    public void The_mouse_on_the_field_aims_and_shoots_until_the_window_loses_the_focus()
    {
        PointAtGround(-2, 5);
        Hands.Hold(Key.MouseLeft);
        Step(2);
        // A release from elsewhere must not end the shooting while the mouse button is still held.
        input.ReleaseShoot();
        // Seen from the player at (1, 1) the point lies at (-3, 4), whose length is 5: (-0.6,
        // 0.8).
        Assert.InRange(Vector2.Distance(new(-0.6f, 0.8f), input.Aim), 0, 0.01f);
        Assert.True(input.ShootButton.IsHeld);

        App.SetFocus(false);
        // Aim and button must be cleared at once, without a step in between.
        Assert.Equal((Vector2.Zero, false), (input.Aim, input.ShootButton.IsHeld));
    }

    [Fact]
    public void A_press_on_the_interface_never_shoots_and_covered_controls_hear_no_keys()
    {
        int pauses = 0;
        pause.Clicked.Add(() => pauses++);
        Press(pause);
        Hands.Tap(Key.Escape);
        Assert.Equal(2, pauses);

        // The popup lies over the controls, so neither their keys nor a click may get through to
        // them.
        Show<Image>(() => Box("Popup", 1080, 1920).With(new Image()));
        foreach (var key in new[] { Key.Escape, Key.PadRightTrigger, Key.MouseLeft }) Hands.Tap(key);
        Assert.Equal(2, pauses);
        Assert.Empty(states);
    }

    /// <summary>
    /// A key held for 0.1 seconds counts as a tap and gives no direction. Held for 0.4 it aims, by
    /// distance over reach: (5 - 1) / 8 = 0.5, while 29 / 8 is capped at 1.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 5, 0)]
    [InlineData(0.4f, 5, 0.5f)]
    [InlineData(0.4f, 30, 1)]
    public void A_skill_key_taps_or_aims_by_how_long_it_is_held_also_in_slow_motion(float seconds, float cursorX, float expected)
    {
        Vector2? released = null;
        skill.PointerUp.Add(() => released = skill.Direction);
        // At this scale 0.4 seconds are 0.1 of game time, so a count in game time would take the
        // aim for a tap.
        Clock.Scale = 0.25f;
        Play(1);
        PointAtGround(cursorX, 1);
        Hands.Hold(Key.E);
        Play(seconds);
        Hands.Release(Key.E);
        Step();
        Assert.InRange(Vector2.Distance(new(expected, 0), released!.Value), 0, 0.01f);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 0.5f)]
    public void A_skill_key_that_is_held_aims_at_a_mouse_that_lies_still_only_while_its_button_is_held(bool isButtonHeld, float expected)
    {
        Vector2? released = null;
        skill.PointerUp.Add(() => released = skill.Direction);
        PointAtGround(5, 1);
        if (isButtonHeld) Hands.Hold(Key.MouseLeft);
        // After this pause the mouse no longer aims the skill, unless its button is held.
        Play(5);
        Hands.Hold(Key.E);
        Play(0.4f);
        Hands.Release(Key.E);
        Step();
        Assert.InRange(Vector2.Distance(new(expected, 0), released!.Value), 0, 0.01f);
    }

    [Fact]
    public void A_mouse_that_drags_the_stick_aims_no_skill()
    {
        Vector2? released = null;
        skill.PointerUp.Add(() => released = skill.Direction);
        var stick = input.MovementStick!.TouchPoint;
        PointAt(stick);
        Hands.Hold(Key.MouseLeft);
        Step();
        // The mouse is dragging the movement stick, so the skill is released without a direction
        // although its key was held long enough to aim.
        PointAt(stick + new Vector2(30, 0));
        Hands.Hold(Key.E);
        Play(0.4f);
        Assert.True(input.Movement.X > 0);
        Hands.Release(Key.E);
        Step();
        Assert.Equal(Vector2.Zero, released);
    }
}
