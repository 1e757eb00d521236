/*
 * Drives the states manager with bare popups and no battle, and checks which state rules, how fast
 * the clock runs and which popup is shown. Request makes a hidden popup and queues it; the manager
 * acts on that only in the frames that Step or Play let pass. A popup counts as closed once its
 * object is inactive, unless it is to be hidden by hand. Now joins the state and the clock's
 * scale, as most tests check both.
 */
using ActionKit;
using static Game.GameplayStatesType;

namespace Game.Tests;

public class GameplayStatesTests : EngineTest
{
    readonly GameplayStatesManager states;
    readonly TimeManager time;

    public GameplayStatesTests()
    {
        // The update service is registered before the managers are placed. Overwriting matters
        // because a new instance of this class is made for each test.
        ServiceLocator.Register(BattleSetup.Place(new UpdateService()), overwrite: true);
        time = BattleSetup.Place(new TimeManager());
        states = BattleSetup.Place(new GameplayStatesManager { Config = BattleStates.Config });
        states.Initialize(BattleSetup.Place(new PopupChainsContainer()));
    }

    (GameplayStatesType, float) Now => (states.CurrentGameplayState, Clock.Scale);

    [Fact]
    public void Popups_of_one_state_come_one_after_the_other_with_a_gap()
    {
        // -1 means that nobody has asked for this state yet; once its popups have come and gone
        // the count is 0.
        Assert.Equal(-1, states.GetPopupsCountByType(PopupPause));
        var (first, second) = (Request(PopupPause), Request(PopupPause));
        Step();
        // The count takes in the popup on show as well as the one that waits.
        Assert.Equal((true, false, 2), (first.Active, second.Active, states.GetPopupsCountByType(PopupPause)));

        first.Active = false;
        // The gap lies between 0.1 and 0.3 seconds: after the first stretch the second popup still
        // waits, after both it is there.
        Play(0.1f);
        Assert.Equal((false, 1), (second.Active, states.GetPopupsCountByType(PopupPause)));
        Play(0.2f);
        Assert.True(second.Active);
        Assert.Equal((PopupPause, 0), Now);
    }

    [Fact]
    public void Nested_pauses_return_in_reverse_and_only_gameplay_takes_the_players_pace()
    {
        // A pace other than 1 tells the two cases apart: a wave pause runs at 1, and only plain
        // gameplay at 1.5.
        time.NormalTimeScale = 1.5f;
        var alert = Request(WavePause);
        Step();
        var pause = Request(GamePaused);
        Step();
        Assert.Equal((GamePaused, 0), Now);

        pause.Active = false;
        Step();
        Assert.Equal((WavePause, 1), Now);
        alert.Active = false;
        Step();
        Assert.Equal((Gameplay, 1.5f), Now);
        Assert.Equal(0, states.StackSize);
    }

    [Fact]
    public void A_popup_asked_for_just_after_the_last_one_closed_is_shown_and_time_stays_stopped()
    {
        var first = Request(GamePaused);
        Step();
        first.Active = false;
        // Starts the clock by hand with no frame between closing and asking, so a manager that
        // took the state for unchanged would leave time running.
        time.SetTimeScale(1);
        var late = Request(GamePaused);
        Step();

        Assert.True(late.Active);
        Assert.Equal((GamePaused, 0), Now);
    }

    [Fact]
    public void A_popup_that_is_hidden_by_hand_does_not_close_by_going_off()
    {
        var curtain = Request(BossFight, manualHide: true);
        Step();
        curtain.Active = false;
        Step();
        Assert.Equal(1, states.GetPopupsCountByType(BossFight));

        // Going inactive left the popup counted; only its own Hide ends it.
        curtain.Require<ExistingPopup>().Hide();
        Step();
        Assert.Equal(0, states.GetPopupsCountByType(BossFight));
    }

