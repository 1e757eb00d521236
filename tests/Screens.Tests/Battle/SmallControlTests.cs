/*
 * Drives small battle controls and reads back the state they leave, from the pace button and the
 * movement stick to the marks on the time bar. Some tests act on the running battle through
 * simulated input, button clicks and events raised on LevelBus, while others build a bare control
 * on a fresh rect and feed it directly. Play lets seconds pass and Step lets frames pass, so a
 * check that follows neither must hold at once. ClickPace is the shared way to press the pace
 * button and read its result.
 */
using ActionKit;

namespace Screens.Tests;

public class SmallControlTests : HudTest
{
    [Fact]
    public void The_faster_pace_is_taken_once_and_then_switched_in_any_battle()
    {
        PlayUntil(() => States.CurrentGameplayState == GameplayStatesType.Gameplay);
        ClickPace();
        Play(1);
        // The first click without the speedup opens an offer, which stops the clock, and Escape
        // must bring the pace back to 1.
        Assert.Equal(0, Clock.Scale);
        Hands.Tap(Key.Escape);
        Play(0.5f);
        Assert.Equal(1, Clock.Scale);

        // Two clicks in a row must leave a single offer: after one press on it no popup may
        // remain, and the pace is 1.5.
        ClickPace();
        ClickPace();
        Play(0.5f);
        Press("GameplaySpeedupPopup/Offer");
        Play(1);
        Assert.Equal((1.5f, false), (Clock.Scale, GUIPopupManager.Instance!.HasAnyPopup));
        Assert.Equal(("×1", 1f), ClickPace());

        // What was obtained in the first battle holds in the next one, so this click switches
        // straight to 1.5 without an offer.
        EnterBattle(FirstLand);
        Assert.Equal(("×1.5", 1.5f), ClickPace());
        LevelBus.Raise(new LevelEvent(LevelEventKind.Pause));
        Step(3);
        Assert.Equal(0, Clock.Scale);
        // Continuing has to restore the pace that was chosen, 1.5, and not the plain 1.
        Objects.First<PauseSplash>()!.ContinueButtonPressed();
        Step(3);
        Assert.Equal(1.5f, Clock.Scale);
        Assert.Equal(("×1", 1f), ClickPace());
    }

