/*
 * Tests two widgets on a bare engine without a battle: the countdown timer with its bouncing
 * number, and the advertisement button. Each is put together by hand, and a local counter records
 * how often its callback runs.
 */
namespace Screens.Tests;

public class TimerWidgetTests : EngineTest
{
    [Fact]
    public void A_timer_counts_down_in_a_stopped_battle_and_calls_back_once_for_each_start()
    {
        var view = Objects.New<UiRect>("Number").With(new Label()).As(out Label number).Add(new BouncyTextTimer { Text = number });
        var timer = Objects.New("Timer").Add(new GUITimerController { View = view });
        int stops = 0;
        Clock.Scale = 0;
        timer.Initialize(3, () => stops++);
        timer.StartTimer();
        Play(0.9f);
        // The seconds left are rounded up: 2.1 reads as 3, and 1.7 after the next 0.4 seconds
        // reads as 2.
        Assert.Equal("3", number.Text);
        Play(0.4f);
        Assert.Equal("2", number.Text);
        Play(2);
        // The countdown has already run out and called back, so this stop must not call a second
        // time.
        timer.StopTimer();
        Assert.Equal((1, false), (stops, view.Object.Active));

        timer.StartTimer();
        timer.PauseTimer();
        Play(5);
        Assert.Equal(1, stops);
        // A paused timer never runs out, so here it is the stop that calls back.
        timer.StopTimer();
        Assert.Equal(2, stops);
    }

    [Fact]
    public void An_advertisement_button_keeps_the_text_and_the_callback_that_it_is_not_given()
    {
        var (free, video) = (Objects.New("Free"), Objects.New("Video"));
        var offer = Objects.New<UiRect>("Offer").With(new Label()).As(out Label text).With(new Button()).As(out Button button)
            .Add(new AdButton { Button = button, AdText = text, FreeElements = [free], AdActiveElements = [video] });
        int clicks = 0;
        offer.UpdateAdButton(true, "Revive", isFree: false, () => clicks++);
        // A null text or callback means keeping the earlier one, while isFree still swaps the
        // elements.
        offer.UpdateAdButton(true, null, isFree: true, null);
        button.Clicked.Raise();
        Assert.Equal(("Revive", 1, true, false), (text.Text, clicks, free.Active, video.Active));
    }
}