    [Fact]
    public void A_popup_waits_behind_a_bosss_curtain_but_neither_a_pause_nor_the_victory_does_and_then_the_players_pace_holds()
    {
        time.NormalTimeScale = 1.5f;
        var curtain = Request(BossFight);
        Step();
        // Asked for in the same frame during a boss fight: the pause takes over at once, while the
        // other popup stays hidden until the curtain is gone.
        var (popup, pause) = (Request(PopupPause), Request(GamePaused));
        Step();
        Assert.Equal((GamePaused, 0), Now);
        pause.Active = false;
        Step(2);
        Assert.Equal((false, BossFight, 1), (popup.Active, states.CurrentGameplayState, Clock.Scale));
        curtain.Active = false;
        Step(2);
        Assert.Equal((true, PopupPause), (popup.Active, states.CurrentGameplayState));
        popup.Active = false;
        Step();
        Assert.Equal((Gameplay, 1.5f), (states.CurrentGameplayState, Clock.Scale));

        Request(BossFight);
        Step();
        // The curtain is still up here, and the victory does not wait for it.
        Request(Victory);
        Step();
        Assert.Equal(Victory, states.CurrentGameplayState);
    }

    [Fact]
    public void A_bosss_death_is_slow_for_a_moment_also_when_the_battle_is_won_already()
    {
        // Its way of being shown is to hide at once, so the slow moment that follows is not held
        // up by a popup on screen. When it is over, the victory below it returns.
        var moment = BattleSetup.Place(new ExistingPopup { ManualHide = true });
        Request(Victory);
        Step();
        states.RequestShowExistedPopup(moment.Hide, moment, PostBossFight);
        Step();
        Assert.Equal(PostBossFight, states.CurrentGameplayState);
        Assert.InRange(Clock.Scale, 0.01f, 0.5f);
        Play(1);
        Assert.Equal((Victory, 1), Now);
    }

    [Fact]
    public void No_popup_that_fails_vanishes_or_closes_at_once_freezes_the_battle()
    {
        // Four requests for one state: one yields no popup, one throws, one closes while being
        // shown, and only the last stays. After two seconds the count is therefore 1.
        var (doomed, hasty) = (BattleSetup.Place(new GUIPopup()), BattleSetup.Place(new ExistingPopup()));
        states.RequestShowGUIPopup(() => Task.FromResult<GUIPopup?>(null), GamePaused);
        states.RequestShowGUIPopup(() => throw new InvalidOperationException("It broke"), GamePaused);
        states.RequestShowExistedPopup(() => hasty.Object.Active = false, hasty, GamePaused);
        states.RequestShowGUIPopup(() => Task.FromResult<GUIPopup?>(doomed), GamePaused);
        Play(2);
        Assert.Equal(1, states.GetPopupsCountByType(GamePaused));

        // Destroyed without ever being hidden, and the state must still end.
        Objects.Destroy(doomed.Object);
        Play(0.1f);
        Assert.Equal((Gameplay, 1), Now);
        ExpectError("It broke");
    }

    [Fact]
    public void Time_in_a_state_is_real_and_a_way_to_nowhere_is_not_taken()
    {
        // Gameplay stands still here and leaves after one second, so that second can't be counted
        // on the stopped clock: 0.9 is too early, 1.4 is enough. With no boss alive the next
        // condition holds too, but it leads to Victory, which this list lacks, so the state stays.
        states.Config = new()
        {
            DataList =
            [
                new(Gameplay, TimeScale: 0, new TimeInStateCondition(1, new(PostBossFight))),
                new(PostBossFight, TimeScale: 1, new BossAliveCondition(isAlive: false, new(Victory))),
            ],
        };
        Play(0.9f);
        Assert.Equal((Gameplay, 0), Now);
        Play(0.5f);
        Assert.Equal((PostBossFight, 1), Now);
    }

    /// <summary>
    /// The popup starts inactive and only the manager's call turns it on, so its Active tells
    /// whether it has been shown.
    /// </summary>
    SceneObject Request(GameplayStatesType state, bool manualHide = false)
    {
        var popup = Objects.New("Popup").Inactive().With(new ExistingPopup { ManualHide = manualHide });
        states.RequestShowExistedPopup(() => popup.Active = true, popup.Require<ExistingPopup>(), state);
        return popup;
    }
}