    [Fact]
    public void A_pace_that_is_chosen_during_a_hunt_is_that_of_the_next_wave()
    {
        // Setting the flag directly skips the offer, so each click below only switches the pace.
        Controller<ShopModelController>().HasGameSpeedup = true;
        PlayUntil(() => States.CurrentGameplayState == GameplayStatesType.Gameplay);
        ClickPace();
        var hunt = Objects.First<GameTimeScaleSpeedUp>()!;
        hunt.StartSpeedUp();
        Play(1);
        // The hunt adds to the chosen 1.5, so the clock must lie above it.
        Assert.InRange(Clock.Scale, 1.55f, 1.95f);
        ClickPace();
        Play(1);
        // The click during the hunt chose 1. StopSpeedUp has to put that on the clock within the
        // call, as no frame passes before the check.
        hunt.StopSpeedUp();
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void Decimals_follow_a_language_that_is_chosen_in_the_pause()
    {
        Controller<ShopModelController>().HasGameSpeedup = true;
        Assert.Equal("×1.5", ClickPace().Text);
        LevelBus.Raise(new LevelEvent(LevelEventKind.Pause));
        Step(3);
        Texts.SetLanguage("Russian");
        Application.OnLanguageChanged();
        // The button is not clicked again, so its text must be rewritten by the language change
        // itself, even while the battle is paused.
        Assert.Equal("×1,5", Objects.First<GameSpeedupButton>()!.MultiplierText.Text);

        Robot.Require<CharacterReloadController>().OnReloadProgressChanged.Raise(0.5f, 1);
        Assert.Equal("0,5", Objects.First<PlayerReloadIndicatorView>()!.Text.Text);
    }

    [Fact]
    public void A_stick_shows_for_the_pointer_that_drags_it_and_not_for_keys()
    {
        ClearField();
        var (input, stick) = (InputManager.Instance!, InputManager.Instance!.MovementStick!);
        // Holding W walks at full length along Y, yet the stick stays invisible with an alpha of
        // 0.
        Hands.Hold(Key.W);
        Play(0.5f);
        Assert.Equal((Vector2.UnitY, 0), (input.Movement, UiGroup.AlphaOf(stick.Object)));
        Hands.Release(Key.W);
        Step();

        // The press must land on the touch point and be seen for a frame before the pointer moves.
        // Otherwise there would be no start from which to measure the drag.
        Hands.State.Pointer = stick.TouchPoint;
        Hands.Hold(Key.MouseLeft);
        Step();
        Hands.State.Pointer += new Vector2(Screen.Width / 2f, 0);
        Play(0.5f);
        Assert.Equal((true, 1), (input.Movement.X > 0.9f, UiGroup.AlphaOf(stick.Object)));
    }

    [Fact]
    public void The_skill_names_its_key_on_the_device_that_was_walked_with_last()
    {
        var name = Objects.First<KeyHint>()!.Require<Label>();
        Hands.State.LeftStick = Vector2.UnitX;
        Step(2);
        Assert.Equal("LT", name.Text);

        // The stick is let go first, so that the held key is the only input that walks and the
        // hint has one device to follow.
        Hands.State.LeftStick = Vector2.Zero;
        Hands.Hold(Key.Left);
        Step(2);
        Assert.Equal("Q", name.Text);
    }

    [Fact]
    public void A_plain_skill_button_rests_while_the_skill_refills_and_a_locked_one_for_good()
    {
        var cooldown = new Cooldown { Refill = 2 };
        var button = NewRect().Object.Add<TouchButton>();
        var view = button.Object.Add(new ButtonViewController { Button = button, FrontImage = NewRect().Object.Add<Image>() });
        view.Cooldown = cooldown;
        cooldown.Start();
        // Ticking by a whole Refill, 2 here, ends the current state, so each pass meets the next
        // one. Step comes before the check because the view passes the state on to the button in a
        // frame.
        foreach (var state in new[] { CooldownState.Consuming, CooldownState.Stopped, CooldownState.Refilling, CooldownState.Idle })
        {
            Step();
            Assert.Equal((state, state != CooldownState.Idle), (cooldown.State, button.IsDisabled));
            cooldown.Tick(cooldown.Refill);
        }

        // The loop ended with an enabled button in Idle, so only the lock can disable it here.
        view.LockButton();
        Step();
        Assert.True(button.IsDisabled);
    }

    [Fact]
    public void A_blocked_control_gets_its_own_look_back_when_the_battle_is_unpaused()
    {
        // The alpha starts at 0.8 and not at 1, so that restoring a fixed full alpha would fail
        // the test.
        var (group, blocker) = (NewRect().Object.Add(new UiGroup { Alpha = 0.8f }), Objects.New("Blocker"));
        var disabler = group.Object.Add(new ShootButtonDisabler { Group = group, TouchBlocker = blocker });
        disabler.SetBlocker(true);
        Assert.Equal((true, ShootButtonDisabler.DisabledAlpha), (blocker.Active, group.Alpha));

        LevelBus.Raise(new LevelEvent(LevelEventKind.UnPause));
        Assert.Equal((false, 0.8f), (blocker.Active, group.Alpha));
    }

    [Fact]
    public void Crystals_are_counted_as_they_are_collected_and_spent()
    {
        var crystals = Objects.New("Crystals").Add(new CrystalManager { CoinsCounter = NewLabel() });
        LevelBus.Raise(new PointsEvent(15));
        LevelBus.Raise(new SpendPointsEvent(8));
        Assert.Equal((7, "7"), (crystals.StoredPoints, crystals.CoinsCounter!.Text));
    }

    /// <summary>
    /// A mark lies at time / endTime * width: 30 / 60 * 400 = 200, and the boss at 60 sits on the
    /// right end at 400. Without bosses there are no marks.
    /// </summary>
    [Theory]
    [InlineData(new float[] { 30, 60 }, new float[] { 200, 400 }), InlineData(new float[0], new float[0])]
    public void The_time_bar_has_a_mark_where_each_boss_comes(float[] times, float[] places)
    {
        var bar = NewRect();
        bar.Width = 400;
        bar.Object.Add(new TimeBarInitializer { IconRoot = bar, BossIcon = NewRect(bar.Object).Object }).Initialize(times, endTime: 60);
        Step();
        Assert.Equal(places, bar.Object.Children.Select(mark => mark.UiRect.AnchoredPosition.X));
    }

    /// <summary>
    /// Raises the click on the button itself, without a pointer, and returns the text and the clock
    /// as they are straight after it.
    /// </summary>
    static (string Text, float Pace) ClickPace()
    {
        var button = Objects.First<GameSpeedupButton>()!;
        button.Require<Button>().Clicked.Raise();
        return (button.MultiplierText.Text, Clock.Scale);
    }

    static UiRect NewRect(SceneObject? parent = null) => Objects.New<UiRect>("Piece", parent).UiRect;
    static Label NewLabel() => NewRect().Object.Add(new Label());
}
