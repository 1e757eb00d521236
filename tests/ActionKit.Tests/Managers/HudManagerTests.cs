/*
 * Holds a key that steers a TouchJoystick and checks that hiding it through HudManager releases
 * the stick, and showing it takes the key up again.
 */
namespace ActionKit.Tests;

public class HudManagerTests : HudTest
{
    [Fact]
    public void A_hidden_stick_lets_go_of_a_held_key_and_takes_it_again_once_it_is_back()
    {
        var stick = Show<TouchJoystick>(() => Box("Stick", 200, 200).With(new TouchJoystick { Keys = new SteeringKeys() }));
        var hud = Objects.New("Hud").Add(new HudManager { Elements = [stick.Object] });
        Hands.Hold(Key.D);
        Step(2);
        Assert.True(stick.IsHeld);

        hud.SetElementsVisible(false);
        Step(2);
        Assert.False(stick.IsHeld);
        // It still runs while hidden, so being switched off is not what released it.
        Assert.True(stick.IsRunning);

        hud.SetElementsVisible(true);
        Step(2);
        Assert.Equal(Vector2.UnitX, stick.Direction);
    }
}
