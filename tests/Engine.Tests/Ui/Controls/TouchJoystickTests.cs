/*
 * Checks that a touch joystick raises the same run of signals for a finger, keys and a gamepad
 * stick, and when it must let go. The constructor shows a knob in a base in a 600 wide stick area
 * and writes down, up and value signals into Heard, so that Hear can check their order. Input is
 * simulated and takes effect as frames are stepped. The clock's scale is zero throughout, so
 * steering must not depend on running game time.
 */
namespace Engine.Tests;

public class TouchJoystickTests : UiTest
{
    readonly TouchJoystick stick = new() { Range = 100, Keys = new SteeringKeys() };

    public TouchJoystickTests()
    {
        Show(() => Box("Stick", 600, 600).With(stick).Holding(Box("Base", 200, 200).Holding(Box("Knob", 80, 80).As(out stick.Knob))));
        Listen(stick.PointerDown, "down");
        // Direction is read inside the handler, which proves that it still holds the last value
        // when the finger comes up.
        stick.PointerUp.Add(() => Heard.Add($"up {stick.Direction}"));
        stick.Value.Add(value => Note($"{value}"));
        Clock.Scale = 0;
    }

    [Fact]
    public void The_finger_comes_up_before_the_value_returns_to_zero()
    {
        // The finger goes 250 units but Range is 100, so the knob stops at 100 and the value at
        // length 1.
        Drag("Stick", new(0, 250), seconds: FrameTime, release: false);
        Near(new(0, 100), stick.Knob!.AnchoredPosition);
        LiftFinger();
        Step(3);

        Hear("down", "<0, 0>", "<0, 1>", "up <0, 1>", "<0, 0>");
        Near(Vector2.Zero, stick.Knob.AnchoredPosition);
    }

    [Fact]
    public void Keys_and_the_stick_raise_the_same_signals()
    {
        Listen(stick.Dragged, "dragged");
        Hands.Tap(Key.A);
        Hear("down", "dragged", "<-1, 0>", "up <-1, 0>", "<0, 0>");

        Hands.State.LeftStick = new(0, 0.5f);
        Step(3);
        Hear("down", "dragged", "<0, 0.5>");
    }

    [Fact]
    public void A_held_key_counts_only_while_a_touch_would_arrive()
    {
        Hands.Hold(Key.Up);
        Step();
        // The key stays down through the whole test. The cover ends the hold as it would end a
        // touch, and once it has gone the same key counts again without a new press.
        var cover = Show(Cover);
        Step(3);
        Hear("down", "<0, 1>", "up <0, 1>", "<0, 0>");

        cover.Active = false;
        Step();
        App.SetFocus(false);
        Hear("down", "<0, 1>", "up <0, 1>", "<0, 0>");
    }

    [Fact]
    public void A_finger_that_came_down_on_a_closing_popup_steers_as_soon_as_that_has_gone()
    {
        var popup = Show(Cover);
        Drag("Cover", new(0, 60), seconds: FrameTime, release: false);
        Hear();

        popup.Active = false;
        // The finger never lifts: it came down on the cover, and the stick has to take it over in
        // the frame in which the popup is gone.
        Hands.State.Pointer += new Vector2(0, 40);
        Step();
        Assert.True(stick.IsHeld);
        Assert.True(Touches.IsPointerTaken);
        Near(new(0, 1), stick.Direction);
        LiftFinger();
        Assert.False(stick.IsHeld);
    }

    [Fact]
    public void A_blocked_key_counts_again_only_after_it_was_let_go()
    {
        Hands.Hold(Key.D);
        Step();
        stick.BlockDrag();
        stick.Release();
        // The second Release must be silent, so that "up" is heard once. The key is still down
        // during the three steps and must not start a new hold.
        stick.Release();
        Step(3);
        Hear("down", "<1, 0>", "up <1, 0>", "<0, 0>");

        Hands.Release(Key.D);
        Step();
        Hands.Hold(Key.D);
        Step();
        Hear("down", "<1, 0>");
    }

    [Fact]
    public void A_reset_knob_stays_at_zero_until_it_moves_again_and_a_fixed_one_never_moves()
    {
        stick.Press(default);
        // Reset comes before the next frame, so the 3 is never told; the hold itself goes on and
        // the next drag is told as 0.5.
        stick.Drag(new(3, 0));
        stick.Reset();
        Step();
        stick.Drag(new(0.5f, 0));
        Step();
        Hear("down", "<0, 0>", "<0.5, 0>");

        stick.Release();
        // A Range of zero must give a zero direction for any drag, not a division by zero.
        stick.Range = 0;
        Heard.Clear();
        Drag("Stick", new(200, 0));
        Hear("down", "<0, 0>", "up <0, 0>", "<0, 0>");
    }

    [Fact]
    public void Hiding_a_held_stick_lets_it_go()
    {
        PointAt(stick.UiRect.ToScreen(new(150, -200)));
        Hands.Hold(Key.MouseLeft);
        Step();
        Assert.True(stick.IsHeld);

        stick.Object.Active = false;
        // Position, unlike AnchoredPosition, includes where the base stands, so zero means that
        // base and knob are both back. No frame is stepped in between: hiding alone must do it.
        Near(Vector2.Zero, stick.Knob!.Position.XY);
        Assert.False(stick.IsHeld);
    }

    void Note(string value)
    {
        // Drops a value equal to the last entry, so a value raised frame after frame is listed
        // once.
        if (Heard.LastOrDefault() != value) Heard.Add(value);
    }
}
